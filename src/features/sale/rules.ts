import { toLatinDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { DRAFT_STATE_ID, ORDER_STATE, PROFORMA_STATE_ID } from '@/core/server/orderStates';
import { textOf } from '@/core/server/records';

import type { BuyerLovEntry, CustomerChangeEntry, OrderHeader, OrderSummaryRow } from './records';

/** A sale that is still being entered. */
export const PENDING_STATE_ID = DRAFT_STATE_ID;
export const FACE_TO_FACE_ORDER_TYPE = 2;

const ORDER_PARTY_CHANGE_STATES: string[] = [ORDER_STATE.draft, ORDER_STATE.purchaseRequest];
const PULL_READY_STATES = ['Finalized', 'FinalizedPartial'];

type Summary = OrderSummaryRow | null | undefined;
type StateId = string | null | undefined;

export type SaleRules = ReturnType<typeof saleRules>;

/** What an invoice allows in its present state. Until its header is there it counts as editable. */
export function saleRules(header: OrderHeader | undefined, summary: Summary, lineCount: number) {
  const isDraft = header?.orderState === PENDING_STATE_ID;
  const isProforma = header?.orderState === PROFORMA_STATE_ID;
  const isPullOrder = summary?.orderOriginType === 'Pull';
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

export function canChangeCustomer(orderType: number | null | undefined, orderState: StateId): boolean {
  return (
    orderType === FACE_TO_FACE_ORDER_TYPE &&
    ORDER_PARTY_CHANGE_STATES.includes(textOf(orderState).toLowerCase())
  );
}

/** By order number, customer or purchase number, in whichever digits either side is written. */
export function matchesSearch(row: OrderSummaryRow, query: string): boolean {
  const folded = (text: unknown) => toLatinDigits(textOf(text)).toLowerCase();
  const wanted = folded(query.trim());
  return [row.poNo, row.ownerBusinessName, row.purchaseNo].some(text => folded(text).includes(wanted));
}

/** The body of the one call that moves or cancels an order. */
export interface OrderStateChange {
  orderHeaderId: string;
  stateForward?: boolean;
  IsPreOrder?: boolean | null;
  /** Hours. */
  validTime?: number;
  /** The state that the app believes the order to be in. */
  currentState?: StateId;
  markAsRejected?: false;
  doCancel?: true;
}

export function issueProformaBody(
  orderHeaderId: string,
  validTime: number,
  summary: Summary,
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

export function returnToDraftBody(orderHeaderId: string, currentState: StateId): OrderStateChange {
  return { orderHeaderId, stateForward: false, IsPreOrder: null, currentState, markAsRejected: false };
}

/** Confirms a service order, or finishes a paid invoice. */
export function finalizeBody(orderHeaderId: string, currentState: StateId): OrderStateChange {
  return { orderHeaderId, stateForward: true, IsPreOrder: null, currentState, markAsRejected: false };
}

export function deleteInvoiceBody(orderHeaderId: string, currentState: StateId): OrderStateChange {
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

export function oldCustomerText({ oldValue, oldValueDisplay }: CustomerChangeEntry): string {
  return oldValue == null ? 'ثبت اولیه' : (oldValueDisplay ?? MISSING);
}
