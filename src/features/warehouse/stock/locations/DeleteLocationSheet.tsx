/*
 * Asks for confirmation before an item's location is deleted, then runs the change from
 * useDeleteAllocate. The sheet gets the whole change object, and confirming starts it.
 */
import { formatCode } from '@/core/format/money';

import { ReasonSheet } from '../../kit';
import { useDeleteAllocate } from './changes';
import type { AllocationRow } from './rules';

interface DeleteLocationSheetProps {
  visible: boolean;
  row: AllocationRow;
  onClose: () => void;
  onDeleted?: () => void;
}

export function DeleteLocationSheet({ visible, row, onClose, onDeleted }: DeleteLocationSheetProps) {
  const remove = useDeleteAllocate(row, {
    // Closes the sheet first, then tells the parent, which may leave the screen in onDeleted.
    onDone() {
      onClose();
      onDeleted?.();
    },
  });

  return (
    <ReasonSheet
      visible={visible}
      title="حذف آدرس کالا"
      message={`آیا از حذف آدرس‌دهی کالا با کد «${formatCode(row.partNumber)}» اطمینان دارید؟`}
      confirmLabel="حذف"
      isDanger
      change={remove}
      onConfirm={() => void remove.run()}
      onClose={onClose}
      testID="sheet-location-delete"
    />
  );
}
