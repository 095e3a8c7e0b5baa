/*
 * Reads warehouses, item pages and single items through TanStack Query. The keys are built in one
 * place and contain the shop, so data of one shop is never shown for another.
 */
import { keepPreviousData, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { fetchWarehouses } from '@/core/server/warehouses';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { type AllocationFilters, nextPageOf, type WarehouseItem } from './rules';
import { fetchAllocatePage, fetchAllocateRow } from './service';

/**
 * Starts every key here. Keys match by prefix, so marking allocateKeys.all as stale reaches the
 * warehouses, lists and rows together.
 */
const ROOT = 'warehouseAllocate';

export const idsOf = (item: WarehouseItem) => [item.warehouseId, item.ownerMarketSourceBaseItemId];

export const allocateKeys = {
  all: [ROOT],
  warehouses: (shopId: ShopId) => [ROOT, 'warehouses', shopId],
  list: (shopId: ShopId, filters: AllocationFilters) => [ROOT, 'list', shopId, filters],
  row: (shopId: ShopId, item: WarehouseItem) => [ROOT, 'row', shopId, ...idsOf(item)],
};

/**
 * The answer counts as fresh for a minute, so coming back to the screen within that time needs no
 * new request.
 */
export function useAllocateWarehouses() {
  return useQuery({
    queryKey: allocateKeys.warehouses(useShopId()),
    queryFn: ({ signal }) => fetchWarehouses(signal),
    staleTime: 60_000,
    retry: false,
  });
}

export function useAllocateList(filters: AllocationFilters) {
  return useInfiniteQuery({
    queryKey: allocateKeys.list(useShopId(), filters),
    // The page number starts at 1, and nextPageOf gives the next one or undefined at the end.
    queryFn: ({ pageParam, signal }) => fetchAllocatePage(filters, pageParam, signal),
    initialPageParam: 1,
    getNextPageParam: nextPageOf,
    placeholderData: keepPreviousData,
    retry: false,
  });
}

/** Not cached after its screen has closed: the next form must not start with old values. */
export function useAllocateRow(item: WarehouseItem) {
  return useQuery({
    queryKey: allocateKeys.row(useShopId(), item),
    // If either id is empty, nothing is requested and the result is null, which the item screen
    // shows as not found.
    queryFn: ({ signal }) => (idsOf(item).every(Boolean) ? fetchAllocateRow(item, signal) : null),
    staleTime: 0,
    gcTime: 0,
    retry: false,
  });
}
