/*
 * Turns the reads of the requisition service into React Query hooks. The keys come from
 * requisitionKeys and contain the shop, so the data of two shops stay apart. The query's signal
 * goes to the fetch function, so that a read nobody needs any more can be cancelled. No read is
 * retried by itself: a failure reaches the screen after the first attempt.
 */
import {
  keepPreviousData,
  notifyManager,
  useInfiniteQuery,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

import { nextPageNumberOf } from '@/core/server/rowPages';
import { useShopId } from '@/core/session/useShopId';

import { requisitionKeys } from './keys';
import { findRequisition, type RequisitionRow } from './rules';
import {
  fetchBills,
  fetchBolSummary,
  fetchCollectionList,
  fetchOrderForPrint,
  fetchPermanentList,
  fetchReceiptItems,
  fetchRequisitionItems,
  fetchShippingHistory,
  fetchShippingList,
} from './service';

const RECEIPT_ITEMS_PAGE_SIZE = 20;

export function useCollectionList() {
  return useQuery({
    queryKey: requisitionKeys.collection(useShopId()),
    queryFn: ({ signal }) => fetchCollectionList(signal),
    retry: false,
  });
}

export type ShippingTab = 'register' | 'history';

export function useShippingList(tab: ShippingTab) {
  const shopId = useShopId();
  const isHistory = tab === 'history';
  // The key and the fetch function must switch together, or the history would be cached as the
  // list to register.
  return useQuery({
    queryKey: isHistory ? requisitionKeys.history(shopId) : requisitionKeys.shipping(shopId),
    queryFn: ({ signal }) => (isHistory ? fetchShippingHistory(signal) : fetchShippingList(signal)),
    retry: false,
  });
}

/**
 * The warehouse is part of the key, so the items for one warehouse and those for none are separate
 * cache entries.
 */
export function useRequisitionItems(requisitionHeaderId: string, warehouseId: string | null = null) {
  return useQuery({
    queryKey: requisitionKeys.items(useShopId(), requisitionHeaderId, warehouseId),
    queryFn: ({ signal }) => fetchRequisitionItems(requisitionHeaderId, warehouseId, signal),
    retry: false,
  });
}

export function useBolSummary() {
  return useQuery({
    queryKey: requisitionKeys.bolSummary(useShopId()),
    queryFn: ({ signal }) => fetchBolSummary(signal),
    retry: false,
  });
}

/** Each search asks the server again, since the bill may have been sent meanwhile. */
export function useBill(billNumber: string | null, search: string) {
  // The check before a temporary receipt looks the bill up by the row's number, so a row without
  // one gets the searched number here. With a null number the query is disabled, and the empty
  // string in its key isn't fetched.
  return useQuery({
    queryKey: requisitionKeys.bill(useShopId(), billNumber ?? '', search),
    queryFn: ({ signal }) => fetchBills(billNumber ?? '', search, signal),
    // The rows needn't repeat the number.
    select: rows => rows.map(row => ({ ...row, billOfLanding: row.billOfLanding || billNumber })),
    enabled: !!billNumber,
    staleTime: 0,
    retry: false,
  });
}

/**
 * While a new search loads, the previous rows stay as placeholder data, so the list doesn't go
 * blank in between.
 */
export function usePermanentList(search: string) {
  return useQuery({
    queryKey: requisitionKeys.permanent(useShopId(), search),
    queryFn: ({ signal }) => fetchPermanentList(search, signal),
    placeholderData: keepPreviousData,
    retry: false,
  });
}

/** Takes the row from the full list, or from the list of a search that is newer, so that the row shows at once. */
export function usePermanentRow(requisitionHeaderId: string) {
  const read = usePermanentList('');
  const cache = useQueryClient().getQueryCache();
  const queryKey = requisitionKeys.allPermanent(useShopId());

  // The key is a prefix, so the lists of all searches are looked through. If the full list is from
  // time 200, a search from 150 is ignored, as it could bring back a row that has left since,
  // while one from 250 counts. Before the full list has loaded, its time is 0 and any cached list
  // will do. The snapshot must be the cached row itself: a new object on each call would make
  // React render again without end.
  const row = useSyncExternalStore(
    onChange => cache.subscribe(notifyManager.batchCalls(onChange)),
    () =>
      cache
        .findAll({ queryKey })
        .filter(({ state }) => state.dataUpdatedAt >= read.dataUpdatedAt)
        .map(({ state }) => findRequisition(state.data as RequisitionRow[] | undefined, requisitionHeaderId))
        .find(Boolean),
  );
  return { row, read };
}

type ReceiptItemsSettings =
  { paged: false } | { paged: true; warehouseId?: string | null; searchText: string };

export function useReceiptItems(requisitionHeaderId: string, settings: ReceiptItemsSettings) {
  // The unpaged read has the warehouse 'all' in its key but sends no settings. This keeps it apart
  // from a paged read with a null warehouse and an empty search.
  const { warehouseId = null, searchText } = settings.paged
    ? settings
    : { warehouseId: 'all', searchText: '' };
  return useInfiniteQuery({
    queryKey: requisitionKeys.receiptItems(useShopId(), requisitionHeaderId, warehouseId, searchText),
    queryFn: ({ pageParam: pageNumber, signal }) =>
      fetchReceiptItems(
        requisitionHeaderId,
        settings.paged ? { warehouseId, searchText, pageNumber, pageSize: RECEIPT_ITEMS_PAGE_SIZE } : {},
        signal,
      ),
    initialPageParam: 1,
    getNextPageParam: nextPageNumberOf,
    retry: false,
  });
}

/** Not cached after its sheet has closed: a text message must not go to an old number. */
export function useOrderForPrint(orderHeaderId: string) {
  return useQuery({
    queryKey: requisitionKeys.order(useShopId(), orderHeaderId),
    queryFn: ({ signal }) => fetchOrderForPrint(orderHeaderId, signal),
    staleTime: 0,
    gcTime: 0,
    retry: false,
  });
}
