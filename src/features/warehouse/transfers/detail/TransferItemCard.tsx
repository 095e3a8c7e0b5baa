/*
 * Draws one line of a transfer as a card whose quantity is either plain text or an editor. The
 * presence of `edit` picks the mode: with it the card gets the editor and a delete button, without
 * it neither.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { cardSurface, SquareButton } from '@/patterns';

import { ItemHead, QtyEditor } from '../../kit';
import type { TransferItem } from '../records';
import { countText, itemLabelOf } from '../texts';
import { useTransferItemQty } from './lineChanges';

interface TransferItemCardProps {
  transferId: string;
  /** From 0. */
  index: number;
  item: TransferItem;
  /** Only for drafts. */
  edit?: { busy: boolean; onDelete: () => void };
}

export function TransferItemCard({ transferId, index, item, edit }: TransferItemCardProps) {
  const theme = useTheme();
  const { color, space } = theme;
  // Called for read-only cards too, since hooks must run in the same order on every render and
  // `edit` may come or go.
  const qty = useTransferItemQty(transferId, item);
  const testID = `transfer-item-${item.ownerMarketSourceBaseItemId}`;

  // Without `edit` this is undefined and the head gets no action. The button is disabled while the
  // parent is busy and also while this line's own quantity is being saved, so that a delete can't
  // be started from here over a running save.
  const deleteButton = edit && (
    <SquareButton
      endsRow
      icon="trash-can-outline"
      label={`حذف ${itemLabelOf(item)} از حواله`}
      isDanger
      disabled={edit.busy || qty.isSaving}
      onPress={edit.onDelete}
      testID={`${testID}-delete`}
    />
  );

  return (
    <View testID={testID} style={[cardSurface(theme), { padding: space[3], gap: space[2] }]}>
      <ItemHead index={index} partNumber={item.partNumber} name={item.baseItemName} action={deleteButton} />
      <View style={[styles.qty, { paddingTop: space[2], borderTopColor: color.borderSubtle }]}>
        <AppText variant="caption" tone="muted" style={styles.label}>
          تعداد انتقال
        </AppText>
        {edit ? (
          <QtyEditor
            qty={qty}
            busy={edit.busy}
            label={`تعداد انتقال ${itemLabelOf(item)}`}
            testID={`${testID}-qty`}
          />
        ) : (
          <AppText variant="heading3">{countText(item.qty)}</AppText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  qty: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', borderTopWidth: 1 },
  label: { flexShrink: 1 },
});
