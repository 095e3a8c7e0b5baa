import { matchesSearch as anyFieldMatches } from '@/core/format/matchesSearch';
import { DRAFT_STATE_ID, ORDER_STATE, PROFORMA_STATE_ID } from '@/core/server/orderStates';
import { type Maybe, textOf } from '@/core/server/records';

import type { BuyerLovEntry, InvoiceSummary, OrderHeader, OrderSummaryRow } from './records';

/** The state of a sale that is still being entered. */
export const PENDING_STATE_ID = DRAFT_STATE_ID;
export const FACE_TO_FACE_ORDER_TYPE = 2;
/** The origin of an order whose goods come from a supplier, not from stock. */
export const PULL_ORIGIN = 'Pull';

const ORDER_PARTY_CHANGE_STATES: string[] = [ORDER_STATE.draft, ORDER_STATE.purchaseRequest];
const PULL_READY_STATES = ['Finalized', 'FinalizedPartial'];

export type SaleRules = ReturnType<typeof saleRules>;

/** What can be done with an invoice in its current state. Until its header has loaded, it counts as editable. */
export function saleRules(header: OrderHeader | undefined, summary: InvoiceSummary, lineCount: number) {
  const isDraft = header?.orderState === PENDING_STATE_ID;
  const isProforma = header?.orderState === PROFORMA_STATE_ID;
  const isPullOrder = summary?.orderOriginType === PULL_ORIGIN;
  const isSupplied = !isPullOrder || PULL_READY_STATES.includes(summary.pullProcurementStatus ?? '');
  return {
    isDraft,
    editable: !header || isDraft,
    isProforma,
    isPullOrder,
    canIssueProforma: isDraft && lineCount > 0 && isSupplied,
    canPay: isProforma && lineCount > 0,
    canReturnToDraft: isProforma,
    itemsLocked: isProforma,
  };
}

export function canChangeCustomer(orderType: number | null | undefined, orderState: Maybe<string>): boolean {
  return (
    orderType === FACE_TO_FACE_ORDER_TYPE &&
    ORDER_PARTY_CHANGE_STATES.includes(textOf(orderState).toLowerCase())
  );
}

/** Searches the order number, the customer and the purchase number. Persian and Latin digits match. */
export function matchesSearch(row: OrderSummaryRow, query: string): boolean {
  return anyFieldMatches(query, [row.poNo, row.ownerBusinessName, row.purchaseNo]);
}

/** The body of the request that changes an order's state, or cancels the order. */
export interface OrderStateChange {
  orderHeaderId: string;
  stateForward?: boolean;
  IsPreOrder?: boolean | null;
  /** Hours. */
  validTime?: number;
  /** The order's state as the app knows it. */
  currentState?: Maybe<string>;
  markAsRejected?: false;
  doCancel?: true;
}

export function issueProformaBody(
  orderHeaderId: string,
  validTime: number,
  summary: InvoiceSummary,
): OrderStateChange {
  const currentState = summary?.orderStateId ?? undefined;
  return {
    orderHeaderId,
    stateForward: true,
    IsPreOrder: true,
    validTime,
    currentState,
    markAsRejected: false,
  };
}

export function returnToDraftBody(orderHeaderId: string, currentState: Maybe<string>): OrderStateChange {
  return { orderHeaderId, stateForward: false, IsPreOrder: null, currentState, markAsRejected: false };
}

/** Confirms a service order, or makes a paid invoice final. */
export function finalizeBody(orderHeaderId: string, currentState: Maybe<string>): OrderStateChange {
  return { orderHeaderId, stateForward: true, IsPreOrder: null, currentState, markAsRejected: false };
}

export function deleteInvoiceBody(orderHeaderId: string, currentState: Maybe<string>): OrderStateChange {
  return { orderHeaderId, currentState, doCancel: true };
}

export type BuyerChange = ReturnType<typeof changeBuyerBody>;

export function changeBuyerBody(orderHeaderId: string, buyer: BuyerLovEntry, warehouseId: string | null) {
  return {
    orderHeaderId,
    ownerNetworkId: buyer.shopNetworkId,
    warehouseId,
    address: buyer.address || null,
    tel: buyer.mobileNumber || buyer.tell || null,
  };
}
