/*
 * Turns an order into a proforma and then, if asked to, delivers its document. `send` does both
 * steps. `hasArrived` reads the header to see whether the order is a proforma already, and
 * `finish` does only the remaining delivery, without changing the state again.
 */
import { ApiError } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { PROFORMA_STATE_ID } from '@/core/server/orderStates';
import { type ChangeHandlers, useChange } from '@/patterns';

import { deliverDocument } from '../../deliverDocument';
import { invoiceAndLists } from '../../keys';
import {
  type DocumentDelivery,
  PROFORMA_REPORT_NAME,
  proformaReportParams,
  reportNameOf,
} from '../../printing';
import type { OrderSummaryRow } from '../../records';
import type { OrderStateChange } from '../../rules';
import { changeState, fetchInvoiceHeader } from '../../service';

interface Issue {
  body: OrderStateChange;
  /** Without it, no document is created. */
  delivery?: DocumentDelivery;
}

const ISSUED_OTHERWISE =
  'پیش‌فاکتور پیش‌تر با مدت اعتبار قبلی صادر شده است؛ برای تغییر آن، ابتدا «اصلاح» را بزنید.';

/** The proforma stays issued even if its document fails. The result is true if only a text message was sent. */
export function useIssueProforma(orderHeaderId: string, handlers: ChangeHandlers<Issue, boolean>) {
  return useChange(
    {
      key: ['sale', 'issueProforma', orderHeaderId],
      title: 'صدور پیش‌فاکتور',
      send: async ({ body, delivery }: Issue) => {
        // The state must change first, because the document is that of the issued proforma. If
        // this call throws, nothing is delivered.
        await changeState(body);
        return deliver(orderHeaderId, delivery);
      },
      stale: invoiceAndLists(orderHeaderId),
      corrects: () => correction<OrderSummaryRow>({ orderHeaderId }, { orderState: PROFORMA_STATE_ID }),
      hasArrived: async () => (await fetchInvoiceHeader(orderHeaderId)).orderState === PROFORMA_STATE_ID,
      finish: async ({ body, delivery }, lost) => {
        // The proforma exists with the validity of the lost request. If that one said 24 and this
        // one says 48, a delivery now would send out a document with 24, so the user gets a
        // message instead.
        if (body.validTime !== lost.body.validTime) throw new ApiError('business', ISSUED_OTHERWISE);
        return deliver(orderHeaderId, delivery);
      },
      doneText: isTexted => (isTexted ? 'درخواست ارسال پیامک ثبت شد.' : null),
    },
    handlers,
  );
}

async function deliver(orderHeaderId: string, delivery: DocumentDelivery | undefined): Promise<boolean> {
  if (!delivery) return false;
  const { mode, mobile, pageSize, withVat } = delivery;
  const request = {
    reportName: reportNameOf(PROFORMA_REPORT_NAME, withVat),
    reportParams: proformaReportParams(orderHeaderId, pageSize, withVat, mode, mobile),
  };
  // True only if `deliverDocument` gave a true result and the mode is 'sms'; with 'printAndSms'
  // the result is false although a message was asked for.
  return (await deliverDocument(request, mode)) && mode === 'sms';
}
