/*
 * Reads the warehouses, members and candidates through cached queries. The keys share one root and
 * hold the shop id, so that each shop has its own entries.
 */
import { useQuery } from '@tanstack/react-query';

import { type ShopId, useShopId } from '@/core/session/useShopId';

import { fetchAccessWarehouses, fetchCandidates, fetchMembers } from './service';

const ROOT = 'warehouseAccessibility';

export const accessibilityKeys = {
  all: [ROOT],
  warehouses: (shopId: ShopId) => [ROOT, 'warehouses', shopId],
  members: (shopId: ShopId, warehouseId: string) => [ROOT, 'members', shopId, warehouseId],
  candidates: (shopId: ShopId) => [ROOT, 'candidates', shopId],
};

/**
 * These lists count as fresh for 60 seconds, so opening a screen again within that time uses the
 * cache. Without retries, a failure shows at once.
 */
const CHOICES = { staleTime: 60_000, retry: false };

export function useAccessWarehouses() {
  return useQuery({
    ...CHOICES,
    queryKey: accessibilityKeys.warehouses(useShopId()),
    queryFn: ({ signal }) => fetchAccessWarehouses(signal),
  });
}

export function useWarehouseMembers(warehouseId: string) {
  return useQuery({
    queryKey: accessibilityKeys.members(useShopId(), warehouseId),
    // Without a warehouse id nothing is requested and the list is empty.
    queryFn: ({ signal }) => (warehouseId ? fetchMembers(warehouseId, signal) : []),
    retry: false,
  });
}

export function useWarehouseCandidates() {
  return useQuery({
    ...CHOICES,
    queryKey: accessibilityKeys.candidates(useShopId()),
    queryFn: ({ signal }) => fetchCandidates(signal),
  });
}
