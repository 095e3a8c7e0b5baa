/*
 * Draws one item of a requisition: its head, its quantities and its places in the warehouse.
 * `isReceipt` and `edit` are independent and together decide the layout of the quantities: a
 * receipt has a single figure, other cards have two, and `edit` replaces the last figure with an
 * editor. The card holds no quantity of its own, so an edited one has to come back through the
 * props.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatCode } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { cardSurface } from '@/patterns';

import { ItemHead, QtyEditor } from '../../kit';
import type { RequisitionItem } from '../rules';
import { LocationChips } from './LocationChips';

interface ItemCardProps {
  /** From 0. */
  index: number;
  item: RequisitionItem;
  /**
   * Also begins the editor's label, where the part number follows it to tell the items apart.
   */
  qtyLabel: string;
  /** A receipt shows neither the supplier nor the requested quantity, because its goods are counted again. */
  isReceipt?: boolean;
  /**
   * If it is left out, the card shows `item.qty` as plain text. With it, the editor gets its
   * quantity from here and `item.qty` isn't read.
   */
  edit?: Pick<ComponentProps<typeof QtyEditor>, 'qty' | 'max' | 'busy'>;
  /** Less was collected than requested. */
  reduced?: boolean;
  /**
   * The editor's id derives from it: `item-1` gives `item-1-qty`.
   */
  testID: string;
}

/**
 * Without an editor, the two figures share the width equally. With one, the requested figure grows
 * into the space that the editor leaves. On a receipt, the label and the quantity stand at
 * opposite ends of one line. A missing collected quantity shows as 0.
 */
export function ItemCard({
  index,
  item,
  qtyLabel,
  isReceipt = false,
  edit,
  reduced = false,
  testID,
}: ItemCardProps) {
  const theme = useTheme();
  const { color, space } = theme;
  // Null on a receipt and also for an item without a supplier's name, so the label doesn't stand
  // there alone.
  const supplier = !isReceipt && item.sourceName ? `تامین‌کننده: ${item.sourceName}` : null;

  return (
    <View
      testID={testID}
      style={[
        cardSurface(theme),
        { padding: space[3], gap: space[2] },
        reduced && { borderColor: color.statusWarningBorder },
      ]}
    >
      <ItemHead index={index} partNumber={item.partNumber} name={item.itemName} note={supplier} />
      <View
        style={[styles.figures, { gap: space[2], paddingTop: space[2], borderTopColor: color.borderSubtle }]}
      >
        {!isReceipt && (
          <View style={edit ? styles.besideEditor : styles.figure}>
            <AppText variant="caption" tone="muted">
              تعداد درخواست
            </AppText>
            <View style={styles.value}>
              <AppText variant="heading3">{formatCode(item.assignmentQty)}</AppText>
            </View>
          </View>
        )}
        <View style={isReceipt ? styles.onlyFigure : !edit && styles.figure}>
          <AppText
            variant="caption"
            tone="muted"
            style={[styles.label, reduced && { color: color.statusWarningText }]}
          >
            {qtyLabel}
          </AppText>
          {edit ? (
            <QtyEditor {...edit} label={`${qtyLabel} ${item.partNumber ?? ''}`} testID={`${testID}-qty`} />
          ) : (
            <AppText variant="heading3">{formatCode(item.qty ?? 0)}</AppText>
          )}
        </View>
      </View>
      <View style={{ gap: space[1] }}>
        <AppText variant="caption" tone="muted">
          لوکیشن انبار (ردیف / ستون / قفسه)
        </AppText>
        <LocationChips value={item.omsbiLocation} />
      </View>
    </View>
  );
}

/**
 * `value` fills the height beside the taller editor, which centres the requested number. `label`
 * can shrink, so on a receipt a long one gives way to the quantity.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', borderTopWidth: 1 },
  figure: { flex: 1 },
  // A long number isn't cut off: the editor moves to the next line instead.
  besideEditor: { flexGrow: 1 },
  onlyFigure: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  value: { flexGrow: 1, justifyContent: 'center' },
});
