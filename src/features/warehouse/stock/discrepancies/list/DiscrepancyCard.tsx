/*
 * Draws one discrepancy of the pending list as a card with its kind, status and counts. The
 * presses on the card and on its button for more go straight to ListCard, which also gets a spoken
 * label for each.
 */
import { AppText, Badge } from '@/design';
import { Row } from '@/patterns';

import { CardFigures, ListCard } from '../../../kit';
import { type DiscrepancyMaster, formatQty, kindText, recordedText } from '../rules';

interface DiscrepancyCardProps {
  row: DiscrepancyMaster;
  onPress: () => void;
  onMore: () => void;
}

export function DiscrepancyCard({ row, ...presses }: DiscrepancyCardProps) {
  const kind = kindText(row);

  // The number of open rows has the warning tone while it is not zero: 2 open rows of 5 are
  // marked, 0 of 5 are neutral. The badge and the date are left out if the record has no value for
  // them.
  return (
    <ListCard
      {...presses}
      label={`جزئیات مغایرت ${kind}`}
      moreLabel={`عملیات مغایرت ${kind}`}
      testID={`discrepancy-${row.discrepancyId}`}
    >
      <Row canWrap>
        <AppText variant="heading4">{kind}</AppText>
        {!!row.discrepancyStatusDesc && <Badge label={row.discrepancyStatusDesc} tone="warning" />}
      </Row>
      <CardFigures
        figures={[
          { label: 'تعداد ردیف', value: formatQty(row.detailCount) },
          {
            label: 'در انتظار تصمیم',
            value: formatQty(row.pendingDetailCount),
            tone: row.pendingDetailCount ? 'warning' : 'neutral',
          },
        ]}
      />
      {!!row.insertDate && (
        <AppText variant="caption" tone="muted">
          {`تاریخ ثبت: ${recordedText(row)}`}
        </AppText>
      )}
    </ListCard>
  );
}
