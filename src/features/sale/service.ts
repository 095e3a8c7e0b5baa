/*
 * Calls the server for the sale's invoices: reading the pending ones, changing their state or
 * description, and creating reports. Reads pass the raw answer through listOf or recordOf before
 * returning it. Both pending queries use the same list endpoint, and deletion is a state change,
 * so neither has an endpoint of its own.
 */
import { api } from '@/core/server/api';
import type { ItemKind } from '@/core/server/itemKinds';
import { listOf } from '@/core/server/lists';
import { recordOf } from '@/core/server/records';

import { SALE_KINDS } from './kinds';
import type { ReportRequest } from './printing';
import type { OrderHeader, OrderSummaryRow } from './records';
import { deleteInvoiceBody, type OrderStateChange, PENDING_STATE_ID } from './rules';

const PENDING_LIST = `order/orderConfirmdList/${PENDING_STATE_ID}`;

export async function fetchPendingInvoices(kind: ItemKind, signal?: AbortSignal): Promise<OrderSummaryRow[]> {
  // Limited to face-to-face sales; the item kind is translated into the category that the endpoint
  // filters by.
  const params = { isFaceToFace: true, category: SALE_KINDS[kind].category };
  return listOf((await api.sal.get(PENDING_LIST, { params, signal })).data);
}

export async function fetchInvoiceHeader(orderHeaderId: string, signal?: AbortSignal): Promise<OrderHeader> {
  // Encoding keeps an id with a slash or question mark within one path segment.
  const path = `order/orderHeaderId/${encodeURIComponent(orderHeaderId)}`;
  return recordOf((await api.sal.get<OrderHeader>(path, { signal })).data);
}

export async function fetchInvoiceSummary(orderHeaderId: string, signal?: AbortSignal) {
  // Reads the pending list narrowed to one order, so the result is null if the list has no row for
  // it, for instance because the order is no longer pending.
  const { data } = await api.sal.get(PENDING_LIST, { params: { orderHeaderId, isFaceToFace: true }, signal });
  return listOf<OrderSummaryRow>(data).at(0) ?? null;
}

export async function changeState(body: OrderStateChange): Promise<void> {
  await api.sal.put('order/orderStateChange', body);
}

/**
 * Sends the state that the caller last saw along with the request, so the server can compare it
 * with the order's present state.
 */
export function deleteInvoice(orderHeaderId: string, currentState: OrderHeader['orderState']): Promise<void> {
  return changeState(deleteInvoiceBody(orderHeaderId, currentState));
}

export async function saveDescription(orderHeaderId: string, factorDescription: string): Promise<void> {
  await api.sal.put('order', { orderHeaderId, factorDescription });
}

/** Returns the document's address; null if there is none. */
export async function createReport(request: ReportRequest): Promise<string | null> {
  // The answer is plain text rather than JSON, hence the option.
  const { data } = await api.user.post('report', request, { expectsText: true });
  return typeof data === 'string' && data !== '' ? data : null;
}
