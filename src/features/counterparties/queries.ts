/*
 * Connects the screens to the service through TanStack Query: one paged query for the list and
 * three for a single card. Each hook puts the shop and its arguments into the query key, so
 * changing one of them selects another cache entry. The signal passed on lets a request be aborted
 * when its query is cancelled. Retries are off, so a failure shows after the first attempt.
 */
import { keepPreviousData, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { nextStartRowOf } from '@/core/server/rowPages';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import type { CardRange } from './card/period';
import { buildCustomerCardRequest, type CustomerCardQuery } from './list/filters';
import {
  fetchCustomerCardDetails,
  fetchCustomerCardPage,
  fetchCustomerCardPrint,
  fetchCustomerCardSummary,
} from './service';

/**
 * A prefix match on this key reaches the summary, details and print queries but leaves the list
 * alone.
 */
const DETAIL = ['reports', 'customerCard', 'detail'] as const;

const customerCardKeys = {
  // Keys are compared by content, so a new but equal query object finds the same entry. The order
  // of ids within its lists does count.
  list: (shop: ShopId, query: CustomerCardQuery) => ['reports', 'customerCard', 'list', shop, query] as const,
};
const customerCardDetailKeys = {
  summary: (shop: ShopId, detailId: string) => [...DETAIL, 'summary', shop, detailId] as const,
  details: (shop: ShopId, detailId: string, { fromDate, toDate }: CardRange, role: number) =>
    [...DETAIL, 'details', shop, detailId, fromDate, toDate, role] as const,
  print: (shop: ShopId, detailId: string, { fromDate, toDate }: CardRange) =>
    [...DETAIL, 'print', shop, detailId, fromDate, toDate] as const,
};

export function useCustomerCardList(query: CustomerCardQuery) {
  return useInfiniteQuery({
    queryKey: customerCardKeys.list(useShopId(), query),
    // The page parameter is the start row, beginning at 0. nextStartRowOf derives the next one
    // from the pages loaded so far.
    queryFn: ({ pageParam, signal }) =>
      fetchCustomerCardPage(buildCustomerCardRequest(query, pageParam), signal),
    initialPageParam: 0,
    getNextPageParam: nextStartRowOf,
    retry: false,
  });
}

export function useCustomerCardSummary(detailId: string) {
  return useQuery({
    queryKey: customerCardDetailKeys.summary(useShopId(), detailId),
    queryFn: ({ signal }) => fetchCustomerCardSummary(detailId, signal),
    retry: false,
  });
}

export function useCustomerCardDetails(detailId: string, range: CardRange, role: number) {
  // While a new period or role loads, the data of the previous key stays visible as placeholder
  // data instead of an empty screen. This applies to a change of detailId, too, for as long as the
  // component stays mounted.
  return useQuery({
    queryKey: customerCardDetailKeys.details(useShopId(), detailId, range, role),
    queryFn: ({ signal }) => fetchCustomerCardDetails(detailId, range, role, signal),
    retry: false,
    placeholderData: keepPreviousData,
  });
}

/**
 * No request is sent while isNeeded is false, though data already in the cache is still returned.
 */
export function useCustomerCardPrint(detailId: string, range: CardRange, isNeeded: boolean) {
  return useQuery({
    queryKey: customerCardDetailKeys.print(useShopId(), detailId, range),
    queryFn: ({ signal }) => fetchCustomerCardPrint(detailId, range, signal),
    retry: false,
    enabled: isNeeded,
  });
}
