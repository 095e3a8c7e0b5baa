/*
 * Asks for confirmation before a transfer is deleted, and runs the change from `useDeleteTransfer`
 * when the user confirms. The caller words the success message in `doneText` and reacts in
 * `onDone`; the remaining props go to `ReasonSheet` unchanged.
 */
import { ReasonSheet } from '../kit';
import { useDeleteTransfer } from './changes';
import type { TransferRow } from './records';
import { deleteTransferMessageOf } from './texts';

interface DeleteTransferSheetProps {
  visible: boolean;
  row: TransferRow;
  doneText: string;
  onClose: () => void;
  onDone: () => void;
  testID: string;
}

export function DeleteTransferSheet({ row, doneText, onDone, ...sheet }: DeleteTransferSheetProps) {
  const change = useDeleteTransfer(row, doneText, { onDone });
  return (
    <ReasonSheet
      {...sheet}
      title="حذف حواله"
      message={deleteTransferMessageOf(row)}
      confirmLabel="حذف حواله"
      isDanger
      change={change}
      onConfirm={() => void change.run()}
    />
  );
}
