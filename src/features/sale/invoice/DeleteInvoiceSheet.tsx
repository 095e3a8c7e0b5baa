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
  // The outcome is shown as a toast, because the user is sent back to the list.
  const deletion = useDeleteInvoice(invoice.id, { isShown: false });

  /** Also leaves after a failure: the list shows whether the invoice still exists. */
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
