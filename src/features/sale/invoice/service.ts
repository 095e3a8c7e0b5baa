/*
 * Sends the invoice editor's requests and gives the answers a predictable shape. The reads pass
 * the caller's abort signal on, so cancelling a query also cancels its request, and they put the
 * body through `arrayOf` or `listOf` before returning it. The writes take no signal. Apart from
 * `assignLine` and `updateBySeller`, they drop the answer, so a caller learns only that the
 * request succeeded or threw.
 */
import { api } from '@/core/server/api';
import { arrayOf, listOf } from '@/core/server/lists';
import type { OwnerSource } from '@/core/server/ownerSources';

import type { CustomerChangeEntry, InvoiceTotalsAnswer, LineWarehouseRow } from '../records';
import type { BuyerChange } from '../rules';

export async function fetchLineWarehouses(orderDetailId: string, signal: AbortSignal) {
  // The id becomes one path segment, so it is escaped: `a/b` is sent as `a%2Fb` and can't change
  // the route.
  const path = `order/orderWarehouseInv/${encodeURIComponent(orderDetailId)}`;
  return arrayOf<LineWarehouseRow>((await api.sal.get(path, { signal })).data);
}

export interface Assignment {
  orderDetailId: string;
  warehouseId: string;
  /** The line's whole quantity from this warehouse, not the difference. */
  qty: number;
}

/** Returns the accepted quantity; null if the server doesn't send it. */
export async function assignLine(assignment: Assignment): Promise<number | null> {
  const { data } = await api.sal.post('assignment', assignment);
  // A quantity of 0 is a real answer and stays 0. Text such as `"5"` gives null, as an empty body
  // does.
  return typeof data === 'number' ? data : null;
}

export interface BulkAllocation {
  orderHeaderId: string;
  assignmentRows: { warehouseId?: string; fromRowNumber: number; toRowNumber: number }[];
}

export async function bulkAllocate(body: BulkAllocation): Promise<void> {
  await api.sal.post('assignment/multilist', body);
}

/** Sets the discount on the whole invoice, and returns the new totals. Null doesn't change the discount. */
export async function updateBySeller(
  orderHeaderId: string,
  leakage: number | null,
): Promise<InvoiceTotalsAnswer> {
  // `useTotals` passes a null `leakage` just to get the totals computed, while removing the
  // discount passes 0. The two must not be merged.
  const body = { orderHeaderId, leakage, vat: null };
  // With an empty body the result is `{}`, so `shownTotals` can fall back to the summary field by
  // field, and the query function never returns undefined, which React Query rejects.
  return (await api.sal.put<InvoiceTotalsAnswer | null>('order/orderUpdateBySeller', body)).data ?? {};
}

export async function changeBuyer(body: BuyerChange): Promise<void> {
  await api.sal.put('order/changeBuyer', body);
}

export async function fetchCustomerHistory(orderHeaderId: string, signal: AbortSignal) {
  // A read sent as POST, because the filter travels in the body. It asks for the changes of a
  // single field of this one order.
  const body = { tableName: 'OrderHeaders', referenceId: orderHeaderId, fieldName: 'OwnerNetworkId' };
  return listOf<CustomerChangeEntry>((await api.cor.post('auditLog/history', body, { signal })).data);
}

export async function fetchPurchaseSources(signal: AbortSignal): Promise<OwnerSource[]> {
  return listOf((await api.buz.get('ownerSource', { signal })).data);
}

export interface PurchaseOrder {
  orderHeaderId: string;
  ownerSourceId: string | null;
  warehouseId?: string | null;
  refNo: string;
  issueDate?: string;
  factorDescription: string;
  category: string;
}

export async function registerPurchase(body: PurchaseOrder): Promise<void> {
  await api.sal.post('order/purchaseOrder', body);
}
