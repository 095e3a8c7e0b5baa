import type { UseQueryResult } from '@tanstack/react-query';
import { useState } from 'react';

import { PROFORMA_STATE_ID } from '@/core/server/orderStates';
import { DEFAULT_REPORT_PAGE_SIZE } from '@/core/server/reports';
import { AppButton, ErrorState, InlineMessage } from '@/design';
import { SheetSlot } from '@/patterns';

import { useDeleteAllPayments, useFinalize } from './changes';
import { FinalizeSheet } from './FinalizeSheet';
import type { OrderHeader } from '../../records';
import type { PaidInvoice, PaymentHeader } from '../records';
import { RemovalSheet } from '../RemovalSheet';
import { confirmBlockReason, hasShares } from '../rules';

interface ClosingActionsProps {
  invoice: PaidInvoice;
  order: OrderHeader | undefined;
  payment: UseQueryResult<PaymentHeader | null>;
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
  // The sheet keeps the invoice as it was at its opening: read again it may be final, and must not be moved on further.
  const [finishing, setFinishing] = useState<OrderHeader | null>(null);
  const [pageSize, setPageSize] = useState(DEFAULT_REPORT_PAGE_SIZE);
  const [isRemoving, setIsRemoving] = useState(false);
  const removal = useDeleteAllPayments(invoice, { onDone: () => setIsRemoving(false), isShown: isRemoving });
  const finalize = useFinalize(invoice.orderHeaderId, {
    failureAs: finishing ? 'message' : 'toast',
    onDone: () => {
      setFinishing(null);
      onFinalized();
    },
  });

  const header = payment.data;
  const blockReason = confirmBlockReason(header);
  // Something was changed since these remainders were read.
  const isOutdated = header !== undefined && payment.isStale;
  const isProforma = order?.orderState === PROFORMA_STATE_ID;

  return (
    <>
      {isOutdated && (payment.isError || payment.isPaused) && (
        <ErrorState
          testID="payment-outdated"
          message="پرداخت‌ها دوباره خوانده نشد؛ مانده‌ها ممکن است به‌روز نباشند."
          retrying={payment.isFetching}
          onRetry={() => void payment.refetch()}
        />
      )}
      {order && !isProforma && !finalize.isBusy && (
        <InlineMessage text="این فاکتور در وضعیت پیش‌فاکتور نیست." />
      )}
      {!!blockReason && hasShares(header) && (
        <InlineMessage testID="payment-block-reason" tone="warning" text={blockReason} />
      )}
      <AppButton
        testID="btn-payment-finalize"
        title="ثبت نهایی"
        disabled={!!blockReason || !isProforma || isOutdated || isChangingTerm}
        loading={finalize.isBusy}
        onPress={() => {
          finalize.forgetFailure();
          setFinishing(order ?? null);
        }}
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
        question="همهٔ پرداخت‌های ثبت‌شدهٔ این فاکتور حذف می‌شوند. ادامه می‌دهید؟"
        removal={removal}
        onConfirm={() => void removal.run()}
        onClose={() => setIsRemoving(false)}
      />
      <SheetSlot sheet={finishing}>
        {(opened, visible) => (
          <FinalizeSheet
            visible={visible}
            order={opened}
            finalize={finalize}
            pageSize={pageSize}
            onPageSizeChange={setPageSize}
            onClose={() => setFinishing(null)}
          />
        )}
      </SheetSlot>
    </>
  );
}
