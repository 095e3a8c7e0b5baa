/*
 * Offers the actions for one transfer of the list, chosen by the status of the tab. The sheet
 * changes nothing itself: it hands the transfer to the callbacks of its parent.
 */
import { SheetSlot } from '@/patterns';

import { type ActionGroup, ActionSheet } from '../../kit';
import type { TransferRow, TransferStatus } from '../records';
import { transferTitleOf } from '../texts';

interface TransferActionSheetProps {
  /** Null closes the sheet. */
  row: TransferRow | null;
  status: TransferStatus;
  onOpen: (row: TransferRow) => void;
  onDelete: (row: TransferRow) => void;
  onClose: () => void;
}

export function TransferActionSheet({ row, status, onOpen, onDelete, onClose }: TransferActionSheetProps) {
  // Takes the transfer that the slot hands over and not the `row` prop, which is null once the
  // sheet is closed.
  function groupsOf(transfer: TransferRow): ActionGroup[] {
    const open = () => onOpen(transfer);
    // A final transfer can only be viewed. Any other status gets editing and deletion. Viewing and
    // editing both call onOpen, so they differ in label and icon but not in where they lead.
    if (status === 'final') {
      return [
        { title: 'مشاهده', actions: [{ key: 'view', label: 'مشاهده', icon: 'eye-outline', onPress: open }] },
      ];
    }
    return [
      {
        title: 'مشاهده',
        actions: [{ key: 'edit', label: 'ویرایش حواله', icon: 'pencil-outline', onPress: open }],
      },
      {
        title: 'حذف',
        actions: [
          {
            key: 'delete',
            label: 'حذف حواله',
            icon: 'trash-can-outline',
            danger: true,
            // Deletes nothing yet. The list screen answers by opening DeleteTransferSheet for this
            // transfer.
            onPress: () => onDelete(transfer),
          },
        ],
      },
    ];
  }

  return (
    <SheetSlot sheet={row}>
      {(transfer, visible) => (
        <ActionSheet
          visible={visible}
          title={transferTitleOf(transfer)}
          groups={groupsOf(transfer)}
          onClose={onClose}
          testID="sheet-transfer-actions"
        />
      )}
    </SheetSlot>
  );
}
