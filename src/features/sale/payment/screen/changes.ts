import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import { ApiError, errorText } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { PROFORMA_STATE_ID } from '@/core/server/orderStates';
import { showToast } from '@/design';
import { beforeSending, type ChangeHandlers, useAwaitChanges, useChange } from '@/patterns';

import { deliverDocument } from '../../deliverDocument';
import { invoiceAndLists, saleKeys } from '../../keys';
import { type DocumentDelivery, FINAL_REPORT_NAME, finalReportParams, reportNameOf } from '../../printing';
import type { OrderSummaryRow } from '../../records';
import { finalizeBody } from '../../rules';
import { changeState, fetchInvoiceHeader, saveDescription } from '../../service';
import { readHeader } from '../queries';
import type { InvoiceToPay, PaymentHeader } from '../records';
import { confirmBlockReason, hasShares, isFinal } from '../rules';
import { createPaymentHeader, deleteAllPayments } from '../service';

/** Cancels an older request, which would otherwise overwrite the new header when it arrives. */
async function showHeader(
  queryClient: QueryClient,
  { orderHeaderId }: InvoiceToPay,
  header: PaymentHeader | null,
): Promise<void> {
  const queryKey = saleKeys.payment(orderHeaderId);
  await queryClient.cancelQueries({ queryKey });
  // Creates no cache entry if the user has left.
  queryClient.setQueriesData({ queryKey }, header);
}

/** A new term replaces the shares, so this waits for payments that are still being recorded under the old ones. */
export function useChooseTerm(invoice: InvoiceToPay) {
  const queryClient = useQueryClient();
  const { orderHeaderId } = invoice;
  const awaitPayments = useAwaitChanges(saleKeys.payments(orderHeaderId));

  async function send(paymentTermId: string) {
    await awaitPayments();
    try {
      await showHeader(queryClient, invoice, await createPaymentHeader(invoice, paymentTermId));
    } catch (error) {
      void queryClient.invalidateQueries({ queryKey: saleKeys.payment(orderHeaderId) });
      throw error;
    }
  }

  return useChange({
    key: [...saleKeys.paymentEdits(orderHeaderId), 'term'],
    title: 'انتخاب روش پرداخت',
    send,
  });
}

export function useDeleteAllPayments(invoice: InvoiceToPay, handlers: ChangeHandlers<void>) {
  const queryClient = useQueryClient();
  const { orderHeaderId } = invoice;
  const awaitPayments = useAwaitChanges(saleKeys.paymentEdits(orderHeaderId));

  async function send() {
    // A payment that is still being sent is deleted, too.
    await awaitPayments();
    await deleteAllPayments(orderHeaderId);
    await showHeader(queryClient, invoice, null);
  }

  return useChange(
    {
      key: ['sale', 'deleteAllPayments', orderHeaderId],
      title: 'حذف همهٔ پرداخت‌ها',
      send,
      stale: [saleKeys.payment(orderHeaderId)],
      hasArrived: async () => !hasShares(await readHeader(invoice)),
    },
    handlers,
  );
}

export interface Finalization {
  /** Undefined if the user hasn't changed it. */
  description?: string;
  /** Missing if the warehouse prints the invoice when it ships the goods. */
  delivery?: DocumentDelivery;
}

function tellUndescribed(error: unknown): void {
  showToast(`توضیحات فاکتور ثبت نشد. ${errorText(error, '')}`.trim(), 'danger');
}

/** Saves the description, makes the invoice final, and prints it or sends it by text message. */
export function useFinalize(invoice: InvoiceToPay, handlers: ChangeHandlers<Finalization>) {
  const { orderHeaderId } = invoice;
  const awaitPayments = useAwaitChanges(saleKeys.paymentEdits(orderHeaderId));

  /** A change that was still being sent when the sheet opened, or a colleague's, may have left a remainder. */
  async function ensureSettled() {
    await awaitPayments();
    const reason = confirmBlockReason(await beforeSending(readHeader(invoice)));
    if (reason) throw new ApiError('business', reason);
  }

  async function describe({ description }: Finalization) {
    if (description !== undefined) await saveDescription(orderHeaderId, description);
  }

  async function deliver({ delivery }: Finalization) {
    if (!delivery) return;
    const { withVat, pageSize, mode, mobile } = delivery;
    const reportParams = finalReportParams(orderHeaderId, pageSize, withVat, mode, mobile);
    await deliverDocument({ reportName: reportNameOf(FINAL_REPORT_NAME, withVat), reportParams }, mode);
  }

  return useChange<Finalization>(
    {
      key: ['sale', 'finalize', orderHeaderId],
      title: 'ثبت نهایی فاکتور',
      send: async choice => {
        await ensureSettled();
        await describe(choice);
        // Always names the proforma state: if the invoice is final by now, the server has to refuse this step.
        await changeState(finalizeBody(orderHeaderId, PROFORMA_STATE_ID));
        await deliver(choice);
      },
      stale: invoiceAndLists(orderHeaderId),
      corrects: () => correction<OrderSummaryRow>({ orderHeaderId }, null),
      isDoneOnAnswer: true,
      hasArrived: async () => isFinal((await fetchInvoiceHeader(orderHeaderId)).orderState),
      // The lost try didn't request the document. It is created even if the description can't be saved any more.
      finish: async (choice, lost) => {
        if (choice.description !== lost.description) await describe(choice).catch(tellUndescribed);
        await deliver(choice);
      },
    },
    handlers,
  );
}
