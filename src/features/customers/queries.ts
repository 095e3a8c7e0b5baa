/*
 * Provides the cached reads for customers, suppliers and warehouses, and an uncached lookup of
 * identities. The cache keys contain the shop id, so the lists of two shops stay apart.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { nextStartRowOf } from '@/core/server/rowPages';
import { fetchWarehouses } from '@/core/server/warehouses';
import { type ShopId, useShopId } from '@/core/session/useShopId';
import { choiceOf } from '@/patterns';

import { BUYER_PAGE, type BuyerTab } from './buyers/rules';
import { fetchBuyers, fetchVendors, lookupIdentity } from './service';
import type { IdentityMatch, IdentityQuery } from './vendors/identity';

export const partnerKeys = {
  // Every key below starts with this one, so marking it stale reaches all lists of the shop,
  // including both customer tabs.
  all: (shopId: ShopId) => ['partners', shopId] as const,
  buyers: (shopId: ShopId, tab: BuyerTab) => [...partnerKeys.all(shopId), 'buyers', tab] as const,
  vendors: (shopId: ShopId) => [...partnerKeys.all(shopId), 'vendors'] as const,
  warehouses: (shopId: ShopId) => [...partnerKeys.all(shopId), 'warehouses'] as const,
};

export function useBuyers(tab: BuyerTab) {
  return useInfiniteQuery({
    queryKey: partnerKeys.buyers(useShopId(), tab),
    // The page parameter is a start row, not a page number: the first request asks for rows 0 to
    // 30.
    queryFn: ({ pageParam, signal }) => fetchBuyers(tab, pageParam, pageParam + BUYER_PAGE, signal),
    initialPageParam: 0,
    getNextPageParam: nextStartRowOf,
  });
}

export function useVendors() {
  return useQuery({
    queryKey: partnerKeys.vendors(useShopId()),
    queryFn: ({ signal }) => fetchVendors(signal),
  });
}

export function useWarehouses() {
  return useQuery({
    queryKey: partnerKeys.warehouses(useShopId()),
    // The conversion runs inside the query, so the cache holds choices and not warehouse records.
    queryFn: async ({ signal }) =>
      (await fetchWarehouses(signal)).map(each => choiceOf(each.warehouseId, each.warehouseName)),
  });
}

/**
 * The returned function looks up the owner of a national code. If that fails, it returns null: the user types the name.
 */
export function useIdentityLookup(): (query: IdentityQuery) => Promise<IdentityMatch | null> {
  return query => lookupIdentity(query).catch(() => null);
}
