/*
 * Asks for confirmation before an item is removed from a transfer, and runs the change from
 * `useDeleteTransferItem`. When the change is done, it calls the same `onClose` that the sheet
 * gets for dismissal, so the parent clears its state in one place.
 */
import { rightToLeft } from '@/core/format/digits';

import { ReasonSheet } from '../../kit';
import type { TransferItem, TransferRow } from '../records';
import { deleteItemMessageOf } from '../texts';
import { useDeleteTransferItem } from './lineChanges';

interface DeleteItemSheetProps {
  visible: boolean;
  row: TransferRow;
  item: TransferItem;
  onClose: () => void;
  testID: string;
}

export function DeleteItemSheet({ row, item, ...sheet }: DeleteItemSheetProps) {
  const change = useDeleteTransferItem(row.transferBetweenWarehouseId, item, {
    onDone: () => sheet.onClose(),
  });
  return (
    <ReasonSheet
      {...sheet}
      title="حذف کالا از حواله"
      message={rightToLeft(deleteItemMessageOf(row, item))}
      confirmLabel="حذف"
      isDanger
      change={change}
      onConfirm={() => void change.run()}
    />
  );
}
