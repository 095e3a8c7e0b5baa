/*
 * Wraps the reads of the invoice screens in React Query hooks, so that components asking for the
 * same key share one answer. Each hook passes on the query's `signal`, by which a request that is
 * no longer needed can be aborted. The hooks differ mainly in when they may run and how long an
 * answer is kept. `currentLines` isn't a hook, so an event handler can call it with the client.
 */
import { type QueryClient, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import type { ItemKind } from '@/core/server/itemKinds';
import { fetchItemSales, type ItemSalesQuestion } from '@/core/server/itemSales';
import { searchItems } from '@/core/server/itemSearch';
import { PAGING } from '@/core/server/pages';
import { lasting } from '@/core/server/queryClient';
import { fetchWarehouses } from '@/core/server/warehouses';

import { saleKeys } from '../keys';
import type { InvoiceLines, ItemSearchRow, OrderLine } from '../records';
import { fetchInvoiceSummary } from '../service';
import { fetchCatalogPrices, fetchInvoiceLines } from './lines/service';
import { fetchCustomerHistory, fetchLineWarehouses, fetchPurchaseSources } from './service';

/**
 * With an empty id the query stays idle and sends nothing.
 */
export function useInvoiceSummary(orderHeaderId: string) {
  return useQuery({
    queryKey: saleKeys.summary(orderHeaderId),
    queryFn: ({ signal }) => fetchInvoiceSummary(orderHeaderId, signal),
    enabled: orderHeaderId !== '',
  });
}

export function useInvoiceLines(orderHeaderId: string) {
  return useQuery({
    queryKey: saleKeys.lines(orderHeaderId),
    queryFn: ({ signal }) => fetchInvoiceLines(orderHeaderId, signal),
    enabled: orderHeaderId !== '',
  });
}

/** The cached lines, or new ones if something has changed since. */
export async function currentLines(queryClient: QueryClient, orderHeaderId: string): Promise<OrderLine[]> {
  // Looks into the cache without starting a request or subscribing to changes.
  const held = queryClient.getQueryState<InvoiceLines>(saleKeys.lines(orderHeaderId));
  // An invalidated entry still holds its old data, so the flag has to be checked before they are
  // used.
  const lines = held?.isInvalidated ? undefined : held?.data;
  // This read goes past the cache: its answer isn't stored, and the entry stays invalidated until
  // its own query fetches again.
  return (lines ?? (await fetchInvoiceLines(orderHeaderId))).rows;
}

/**
 * A text of nothing but blanks starts no search. The kind is part of the key, so one text has
 * separate results for goods and services.
 */
export function useItemSearch(text: string, kind: ItemKind) {
  return useInfiniteQuery({
    queryKey: saleKeys.itemSearch(text, kind),
    queryFn: ({ pageParam, signal }) =>
      searchItems<ItemSearchRow>(
        { kind, searchString: text, ownerNetworkId: null, pageNumber: pageParam },
        signal,
      ),
    enabled: text.trim() !== '',
    staleTime: 0,
    ...PAGING,
  });
}

/** Not cached, so that each opening of the sheet shows the current stock. */
export function useLineWarehouses(orderDetailId: string) {
  return useQuery({
    queryKey: saleKeys.lineWarehouses(orderDetailId),
    queryFn: ({ signal }) => fetchLineWarehouses(orderDetailId, signal),
    staleTime: 0,
    gcTime: 0,
  });
}

export function useCustomerHistory(orderHeaderId: string) {
  return useQuery({
    queryKey: saleKeys.customerHistory(orderHeaderId),
    queryFn: ({ signal }) => fetchCustomerHistory(orderHeaderId, signal),
  });
}

export function useItemSalesHistory(question: ItemSalesQuestion) {
  // The key needs a value for each part, so a question without a category shares its entry with
  // one for 'goods'. This is right only as long as both get the same answer.
  const { partId, ownerNetworkId, category } = question;
  return useQuery({
    queryKey: saleKeys.itemHistory(partId, ownerNetworkId ?? '', category ?? 'goods'),
    queryFn: ({ signal }) => fetchItemSales(question, signal),
    enabled: partId !== '',
  });
}

/**
 * `enabled` spares the request where no warehouse of the seller is needed, as for a service.
 */
export function useSellerWarehouses(enabled = true) {
  return useQuery({
    queryKey: saleKeys.warehouses,
    queryFn: ({ signal }) => fetchWarehouses(signal),
    enabled,
  });
}

const HOUR_MS = 3_600_000;

/** One answer contains the whole catalogue, so it is cached until sign-out, or until the user sets a price. */
export function useCatalogPrices(enabled: boolean) {
  // `gcTime: Infinity` keeps the prices after the last component using them is gone. It stands
  // after the spread so that it wins over a value from `lasting`.
  return useQuery({
    queryKey: saleKeys.catalog,
    queryFn: ({ signal }) => fetchCatalogPrices(signal),
    ...lasting(HOUR_MS),
    gcTime: Infinity,
    enabled,
  });
}

export function usePurchaseSources() {
  return useQuery({
    queryKey: saleKeys.purchaseSources,
    queryFn: ({ signal }) => fetchPurchaseSources(signal),
  });
}
