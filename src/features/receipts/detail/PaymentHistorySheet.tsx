/*
 * Shows how the order behind a receipt was to be paid, in a bottom sheet. The history is read by
 * order and owner grade, and `PaymentPlan` draws it once it holds something to show.
 */
import { isolateCode } from '@/core/format/digits';
import { AppText, BottomSheet } from '@/design';
import { Answer } from '@/patterns';

import { usePaymentHistory } from '../queries';
import type { PaymentReceipt } from '../rules';
import { hasAnyPayment } from './paymentHistory';
import { PaymentPlan } from './PaymentPlan';

interface PaymentHistorySheetProps {
  visible: boolean;
  row: PaymentReceipt;
  onClose: () => void;
}

export function PaymentHistorySheet({ visible, row, onClose }: PaymentHistorySheetProps) {
  // Hooks cannot be skipped, so missing ids are passed as empty texts and `isEnabled` tells below
  // whether there is a read to wait for.
  const history = usePaymentHistory(row.orderHeaderId ?? '', row.ownerGradeId ?? '');
  const title = `تاریخچه ثبت رسید ${isolateCode(row.poNoStr ?? row.receiptNoStr)}`.trim();
  // Shared by two cases: a read that is not enabled, and an answer without payments.
  const nothing = <AppText tone="muted">اطلاعات پرداختی یافت نشد.</AppText>;

  return (
    <BottomSheet testID="sheet-payment-history" visible={visible} title={title} onClose={onClose}>
      {history.isEnabled ? (
        <Answer
          read={history}
          heights={[160]}
          failureText="اطلاعات پرداخت خوانده نشد. دوباره تلاش کنید."
          hasOwnWords
          canRetryForbidden
        >
          {data => (hasAnyPayment(data) ? <PaymentPlan history={data} /> : nothing)}
        </Answer>
      ) : (
        nothing
      )}
    </BottomSheet>
  );
}
