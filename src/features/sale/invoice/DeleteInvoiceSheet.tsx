import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { ConfirmSheet } from '@/patterns';

import { useDeleteInvoice } from './changes';
import type { Invoice } from './useInvoice';

interface DeleteInvoiceSheetProps {
  visible: boolean;
  invoice: Invoice;
  onClose: () => void;
  onLeave: () => void;
}

export function DeleteInvoiceSheet({ visible, invoice, onClose, onLeave }: DeleteInvoiceSheetProps) {
  // Its end is told on the list, to which the user is sent back.
  const deletion = useDeleteInvoice(invoice.id, { isShown: false });

  /** However it ends, the list shows whether the invoice is still there. */
  async function confirm() {
    await deletion.run(invoice.header?.orderState);
    onClose();
    onLeave();
  }

  return (
    <ConfirmSheet
      testID="sheet-delete-invoice"
      visible={visible}
      title="حذف فاکتور"
      message={`فاکتور ${isolateCode(toPersianDigits(invoice.poNo))} و همهٔ اقلامش حذف شود؟ این کار بازگشت‌پذیر نیست.`}
      confirmLabel="حذف"
      change={deletion}
      onConfirm={() => void confirm()}
      onClose={onClose}
      isDanger
    />
  );
}
