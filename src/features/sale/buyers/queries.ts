/*
 * Wraps the buyer requests in React Query hooks. Cache keys come from `saleKeys`, and the query's
 * abort signal is handed to the request so that it can be cancelled. The two buyer lists count as
 * stale at once, so mounting them again refetches, while the hooks that take an owner id wait
 * until it is filled.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { fetchSelectableSources } from '@/core/server/ownerSources';
import { PAGING } from '@/core/server/pages';

import { saleKeys } from '../keys';
import { fetchAllBuyers, fetchBuyerWarehouses, searchBuyers } from './service';

/**
 * A new type or text makes a new key, so its pages never mix with those of the previous search.
 */
export function useBuyerSearch(legalType: 1 | 2, searchText: string, enabled: boolean) {
  return useInfiniteQuery({
    queryKey: saleKeys.buyers(legalType, searchText),
    queryFn: ({ pageParam, signal }) => searchBuyers(legalType, searchText, pageParam, signal),
    enabled,
    staleTime: 0,
    ...PAGING,
  });
}

/** Sends no request if the id is empty. */
export function useBuyerWarehouses(ownerNetworkId: string) {
  return useQuery({
    queryKey: saleKeys.buyerWarehouses(ownerNetworkId),
    queryFn: ({ signal }) => fetchBuyerWarehouses(ownerNetworkId, signal),
    enabled: ownerNetworkId !== '',
  });
}

export function usePullSources(ownerNetworkId: string) {
  return useQuery({
    queryKey: saleKeys.pullSources(ownerNetworkId),
    queryFn: ({ signal }) => fetchSelectableSources(ownerNetworkId, signal),
    enabled: ownerNetworkId !== '',
  });
}

export function useAllBuyers() {
  return useQuery({
    queryKey: saleKeys.buyerLists,
    queryFn: ({ signal }) => fetchAllBuyers(signal),
    staleTime: 0,
  });
}
