/*
 * Asks for confirmation before a credit is deleted or ended, then runs the chosen change. The kind
 * decides the texts, the danger style and which of the two changes the sheet follows.
 */
import { ConfirmSheet } from '@/patterns';

import { useDeleteCredit, useEndCredit } from '../changes';
import type { CreditRecord } from '../rules';

interface CreditConfirmSheetProps {
  visible: boolean;
  kind: 'delete' | 'end';
  record: CreditRecord;
  onClose: () => void;
}

export function CreditConfirmSheet({ visible, kind, record, onClose }: CreditConfirmSheetProps) {
  const isDeleting = kind === 'delete';
  // Both hooks are called on every render, because hooks can't depend on a condition. Only the
  // chosen one is ever run.
  const deletion = useDeleteCredit(record, { onDone: onClose });
  const ending = useEndCredit(record, { onDone: onClose });
  const change = isDeleting ? deletion : ending;
  // With a receipt, the text also says that the cheque goes back to the customer.
  const endText = record.receiptId
    ? 'اعتبار غیرفعال می‌شود، «تا تاریخ» امروز می‌شود و چک تضمین به مشتری عودت داده می‌شود.'
    : 'اعتبار غیرفعال می‌شود و «تا تاریخ» آن امروز می‌شود.';

  return (
    <ConfirmSheet
      visible={visible}
      title={isDeleting ? 'حذف اعتبار' : 'پایان اعتبار'}
      message={isDeleting ? 'این اعتبار حذف می‌شود و قابل بازگشت نیست.' : endText}
      confirmLabel={isDeleting ? 'حذف' : 'پایان اعتبار'}
      isDanger={isDeleting}
      change={change}
      onConfirm={() => void change.run()}
      onClose={onClose}
      testID="sheet-credit-confirm"
      confirmTestID="btn-credit-confirm"
      cancelTestID="btn-credit-confirm-cancel"
    />
  );
}
