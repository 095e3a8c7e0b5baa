/*
 * Sends the requests about items, their stock and their prices, and turns the answers into the
 * lists and pages that the callers expect. A single item is read through the same price view
 * request as the list, so both give the same kind of row. The reads can be aborted by their
 * signal, while the save takes none. Failures aren't caught here and reach the caller.
 */
import { api } from '@/core/server/api';
import type { ItemKind } from '@/core/server/itemKinds';
import { arrayOf, LEAN_LIST_PARAMS, listOf } from '@/core/server/lists';
import { type DomainLookupItem, fetchLookup } from '@/core/server/lookups';
import { pageOf } from '@/core/server/pages';

import { type PriceViewPage, type PriceViewRequest, priceViewRequest } from './priceView';
import type { PriceLog, PriceLogEntry } from './pricing/priceLog';
import type { PricingPatch } from './pricing/rules';
import type { AllocationRow, ProductRow } from './rules';

const SHOW_PRICE_DOMAIN = 'OwnerMarketSourceBaseItems.DisplayPrice';

export async function fetchPriceViewPage(
  request: PriceViewRequest,
  signal: AbortSignal,
): Promise<PriceViewPage> {
  const { data } = await api.inv.post<Partial<PriceViewPage> | null>('omsbi/prc', request, {
    params: LEAN_LIST_PARAMS,
    signal,
  });
  // Set after the spread, so an empty answer or a missing total counts as 0.
  return { ...pageOf(data, request.pageNumber), totalRecords: data?.totalRecords ?? 0 };
}

export async function fetchPriceViewItem(
  kind: ItemKind,
  itemNumber: string,
  signal: AbortSignal,
): Promise<ProductRow | null> {
  // The fields after the spread win over those of the usual list request and narrow it to one row.
  const request = { ...priceViewRequest({ kind, search: null }, 1), pageSize: 1, omsbiId: itemNumber };
  const { list } = await fetchPriceViewPage(request, signal);
  return list[0] ?? null;
}

export async function fetchWarehouseStock(itemNumber: string, signal: AbortSignal): Promise<AllocationRow[]> {
  // Reads a single page, so a list holds at most the first 100 warehouses asked for.
  const { data } = await api.inv.post(
    'warehouseOmsbi/list',
    {
      ownerMarketSourceBaseItemId: itemNumber,
      showWarehousePriceFields: true,
      pageNumber: 1,
      pageSize: 100,
    },
    { signal },
  );
  return listOf(data);
}

/** The display-price policies, without duplicates. */
export async function fetchShowPriceOptions(signal: AbortSignal): Promise<DomainLookupItem[]> {
  const entries = await fetchLookup({ domain: SHOW_PRICE_DOMAIN }, signal);
  const policies = entries.filter(({ meaning }) => meaning !== '');
  // Keeps an entry only where its id occurs first: of the ids a, b, a, the third entry goes. The
  // filter above runs earlier, so an entry dropped there can't hide a later one with the same id.
  return policies.filter(({ id }, index) => policies.findIndex(policy => policy.id === id) === index);
}

export async function updatePricing(patch: PricingPatch): Promise<void> {
  await api.inv.put('ownerMarketSourceBaseItem', patch);
}

/** Only the latest changes: the app never loads older ones. */
export async function fetchPriceLog(itemNumber: string, signal: AbortSignal): Promise<PriceLog> {
  // The id is part of the path, so it is encoded to keep a character such as a slash from
  // splitting it.
  const { data } = await api.inv.get<{ list?: PriceLogEntry[]; totalRecords?: number } | null>(
    `omsbi/${encodeURIComponent(itemNumber)}/priceLog`,
    { params: { pageNumber: 1, pageSize: 20 }, signal },
  );
  return { list: arrayOf(data?.list), totalRecords: data?.totalRecords ?? 0 };
}
