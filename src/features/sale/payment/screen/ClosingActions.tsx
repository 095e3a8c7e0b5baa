/*
 * Offers the two steps that end work on an invoice's payments: making it final, and deleting all
 * payments. Each button only opens a sheet, and the change runs once the user confirms there.
 * Whether the invoice can be made final is worked out from the order's state, the payment header
 * and any reads or changes still under way. The component also remembers a finalization whose
 * answer was lost, so that the user can repeat it after the state has already moved on.
 */
import { useState } from 'react';

import { isUncertain } from '@/core/server/apiError';
import { PROFORMA_STATE_ID } from '@/core/server/orderStates';
import type { Read } from '@/core/server/read';
import { DEFAULT_REPORT_PAGE_SIZE } from '@/core/server/reports';
import { AppButton, InlineMessage } from '@/design';
import { isOutdated, SheetSlot } from '@/patterns';

import type { OrderHeader } from '../../records';
import type { InvoiceToPay, PaymentHeader } from '../records';
import { RemovalSheet } from '../RemovalSheet';
import { confirmBlockReason, hasShares, isFinal } from '../rules';
import { useDeleteAllPayments, useFinalize } from './changes';
import { FinalizeSheet } from './FinalizeSheet';

interface ClosingActionsProps {
  invoice: InvoiceToPay;
  order: OrderHeader | undefined;
  payment: Read<PaymentHeader | null>;
  isChangingTerm: boolean;
  onFinalized: () => void;
}

export function ClosingActions({
  invoice,
  order,
  payment,
  isChangingTerm,
  onFinalized,
}: ClosingActionsProps) {
  const [isFinishing, setIsFinishing] = useState(false);
  // Nothing here sets this back to false, so the lost answer is still known while a repeated try
  // is running.
  const [wasAnswerLost, setWasAnswerLost] = useState(false);
  // Held here rather than in the sheet, so the chosen size doesn't depend on the sheet staying
  // mounted.
  const [pageSize, setPageSize] = useState(DEFAULT_REPORT_PAGE_SIZE);
  const [isRemoving, setIsRemoving] = useState(false);
  const removal = useDeleteAllPayments(invoice, { onDone: () => setIsRemoving(false), isShown: isRemoving });
  // While the sheet is open, a failure appears inside it; after closing, a toast has to carry the
  // message.
  const finalize = useFinalize(invoice, {
    failureAs: isFinishing ? 'message' : 'toast',
    onDone: () => {
      setIsFinishing(false);
      onFinalized();
    },
  });
  // Sets state during rendering, so the second condition is needed: without it, each render would
  // ask for another one and React would stop with an error.
  if (isUncertain(finalize.error) && !wasAnswerLost) setWasAnswerLost(true);

  const header = payment.data;
  // Also gives a reason while the header is still loading, which keeps the button disabled. The
  // message below waits until there are shares.
  const blockReason = confirmBlockReason(header);
  // False until the order has loaded, so an unknown state can't be made final.
  const isProforma = order?.orderState === PROFORMA_STATE_ID;
  // The lost try has made the invoice final, but its document hasn't been requested yet.
  const isUndelivered = wasAnswerLost && isFinal(order?.orderState);
  // The block reason is only as good as the remainders behind it, so fetching, outdated data or a
  // running term change holds the button back. A repeat after a lost answer skips these
  // conditions, since the order is no longer a proforma and would fail them for good.
  const canFinish =
    isUndelivered ||
    (isProforma && !blockReason && !payment.isFetching && !isOutdated(payment) && !isChangingTerm);

  return (
    <>
      {order && !isProforma && !finalize.isBusy && (
        <InlineMessage
          text={
            isUndelivered
              ? 'فاکتور نهایی شده است؛ برای پایان کار، دوباره «ثبت نهایی» را بزنید.'
              : 'این فاکتور در وضعیت پیش‌فاکتور نیست.'
          }
        />
      )}
      {!!blockReason && hasShares(header) && (
        <InlineMessage testID="payment-block-reason" tone="warning" text={blockReason} />
      )}
      <AppButton
        testID="btn-payment-finalize"
        title="ثبت نهایی"
        disabled={!canFinish}
        loading={finalize.isBusy}
        onPress={() => setIsFinishing(true)}
      />
      <AppButton
        testID="btn-payment-remove-all"
        title="حذف همهٔ پرداخت‌ها"
        variant="danger"
        disabled={!(header?.paymentTermId || hasShares(header)) || removal.isBusy || isChangingTerm}
        onPress={() => setIsRemoving(true)}
      />
      <RemovalSheet
        testID="sheet-remove-all-payments"
        visible={isRemoving}
        noun="همهٔ پرداخت‌ها"
        message="همهٔ پرداخت‌های ثبت‌شدهٔ این فاکتور حذف می‌شوند. ادامه می‌دهید؟"
        change={removal}
        onConfirm={() => void removal.run()}
        onClose={() => setIsRemoving(false)}
      />
      <SheetSlot sheet={isFinishing && (order ?? null)}>
        {(shown, visible) => (
          <FinalizeSheet
            visible={visible}
            order={shown}
            finalize={finalize}
            pageSize={pageSize}
            onPageSizeChange={setPageSize}
            onClose={() => setIsFinishing(false)}
          />
        )}
      </SheetSlot>
    </>
  );
}
