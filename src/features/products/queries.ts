/*
 * Wraps the requests about products in React Query hooks that share one family of keys. Each key
 * starts with 'products', so `productsKeys.all` matches the whole family when used as a prefix.
 * Data that belongs to a shop has the shop's id in its key, though the fetch functions don't take
 * it: after a switch of shop, the hooks read another cache entry instead of showing the earlier
 * shop's data.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { type ItemKind, orderCategoryFor } from '@/core/server/itemKinds';
import { fetchItemSales } from '@/core/server/itemSales';
import { lasting } from '@/core/server/queryClient';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { nextPageOf, type PriceViewQuery, priceViewRequest } from './priceView';
import {
  fetchPriceLog,
  fetchPriceViewItem,
  fetchPriceViewPage,
  fetchShowPriceOptions,
  fetchWarehouseStock,
} from './service';

export const productsKeys = {
  all: ['products'] as const,
  // Whatever shapes the list is part of its key, so a new search, sort or filter starts again at
  // page 1 instead of adding pages to the old list.
  list: (shop: ShopId, { kind, search, sort, filters }: PriceViewQuery) =>
    ['products', 'list', shop, kind, search, sort, filters] as const,
  item: (shop: ShopId, kind: ItemKind, itemNumber: string) =>
    ['products', 'item', shop, kind, itemNumber] as const,
  warehouses: (shop: ShopId, itemNumber: string) => ['products', 'warehouses', shop, itemNumber] as const,
  showPriceOptions: ['products', 'showPriceOptions'] as const,
  priceLog: (shop: ShopId, itemNumber: string) => ['products', 'priceLog', shop, itemNumber] as const,
  sales: (shop: ShopId, kind: ItemKind, itemNumber: string) =>
    ['products', 'sales', shop, kind, itemNumber] as const,
};

/** If a read fails, its error shows at once, even offline. */
const READ = { staleTime: 30_000, retry: false, networkMode: 'always' } as const;

export function useProductList(query: PriceViewQuery) {
  return useInfiniteQuery({
    ...READ,
    queryKey: productsKeys.list(useShopId(), query),
    queryFn: ({ pageParam, signal }) => fetchPriceViewPage(priceViewRequest(query, pageParam), signal),
    initialPageParam: 1,
    // Gets the number of pages loaded so far, such as 2 after two pages. Paging ends when
    // `nextPageOf` gives undefined or null.
    getNextPageParam: (lastPage, pages) => nextPageOf(lastPage, pages.length),
  });
}

export function useProductItem(kind: ItemKind, itemNumber: string) {
  // An item that isn't found is a successful read with null as its data, not an error.
  return useQuery({
    ...READ,
    queryKey: productsKeys.item(useShopId(), kind, itemNumber),
    queryFn: ({ signal }) => fetchPriceViewItem(kind, itemNumber, signal),
  });
}

export function useWarehouseStock(itemNumber: string) {
  return useQuery({
    ...READ,
    queryKey: productsKeys.warehouses(useShopId(), itemNumber),
    queryFn: ({ signal }) => fetchWarehouseStock(itemNumber, signal),
  });
}

/** The sales to all customers. */
export function useItemSales(itemNumber: string, kind: ItemKind) {
  // For this report, no category means goods.
  const category = kind === 'service' ? orderCategoryFor(kind) : null;
  // The later `staleTime` replaces the 30 seconds of `READ`.
  return useQuery({
    ...READ,
    staleTime: 60_000,
    queryKey: productsKeys.sales(useShopId(), kind, itemNumber),
    queryFn: ({ signal }) => fetchItemSales({ partId: itemNumber, ownerNetworkId: null, category }, signal),
  });
}

/** The display-price policies, which are the same for every business. */
export function useShowPriceOptions() {
  // `lasting` is spread after `READ`, so its options win where both set the same one.
  return useQuery({
    ...READ,
    ...lasting(Infinity),
    queryKey: productsKeys.showPriceOptions,
    queryFn: ({ signal }) => fetchShowPriceOptions(signal),
  });
}

export function usePriceLog(itemNumber: string) {
  return useQuery({
    ...READ,
    queryKey: productsKeys.priceLog(useShopId(), itemNumber),
    queryFn: ({ signal }) => fetchPriceLog(itemNumber, signal),
  });
}
