import { matchesSearch as anyFieldMatches } from '@/core/format/matchesSearch';
import { DRAFT_STATE_ID, ORDER_STATE, PROFORMA_STATE_ID } from '@/core/server/orderStates';
import { type Maybe, textOf } from '@/core/server/records';

import type { BuyerLovEntry, InvoiceSummary, OrderHeader, OrderSummaryRow } from './records';

/** A sale that is still being entered. */
export const PENDING_STATE_ID = DRAFT_STATE_ID;
export const FACE_TO_FACE_ORDER_TYPE = 2;
/** Of an order whose goods are pulled from a supplier instead of taken from stock. */
export const PULL_ORIGIN = 'Pull';

const ORDER_PARTY_CHANGE_STATES: string[] = [ORDER_STATE.draft, ORDER_STATE.purchaseRequest];
const PULL_READY_STATES = ['Finalized', 'FinalizedPartial'];

export type SaleRules = ReturnType<typeof saleRules>;

/** What an invoice allows in its present state. Until its header is there it counts as editable. */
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

/** By order number, customer or purchase number, in whichever digits either side is written. */
export function matchesSearch(row: OrderSummaryRow, query: string): boolean {
  return anyFieldMatches(query, [row.poNo, row.ownerBusinessName, row.purchaseNo]);
}

/** The body of the one call that moves or cancels an order. */
export interface OrderStateChange {
  orderHeaderId: string;
  stateForward?: boolean;
  IsPreOrder?: boolean | null;
  /** Hours. */
  validTime?: number;
  /** The state that the app believes the order to be in. */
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

/** Confirms a service order, or finishes a paid invoice. */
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
