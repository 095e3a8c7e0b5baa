/*
 * Sends the requests that create an invoice or a return receipt, then closes the sheet and opens
 * the resulting report. Both hooks wrap a send function in useChange and share closeAndOpen for
 * the steps after success.
 */
import { useQueryClient } from '@tanstack/react-query';

import { idempotencyKey, type ReportPageSize } from '@/core/server/reports';
import { useShopId } from '@/core/session/useShopId';
import { useChange } from '@/patterns';

import { requisitionKeys } from '../requisitions/keys';
import { openReport } from '../requisitions/prints';
import { createReport, type OrderForPrint, saveFactorDescription } from '../requisitions/service';
import { invoicePrintParams, uncachedAddress } from './rules';

interface InvoicePrint {
  withVat: boolean;
  mobile: string;
  description: string;
  descriptionChanged: boolean;
}

/**
 * The sheet closes before the report opens, and the opening isn't awaited. The address may be
 * null, and is passed on to openReport as it is.
 */
function closeAndOpen(closeSheet: () => void) {
  return {
    onDone(address: string | null) {
      closeSheet();
      void openReport(address);
    },
  };
}

export function usePrintInvoice(orderHeaderId: string, closeSheet: () => void) {
  const queryClient = useQueryClient();
  const orderKey = requisitionKeys.order(useShopId(), orderHeaderId);

  async function send({ withVat, mobile, description, descriptionChanged }: InvoicePrint) {
    // The report prints the description that is saved in the order.
    if (descriptionChanged) {
      // Saving has to finish before the report is created, or the print could carry the old
      // description. If saving fails, no report is requested.
      await saveFactorDescription(orderHeaderId, description);
      // Puts the saved text in the cached order, so a retry after a failed report finds the
      // description unchanged and doesn't save it again. With no cached order, nothing is written.
      queryClient.setQueryData<OrderForPrint>(
        orderKey,
        order => order && { ...order, factorDescription: description },
      );
    }
    return createReport(
      withVat ? 'sal_final_invoice' : 'sal_final_invoiceWithoutVat',
      invoicePrintParams(orderHeaderId, mobile, withVat, idempotencyKey('invoice-ui')),
    );
  }

  return useChange(
    {
      key: [...requisitionKeys.all, 'printInvoice', orderHeaderId],
      title: 'چاپ فاکتور',
      send,
      // The order is marked stale only when its description was part of the change; a plain print
      // leaves it alone.
      stale: ({ descriptionChanged }) => (descriptionChanged ? [orderKey] : []),
      isDoneOnAnswer: true,
      doneText: () => null,
    },
    closeAndOpen(closeSheet),
  );
}

export function usePrintReturnReceipt(orderHeaderReturnId: string, closeSheet: () => void) {
  async function send(pageSize: ReportPageSize) {
    // A missing address is passed through unchanged; a real one gets the current time, so that
    // each print has its own address.
    const address = await createReport('sal_return_invoice', { orderHeaderReturnId, pageSize });
    return address && uncachedAddress(address, Date.now());
  }

  return useChange(
    {
      key: [...requisitionKeys.all, 'printReturn', orderHeaderReturnId],
      title: 'چاپ رسید بازگشتی',
      send,
      doneText: () => null,
    },
    closeAndOpen(closeSheet),
  );
}
