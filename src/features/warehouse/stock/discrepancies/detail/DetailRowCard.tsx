/*
 * Draws one row of a discrepancy as a card that can be pressed. `isDecided` sets its look: an
 * undecided row has a warning mark, a pencil and a label about reviewing, while a decided row has
 * an eye and a label about viewing.
 */
import { AppText, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { CardFigures, ItemHead, ListCard } from '../../../kit';
import { differenceTone, type DiscrepancyRow, formatQty } from '../rules';

export function DetailRowCard({ row, onPress }: { row: DiscrepancyRow; onPress: () => void }) {
  const { color, iconSize } = useTheme();
  // reasonDesc is the name of the chosen reason, reasonDescription the free text beside it. A row
  // with a name but no text shows only the name, one with text but no name shows only the text,
  // and the line about a missing reason needs both to be empty.
  const { isDecided, reasonDesc, reasonDescription } = row;

  return (
    <ListCard
      label={`${isDecided ? 'مشاهده مغایرت' : 'بررسی مغایرت'} ${row.partNumber}`}
      hasWarning={!isDecided}
      onPress={onPress}
      testID={`discrepancy-row-${row.discrepancyDetailId}`}
    >
      <ItemHead
        partNumber={row.partNumber}
        name={row.baseItemName}
        badge={{ label: row.detailStatusDesc, tone: isDecided ? 'neutral' : 'warning' }}
        action={
          <Icon
            name={isDecided ? 'eye-outline' : 'pencil-outline'}
            size={iconSize.md}
            color={color.textMuted}
          />
        }
      />
      <CardFigures
        figures={[
          { label: 'مقدار انتظاری', value: formatQty(row.expectedQty) },
          { label: 'مقدار واقعی', value: formatQty(row.actualQty) },
          { label: 'مغایرت', value: formatQty(row.difference, true), tone: differenceTone(row.difference) },
        ]}
      />
      {!!reasonDesc && <AppText variant="caption">{`دلیل: ${reasonDesc}`}</AppText>}
      {(!!reasonDescription || !reasonDesc) && (
        <AppText variant="caption" tone="muted" numberOfLines={3}>
          {reasonDescription || 'دلیل ثبت نشده است.'}
        </AppText>
      )}
    </ListCard>
  );
}
