/*
 * Wraps the requests that affect a whole invoice in useChange: its state, deletion, buyer and
 * purchase. Each hook names the cached reads that its request makes stale, and deletion and
 * purchase also describe a correction to the invoice's summary row. Registering a purchase
 * additionally looks at the server before and after, so that a request with a lost answer can
 * still be recognized as done.
 */
import { correction } from '@/core/server/cachedRecords';
import { type ChangeHandlers, useChange } from '@/patterns';

import { invoiceAndLists, saleKeys } from '../keys';
import type { OrderHeader, OrderSummaryRow } from '../records';
import type { BuyerChange, OrderStateChange } from '../rules';
import { changeState, deleteInvoice, fetchInvoiceSummary } from '../service';
import { changeBuyer, type PurchaseOrder, registerPurchase } from './service';

/** The request names the current state, so the server refuses a repeated one. */
export function useChangeState(
  orderHeaderId: string,
  title: string,
  handlers?: ChangeHandlers<OrderStateChange>,
) {
  return useChange(
    {
      key: ['sale', 'changeState', orderHeaderId, title],
      title,
      send: changeState,
      stale: invoiceAndLists(orderHeaderId),
    },
    handlers,
  );
}

type StateId = OrderHeader['orderState'];

/** The input is the invoice's state. The invoice isn't read again, because its screen is about to close. */
export function useDeleteInvoice(orderHeaderId: string, handlers: ChangeHandlers<StateId>) {
  return useChange(
    {
      key: ['sale', 'deleteInvoice', orderHeaderId],
      title: 'حذف فاکتور',
      send: (currentState: StateId) => deleteInvoice(orderHeaderId, currentState),
      stale: [saleKeys.pendingLists],
      // Null takes the place of changed fields here, because the whole row goes with the deleted
      // invoice.
      corrects: () => correction<OrderSummaryRow>({ orderHeaderId }, null),
    },
    handlers,
  );
}

/**
 * The customer history is stale as well, since it lists the very change that this request makes.
 */
export function useChangeBuyer(orderHeaderId: string, handlers: ChangeHandlers<BuyerChange>) {
  return useChange(
    {
      key: ['sale', 'changeBuyer', orderHeaderId],
      title: 'تغییر مشتری',
      send: changeBuyer,
      stale: [...invoiceAndLists(orderHeaderId), saleKeys.customerHistory(orderHeaderId)],
      doneText: 'مشتری تغییر کرد.',
    },
    handlers,
  );
}

export function useRegisterPurchase(orderHeaderId: string, handlers: ChangeHandlers<PurchaseOrder>) {
  return useChange(
    {
      key: ['sale', 'registerPurchase', orderHeaderId],
      title: 'ثبت فاکتور خرید',
      send: registerPurchase,
      stale: invoiceAndLists(orderHeaderId),
      corrects: () => correction<OrderSummaryRow>({ orderHeaderId }, { hasPurchaseOrder: true }),
      // An order has at most one purchase, and the server only tells whether there is one.
      noteBefore: () => hasPurchase(orderHeaderId),
      // Only the step from no purchase to one shows that this request arrived. If there was one
      // before, finding it again proves nothing, so the result is false and the summary isn't
      // fetched a second time.
      hasArrived: async (_lost, hadOne) => !hadOne && (await hasPurchase(orderHeaderId)),
      correction: 'برای اصلاح آن، «درخواست پشتیبانی» بفرستید.',
      doneText: 'فاکتور خرید افزوده شد.',
    },
    handlers,
  );
}

/**
 * Either a purchase number or the flag is enough. A missing summary counts as no purchase, but a
 * rejected fetch rejects here too and isn't turned into false.
 */
async function hasPurchase(orderHeaderId: string): Promise<boolean> {
  const summary = await fetchInvoiceSummary(orderHeaderId);
  return !!(summary?.purchaseNo || summary?.hasPurchaseOrder);
}
