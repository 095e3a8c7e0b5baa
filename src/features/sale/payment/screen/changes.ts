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

/** An older read, which may still be under way, must not come after it. */
async function showHeader(
  queryClient: QueryClient,
  { orderHeaderId }: InvoiceToPay,
  header: PaymentHeader | null,
): Promise<void> {
  const queryKey = saleKeys.payment(orderHeaderId);
  await queryClient.cancelQueries({ queryKey });
  // Nothing is put into the cache of who has left.
  queryClient.setQueriesData({ queryKey }, header);
}

/** It builds new shares, and waits for the payments that are being recorded under the old ones. */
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
    // A payment that is still on its way goes with the others.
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
  /** Undefined where it was left as it is. */
  description?: string;
  /** None where the warehouse prints the invoice as it ships the goods. */
  delivery?: DocumentDelivery;
}

function tellUndescribed(error: unknown): void {
  showToast(`توضیحات فاکتور ثبت نشد. ${errorText(error, '')}`.trim(), 'danger');
}

/** Saves the description, makes the invoice final, and has it printed or texted. */
export function useFinalize(invoice: InvoiceToPay, handlers: ChangeHandlers<Finalization>) {
  const { orderHeaderId } = invoice;
  const awaitPayments = useAwaitChanges(saleKeys.paymentEdits(orderHeaderId));

  /** A change that was on its way when the sheet opened may have left a remainder, and so may a colleague's. */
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
        // Never the state last read: an invoice that is final by now must not be moved on further.
        await changeState(finalizeBody(orderHeaderId, PROFORMA_STATE_ID));
        await deliver(choice);
      },
      stale: invoiceAndLists(orderHeaderId),
      corrects: () => correction<OrderSummaryRow>({ orderHeaderId }, null),
      isDoneOnAnswer: true,
      hasArrived: async () => isFinal((await fetchInvoiceHeader(orderHeaderId)).orderState),
      // The invoice is final, but its document was never asked for. That doesn't hang on a description, which may come too late.
      finish: async (choice, lost) => {
        if (choice.description !== lost.description) await describe(choice).catch(tellUndescribed);
        await deliver(choice);
      },
    },
    handlers,
  );
}
