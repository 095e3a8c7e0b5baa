import { type ChangeHandlers, useChange } from '@/patterns';

import { deliverDocument } from '../../deliverDocument';
import { invoiceAndLists } from '../../keys';
import {
  type DocumentDelivery,
  PROFORMA_REPORT_NAME,
  proformaReportParams,
  reportNameOf,
} from '../../printing';
import type { OrderStateChange } from '../../rules';
import { changeState, hasLeftState } from '../../service';

interface Issue {
  body: OrderStateChange;
  /** Without one, no document is made. */
  delivery?: DocumentDelivery;
}

interface Issued {
  isTexted: boolean;
}

/** The state changes first; a document that fails afterwards doesn't undo it. */
export function useIssueProforma(orderHeaderId: string, handlers: ChangeHandlers<Issue, Issued>) {
  return useChange(
    {
      key: ['sale', 'issueProforma', orderHeaderId],
      title: 'صدور پیش‌فاکتور',
      send: async ({ body, delivery }: Issue) => {
        await changeState(body);
        return deliver(orderHeaderId, delivery);
      },
      stale: invoiceAndLists(orderHeaderId),
      hasArrived: async (doubt, { delivery }) =>
        (await hasLeftState(doubt.input.body)) && deliver(orderHeaderId, delivery),
      doneText: ({ isTexted }) => (isTexted ? 'درخواست ارسال پیامک ثبت شد.' : null),
    },
    handlers,
  );
}

async function deliver(orderHeaderId: string, delivery: DocumentDelivery | undefined): Promise<Issued> {
  if (!delivery) return { isTexted: false };
  const { mode, mobile, pageSize, withVat } = delivery;
  const request = {
    reportName: reportNameOf(PROFORMA_REPORT_NAME, withVat),
    reportParams: proformaReportParams(orderHeaderId, pageSize, withVat, mode, mobile),
  };
  return { isTexted: (await deliverDocument(request, mode)) && mode === 'sms' };
}
