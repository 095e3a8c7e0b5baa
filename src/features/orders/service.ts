/*
 * Reads order pages, single orders, their history and their items from the server. Each call hands
 * its abort signal to the request, so a caller can cancel it. Answers are brought into a fixed
 * shape here, so callers don't have to deal with a missing body, total or option label.
 */
import { api } from '@/core/server/api';
import { type ColumnDescription, flattenMeta } from '@/core/server/columns';
import { arrayOf, LEAN_LIST_PARAMS, listOf } from '@/core/server/lists';

import { type OrderListRequest, orderRowRequest } from './listRequest';
import type {
  FacetOption,
  OrderItems,
  OrderKind,
  OrderPage,
  OrderStateHistoryRow,
  OrderTrackingRow,
} from './rules';

/** Columns for the web panel's table, without data of the item. */
const CONTROL_COLUMNS = ['action', 'actions', 'checkbox', 'rowNumber'];

export async function fetchOrderPage(body: OrderListRequest, signal: AbortSignal): Promise<OrderPage> {
  const { data } = await api.sal.post<Partial<OrderPage> | null>('order/orderStateSellerList', body, {
    params: LEAN_LIST_PARAMS,
    signal,
  });
  return {
    list: listOf(data),
    totalRecords: data?.totalRecords ?? 0,
    summary: data?.summary ?? null,
    statusOptions: facetOf(data?.statusOptions),
    prevOptions: facetOf(data?.prevOptions),
  };
}

/** Leaves out options without a value, since the list can't be filtered by them. */
function facetOf(options: FacetOption[] | undefined): FacetOption[] {
  // An option without a value can come from rows whose column is empty. The label falls back to
  // the value only if it is null or undefined.
  return arrayOf(options)
    .filter(({ value }) => value)
    .map(option => ({ ...option, label: option.label ?? option.value }));
}

export async function fetchOrderRow(
  kind: OrderKind,
  id: string,
  signal: AbortSignal,
): Promise<OrderTrackingRow | null> {
  // Uses the list request, narrowed to one order, so the row has the same shape as in the list. No
  // match gives null.
  const { list } = await fetchOrderPage(orderRowRequest(kind, id), signal);
  return list[0] ?? null;
}

export async function fetchStateHistory(id: string, signal: AbortSignal): Promise<OrderStateHistoryRow[]> {
  // Encoding keeps an id with a slash or a question mark within its own path segment.
  const { data } = await api.sal.get(`order/stateHistory/${encodeURIComponent(id)}`, { signal });
  return listOf(data);
}

export async function fetchOrderItems(id: string, signal: AbortSignal): Promise<OrderItems> {
  const path = `order/orderConfirmdListDetail/${encodeURIComponent(id)}`;
  const { data } = await api.sal.get<{ meta?: ColumnDescription } | null>(path, { signal });
  return {
    list: listOf(data),
    meta: flattenMeta(data?.meta).filter(({ field }) => !CONTROL_COLUMNS.includes(field)),
  };
}
