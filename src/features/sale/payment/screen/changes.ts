import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import type { ReportPageSize } from '@/core/server/reports';
import { type ChangeHandlers, useChange } from '@/patterns';

import { invoiceAndLists } from '../../changes';
import { deliverDocument } from '../../deliverDocument';
import { saleKeys } from '../../keys';
import { FINAL_REPORT_NAME, finalReportParams, type PrintMode, reportNameOf } from '../../printing';
import type { OrderHeader } from '../../records';
import { finalizeBody } from '../../rules';
import { changeState, hasLeftState, saveDescription } from '../../service';
import { heldHeader } from '../queries';
import type { PaidInvoice } from '../records';
import { hasShares } from '../rules';
import { createPaymentHeader, deleteAllPayments } from '../service';

/** From now on every read carries this term; one that is under way with another is broken off. */
async function holdTerm(
  queryClient: QueryClient,
  invoice: PaidInvoice,
  paymentTermId: string | null,
): Promise<void> {
  const queryKey = saleKeys.payment(invoice.orderHeaderId);
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, { ...heldHeader(queryClient, invoice), paymentTermId });
}

/** The term shows at once, and gives way to the previous one if the server doesn't take it. */
export function useChooseTerm(invoice: PaidInvoice) {
  const queryClient = useQueryClient();

  async function send(paymentTermId: string) {
    const previous = heldHeader(queryClient, invoice)?.paymentTermId ?? null;
    await holdTerm(queryClient, invoice, paymentTermId);
    await createPaymentHeader(invoice, paymentTermId).catch(async error => {
      await holdTerm(queryClient, invoice, previous);
      throw error;
    });
  }

  return useChange({
    key: ['sale', 'paymentTerm', invoice.orderHeaderId],
    title: 'انتخاب روش پرداخت',
    send,
    stale: [saleKeys.payment(invoice.orderHeaderId)],
  });
}

export function useDeleteAllPayments(invoice: PaidInvoice, handlers: ChangeHandlers<void>) {
  const queryClient = useQueryClient();
  const { orderHeaderId } = invoice;

  async function send() {
    // A read that still carried the term would build the shares again.
    await holdTerm(queryClient, invoice, null);
    await deleteAllPayments(orderHeaderId);
  }

  return useChange(
    {
      key: ['sale', 'deleteAllPayments', orderHeaderId],
      title: 'حذف همهٔ پرداخت‌ها',
      send,
      stale: [saleKeys.payment(orderHeaderId)],
      hasArrived: async () => !hasShares(await createPaymentHeader(invoice, null)),
    },
    handlers,
  );
}

export interface Finalization {
  currentState: OrderHeader['orderState'];
  description: string;
  /** None where the warehouse prints the invoice as it ships the goods. */
  delivery?: { withVat: boolean; pageSize: ReportPageSize; mode: PrintMode; mobile: string };
}

/** Saves the description, makes the invoice final, and has it printed or texted. */
export function useFinalize(orderHeaderId: string, handlers: ChangeHandlers<Finalization>) {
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
        await saveDescription(orderHeaderId, choice.description);
        await changeState(finalizeBody(orderHeaderId, choice.currentState));
        await deliver(choice);
      },
      stale: invoiceAndLists(orderHeaderId),
      // The invoice is final, but its document was never asked for.
      hasArrived: async ({ input: lost }, choice) => {
        if (!(await hasLeftState(finalizeBody(orderHeaderId, lost.currentState)))) return false;
        if (choice.description !== lost.description) await saveDescription(orderHeaderId, choice.description);
        await deliver(choice);
        return true;
      },
    },
    handlers,
  );
}
