/*
 * Holds the React Query hooks through which components read baskets, their lines, sellers, lists,
 * sources, warehouses and search results. Each key contains the shop id, so cached data of one
 * shop isn't shown for another. Hooks that depend on an id or a text stay disabled until it is
 * usable. The quantity hooks build on the others: they load the drafts, keep those of one seller,
 * read all lines of each and add them up.
 */
import {
  queryOptions,
  useInfiniteQuery,
  useQueries,
  useQuery,
  type UseQueryResult,
} from '@tanstack/react-query';

import type { ItemKind } from '@/core/server/itemKinds';
import { searchItems } from '@/core/server/itemSearch';
import { fetchSelectableSources } from '@/core/server/ownerSources';
import { PAGING } from '@/core/server/pages';
import { fetchWarehouses } from '@/core/server/warehouses';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { basketKeys } from './keys';
import {
  type BasketLinesPage,
  type BasketView,
  EMPTY_LINE_QUERY,
  type ItemSearchRow,
  type LineQuery,
  type OrderLine,
  qtyByItem,
  qtyOfItem,
  QUICK_SEARCH_MIN,
} from './rules';
import {
  fetchAllBasketLines,
  fetchBasketLines,
  fetchBaskets,
  fetchDefaultLists,
  fetchStores,
} from './service';

/**
 * Used both for the request and for working out the next page, which have to agree.
 */
export const LINES_PAGE_SIZE = 20;

export function useBaskets(kind: ItemKind, view: BasketView, enabled = true) {
  return useQuery({
    queryKey: basketKeys.list(useShopId(), kind, view),
    // The signal lets React Query cancel a request whose result is no longer needed.
    queryFn: ({ signal }) => fetchBaskets(kind, view, signal),
    enabled,
  });
}

/**
 * The query is part of the key, so each set of filters keeps its own pages.
 */
export function useBasketLines(orderHeaderId: string, query: LineQuery = EMPTY_LINE_QUERY) {
  return useInfiniteQuery({
    queryKey: basketKeys.lines(useShopId(), orderHeaderId, query),
    queryFn: ({ pageParam, signal }) =>
      fetchBasketLines(orderHeaderId, pageParam, LINES_PAGE_SIZE, signal, query),
    initialPageParam: 1,
    // With 45 records, two pages cover 40, so page 3 follows; three pages cover 60, and null ends
    // the list. With exactly 40, it ends after page 2.
    getNextPageParam: ({ totalRecords }, pages) =>
      pages.length * LINES_PAGE_SIZE < totalRecords ? pages.length + 1 : null,
    enabled: orderHeaderId !== '',
  });
}

/**
 * Shared by the single read and the read across drafts, so both use the same cache entry for a
 * basket.
 */
const allLinesOptions = (shop: ShopId, orderHeaderId: string) =>
  queryOptions({
    queryKey: basketKeys.allLines(shop, orderHeaderId),
    queryFn: ({ signal }) => fetchAllBasketLines(orderHeaderId, signal),
    enabled: orderHeaderId !== '',
  });

export function useAllBasketLines(orderHeaderId: string) {
  return useQuery(allLinesOptions(useShopId(), orderHeaderId));
}

/** The lines of all drafts for one seller; null until every basket has loaded or failed. */
function useSellerDraftLines(kind: ItemKind, sellerId: string, isWanted: boolean): OrderLine[] | null {
  const shop = useShopId();
  const { data: drafts = [], isFetched } = useBaskets(kind, 'draft', isWanted);
  // A disabled query can still return cached drafts. Without this second check of isWanted, the
  // lines of those drafts would be fetched although nobody asked for them.
  const wanted = isWanted ? drafts.filter(({ storeId }) => storeId === sellerId) : [];
  // The number of drafts varies, and hooks can't be called in a loop, so useQueries runs them
  // together. joinLines is defined outside the hook to keep its reference stable, which spares
  // React Query from combining again on each render.
  const lines = useQueries({
    queries: wanted.map(({ orderHeaderId }) => allLinesOptions(shop, orderHeaderId)),
    combine: joinLines,
  });
  // While the drafts load, wanted is empty and joinLines returns an empty array, which would look
  // like empty baskets. This check turns that into null. A failed read of the drafts also counts
  // as fetched and gives an empty array.
  return isFetched ? lines : null;
}

/** A basket that couldn't be read counts as empty. */
function joinLines(reads: UseQueryResult<BasketLinesPage>[]): OrderLine[] | null {
  // isFetched is also true after a failure, so one failed basket doesn't hold back the rest: if
  // one read fails and another brings 3 lines, the result is those 3.
  return reads.every(({ isFetched }) => isFetched) ? reads.flatMap(({ data }) => data?.lines ?? []) : null;
}

/** The quantity of each market item in the drafts for one seller; null until it is known. */
export function useSellerBasketQtys(kind: ItemKind, sellerId: string): ReadonlyMap<string, number> | null {
  const lines = useSellerDraftLines(kind, sellerId, sellerId !== '');
  // Null passes through as "not known yet". An empty array is truthy, so it still goes on to
  // qtyByItem.
  return lines && qtyByItem(lines);
}

/** The quantity of one market item in the drafts for one seller; null until it is known. */
export function useQtyInSellerBaskets(
  kind: ItemKind,
  sellerId: string,
  marketItemId: string | null | undefined,
): number | null {
  // Without a market item there is nothing to count, so no drafts are requested for it.
  const lines = useSellerDraftLines(kind, sellerId, sellerId !== '' && Boolean(marketItemId));
  return lines && qtyOfItem(lines, marketItemId);
}

export function useStores(enabled: boolean) {
  return useQuery({
    queryKey: basketKeys.stores(useShopId()),
    queryFn: ({ signal }) => fetchStores(signal),
    enabled,
  });
}

export function useDefaultLists(ownerNetworkId: string | null) {
  // Null becomes an empty string to give the key a plain string; the enabled check then keeps it
  // from being requested.
  const sellerId = ownerNetworkId ?? '';
  return useQuery({
    queryKey: basketKeys.lists(useShopId(), sellerId),
    queryFn: ({ signal }) => fetchDefaultLists(sellerId, signal),
    enabled: sellerId !== '',
  });
}

export function useOwnerSources(ownerNetworkId: string | null) {
  const sellerId = ownerNetworkId ?? '';
  return useQuery({
    queryKey: basketKeys.sources(useShopId(), sellerId),
    queryFn: ({ signal }) => fetchSelectableSources(sellerId, signal),
    enabled: sellerId !== '',
  });
}

export function useWarehouses(enabled: boolean) {
  return useQuery({
    queryKey: basketKeys.warehouses(useShopId()),
    queryFn: ({ signal }) => fetchWarehouses(signal, { checkUser: false }),
    enabled,
  });
}

export function useQuickSearch(ownerNetworkId: string, kind: ItemKind, text: string) {
  // Trimmed before it enters the key, so a trailing space neither starts a new search nor counts
  // towards the minimum length.
  const searchString = text.trim();
  return useInfiniteQuery({
    queryKey: basketKeys.quick(useShopId(), ownerNetworkId, kind, searchString),
    queryFn: ({ pageParam, signal }) =>
      searchItems<ItemSearchRow>(
        { kind, searchString, ownerNetworkId: ownerNetworkId || null, pageNumber: pageParam },
        signal,
      ),
    ...PAGING,
    enabled: searchString.length >= QUICK_SEARCH_MIN,
  });
}
