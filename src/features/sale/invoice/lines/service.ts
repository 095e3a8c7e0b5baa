/*
 * Reads, adds, changes and deletes invoice lines over HTTP, and reads the base prices of items.
 * Adding takes the most work: the server's answer, or else a fresh read of the lines, is compared
 * with the lines from before to find the one that took the quantity.
 */
import { api } from '@/core/server/api';
import { listOf } from '@/core/server/lists';
import type { Sparse } from '@/core/server/records';

import type { InvoiceLines, ItemSearchRow, OrderLine } from '../../records';
import { extendedLine } from './rules';

/** Large enough for all lines of an invoice. */
const LINES_PAGE_SIZE = 1000;

export async function fetchInvoiceLines(orderHeaderId: string, signal?: AbortSignal): Promise<InvoiceLines> {
  const { data } = await api.sal.get<Sparse<{ totalRecords: number }> | null>(
    `order/orderHeaderListSummery/${encodeURIComponent(orderHeaderId)}`,
    { params: { pageSize: LINES_PAGE_SIZE, pageNumber: 1 }, signal },
  );
  // `total` is the server's own count, not the number of rows; it is 0 where the answer is null or
  // lacks it.
  return { rows: listOf(data), total: data?.totalRecords ?? 0 };
}

export interface NewLine {
  item: ItemSearchRow;
  orderQty: number;
}

/** Returns the id of the new or enlarged line; null if the invoice doesn't show it. */
export async function addLine(
  orderHeaderId: string,
  { item, orderQty }: NewLine,
  linesBefore: readonly OrderLine[] = [],
): Promise<string | null> {
  // A null id becomes undefined, which JSON leaves out of the body.
  const { data } = await api.sal.post(`order/${encodeURIComponent(orderHeaderId)}`, {
    ownerMarketSourceBaseItemId: item.ownerMarketSourceBaseItemId ?? undefined,
    marketSourceBaseItemId: item.marketSourceBaseItemId,
    orderQty,
  });
  const idIn = (lines: OrderLine[]) => extendedLine(lines, linesBefore, item)?.orderDetailId;
  // The lines are read again only if the answer to the post shows no line of this item. With an
  // empty `linesBefore`, the item's first line with a quantity above 0 is taken.
  return idIn(listOf(data)) ?? idIn((await fetchInvoiceLines(orderHeaderId)).rows) ?? null;
}

/** A request can change only one of these fields. */
export type LineField = 'orderQty' | 'price' | 'discount';

export async function updateLine(orderDetailId: string, field: LineField, value: number): Promise<void> {
  // The computed key puts just one field beside the id, as in `{ orderDetailId, price: 500 }`.
  await api.sal.put('order/orderDetail', { orderDetailId, [field]: value });
}

export async function deleteLine(orderHeaderId: string, orderDetailId: string): Promise<void> {
  await api.sal.delete('order/orderDetail', { data: { orderDetailId, orderHeaderId } });
}

/** The base prices of the seller's items, by `itemNumber`. */
export async function fetchCatalogPrices(signal: AbortSignal): Promise<Partial<Record<string, number>>> {
  const { data } = await api.inv.get('omsbi', { signal });
  const items = listOf<{ itemNumber: string; salePrice?: unknown }>(data);
  // A missing or unreadable price becomes 0, since `Number(undefined)` is NaN. If a number occurs
  // twice, the later item wins.
  return Object.fromEntries(items.map(({ itemNumber, salePrice }) => [itemNumber, Number(salePrice) || 0]));
}
