/*
 * Asks the user to confirm before a line is deleted. Confirming only starts the deletion: the
 * sheet is closed by the deletion's `onDone`, or by the user. The sheet also gets the deletion
 * itself, as the change that it confirms.
 */
import { ConfirmSheet } from '@/patterns';

import type { OrderLine } from '../../records';
import { useSaleKind } from '../../SaleKindProvider';
import { useDeleteLine } from './changes';
import { partNumberInText } from './rules';

interface DeleteLineSheetProps {
  visible: boolean;
  orderHeaderId: string;
  line: OrderLine;
  onClose: () => void;
}

export function DeleteLineSheet({ visible, orderHeaderId, line, onClose }: DeleteLineSheetProps) {
  const { noun } = useSaleKind();
  const deletion = useDeleteLine(orderHeaderId, line, { onDone: onClose });
  return (
    <ConfirmSheet
      testID="sheet-delete-line"
      visible={visible}
      title={`حذف ${noun}`}
      message={`آیا از حذف ${partNumberInText(line)} ${line.itemDesc ?? ''} اطمینان دارید؟`}
      confirmLabel="حذف"
      change={deletion}
      onConfirm={() => void deletion.run()}
      onClose={onClose}
      isDanger
    />
  );
}
