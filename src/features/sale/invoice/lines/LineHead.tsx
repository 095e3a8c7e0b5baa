/*
 * Draws the top of a line's card: an icon, the row and part numbers, the name and the brand, and
 * below them the action buttons. It carries out nothing itself, but hands the name of the chosen
 * action to `onAction`. A locked line loses the edit and delete buttons, and keeps the history and
 * the button for more actions.
 */
import { StyleSheet, View } from 'react-native';

import { formatCode, MISSING } from '@/core/format/money';
import { AppText, Badge, useTheme } from '@/design';
import { IconTile, Row, SquareButton } from '@/patterns';

import type { OrderLine } from '../../records';
import { useSaleKind } from '../../SaleKindProvider';
import type { LineAction } from '../sheets';
import { partNumberInText, partNumberOf } from './rules';

interface LineHeadProps {
  line: OrderLine;
  isLocked: boolean;
  onAction: (action: LineAction) => void;
}

/** The line's item, and the buttons for its actions. */
export function LineHead({ line, isLocked, onAction }: LineHeadProps) {
  const { color, space } = useTheme();
  const { service } = useSaleKind();
  const { orderDetailId: id, itemDesc, producer } = line;
  // Goes into the button labels, which cope with an empty number: it is trimmed away, or replaced
  // by a general word. The visible texts use `partNumberInText`.
  const partNumber = partNumberOf(line);
  // One of the two marks is enough, and for a service neither counts. The result only changes the
  // tone of the name; it blocks no action.
  const isUnderPolicy = !service && (line.hasDisplayColor || line.redFlag);
  const plain = { backgroundColor: color.bgCanvas };

  // The name and the item code use `||`, so an empty string is replaced by `MISSING` just as a
  // null is. Without a producer, the brand is left out together with its separator.
  return (
    <View style={{ gap: space[2] }}>
      <Row gap={3} style={styles.top}>
        <IconTile icon={service ? 'wrench-outline' : 'package-variant-closed'} size={48} />
        <View style={styles.fill}>
          <Row>
            <Badge label={formatCode(line.rowNumber)} tone="accent" />
            <AppText variant="caption" tone="secondary">
              {partNumberInText(line)}
            </AppText>
          </Row>
          <AppText variant="heading5" tone={isUnderPolicy ? 'danger' : 'primary'} numberOfLines={2}>
            {itemDesc || MISSING}
          </AppText>
          <AppText variant="caption" tone="muted" numberOfLines={2}>
            {`کد کالا: ${partNumberInText(line) || MISSING}${producer ? `  |  برند: ${producer}` : ''}`}
          </AppText>
        </View>
      </Row>
      <Row style={styles.actions}>
        <SquareButton
          testID={`btn-line-history-${id}`}
          icon="chart-line"
          label={`تاریخچه فروش ${partNumber}`.trim()}
          onPress={() => onAction('history')}
          style={plain}
        />
        {!isLocked && (
          <>
            <SquareButton
              testID={`btn-line-edit-${id}`}
              icon="pencil"
              label={`ویرایش ${partNumber || 'کالا'}`}
              onPress={() => onAction('edit')}
              style={plain}
            />
            <SquareButton
              testID={`btn-line-delete-${id}`}
              icon="trash-can-outline"
              label={`حذف ${partNumber || 'کالا'}`}
              onPress={() => onAction('delete')}
              style={{ backgroundColor: color.statusDangerBg }}
              isDanger
            />
          </>
        )}
        <SquareButton
          testID={`btn-line-more-${id}`}
          icon="dots-vertical"
          label="عملیات بیشتر"
          onPress={() => onAction('actions')}
          style={plain}
        />
      </Row>
    </View>
  );
}

/**
 * `fill` gives the texts the width that is left beside the icon, so a long name wraps there
 * instead of widening the row.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'flex-start' },
  fill: { flex: 1 },
  actions: { justifyContent: 'flex-end' },
});
