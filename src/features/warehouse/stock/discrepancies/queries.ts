/*
 * Reads the pending list and the detail of one discrepancy through the query cache. The shop id is
 * part of both keys, so shops do not share cached data, and the change hooks use the same key
 * functions to name what is stale.
 */
import { useQuery } from '@tanstack/react-query';

import { type ShopId, useShopId } from '@/core/session/useShopId';

import { fetchDiscrepancyDetail, fetchPendingDiscrepancies } from './service';

export const discrepancyKeys = {
  pending: (shopId: ShopId) => ['warehouseDiscrepancy', 'pending', shopId],
  detail: (shopId: ShopId, masterId: string) => ['warehouseDiscrepancy', 'detail', shopId, masterId],
};

export function usePendingDiscrepancies() {
  return useQuery({
    queryKey: discrepancyKeys.pending(useShopId()),
    queryFn: ({ signal }) => fetchPendingDiscrepancies(signal),
    retry: false,
  });
}

export function useDiscrepancyDetail(masterId: string) {
  return useQuery({
    queryKey: discrepancyKeys.detail(useShopId(), masterId),
    // Without an id there is no request. The result is null because a query function may not
    // return undefined.
    queryFn: ({ signal }) => (masterId ? fetchDiscrepancyDetail(masterId, signal) : null),
    staleTime: 0,
    retry: false,
  });
}
