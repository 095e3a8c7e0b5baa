import { isNotFound } from '@/core/server/apiError';
import { type ChangeHandlers, useChange } from '@/patterns';

import { invoiceAndLists, saleKeys } from '../keys';
import type { OrderHeader } from '../records';
import type { BuyerChange, OrderStateChange } from '../rules';
import { changeBuyer, type PurchaseOrder, registerPurchase } from './service';
import {
  changeState,
  deleteInvoice,
  fetchInvoiceHeader,
  fetchInvoiceSummary,
  hasLeftState,
} from '../service';

/** `title` names the move, so that an earlier one whose answer got lost is never taken for this one. */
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
      hasArrived: doubt => hasLeftState(doubt.input),
    },
    handlers,
  );
}

type StateId = OrderHeader['orderState'];

/** Takes the state that the invoice is in. Its own reads are left alone, as its screen is about to go. */
export function useDeleteInvoice(orderHeaderId: string, handlers: ChangeHandlers<StateId>) {
  return useChange(
    {
      key: ['sale', 'deleteInvoice', orderHeaderId],
      title: 'حذف فاکتور',
      send: (currentState: StateId) => deleteInvoice(orderHeaderId, currentState),
      stale: [saleKeys.pendingLists],
      hasArrived: (doubt, currentState) =>
        doubt.input === currentState
          ? hasLeftState({ orderHeaderId, currentState }).catch(trueIfGone)
          : Promise.resolve(false),
    },
    handlers,
  );
}

function trueIfGone(error: unknown): true {
  if (isNotFound(error)) return true;
  throw error;
}

export function useChangeBuyer(orderHeaderId: string, handlers: ChangeHandlers<BuyerChange>) {
  return useChange(
    {
      key: ['sale', 'changeBuyer', orderHeaderId],
      title: 'تغییر مشتری',
      send: changeBuyer,
      stale: [...invoiceAndLists(orderHeaderId), saleKeys.customerHistory(orderHeaderId)],
      hasArrived: async (_doubt, { ownerNetworkId, warehouseId }) => {
        const header = await fetchInvoiceHeader(orderHeaderId);
        return header.ownerNetworkId === ownerNetworkId && (header.warehouseId ?? null) === warehouseId;
      },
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
      // An order has one purchase at most.
      hasArrived: async () => {
        const summary = await fetchInvoiceSummary(orderHeaderId);
        return !!(summary?.purchaseNo || summary?.hasPurchaseOrder);
      },
      doneText: 'فاکتور خرید افزوده شد.',
    },
    handlers,
  );
}
