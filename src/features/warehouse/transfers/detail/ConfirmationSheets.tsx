/*
 * Shows the sheet that `confirmation` asks for. `SheetSlot` passes on the question together with a
 * `visible` flag, and `kind` selects the sheet. Finalizing and deleting the transfer both end in
 * `leaveFor`, whereas deleting an item only closes the sheet, because the transfer itself remains.
 */
import { SheetSlot } from '@/patterns';

import { DeleteTransferSheet } from '../DeleteTransferSheet';
import type { TransferItem, TransferRow, TransferStatus } from '../records';
import { DeleteItemSheet } from './DeleteItemSheet';
import { FinalizeSheet } from './FinalizeSheet';

/**
 * Only `deleteItem` carries an item, so `kind` must be checked before `item` is read.
 */
export type Confirmation =
  { kind: 'finalize' | 'deleteTransfer' } | { kind: 'deleteItem'; item: TransferItem };

interface ConfirmationSheetsProps {
  confirmation: Confirmation | null;
  row: TransferRow;
  onClose: () => void;
  /** Called when the draft was issued or deleted. `status` tells which list to show next. */
  onLeave: (status: TransferStatus) => void;
}

export function ConfirmationSheets({ confirmation, row, onClose, onLeave }: ConfirmationSheetsProps) {
  // Closes the sheet before leaving: an issued transfer leads to 'final', a deleted one to
  // 'draft'.
  function leaveFor(status: TransferStatus) {
    onClose();
    onLeave(status);
  }

  return (
    <SheetSlot sheet={confirmation}>
      {(asked, visible) => {
        const sheet = { visible, row, onClose, testID: 'sheet-transfer-confirm' };
        switch (asked.kind) {
          case 'finalize':
            return <FinalizeSheet {...sheet} onDone={() => leaveFor('final')} />;
          case 'deleteTransfer':
            return (
              <DeleteTransferSheet {...sheet} doneText="حواله حذف شد." onDone={() => leaveFor('draft')} />
            );
          case 'deleteItem':
            return <DeleteItemSheet {...sheet} item={asked.item} />;
        }
      }}
    </SheetSlot>
  );
}
