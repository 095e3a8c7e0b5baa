/*
 * Wraps the order requests in query hooks and defines their cache keys. The list loads page by
 * page, while the row, history and items each belong to one order and share `OF_ONE_ORDER`.
 * `useOpenOrder` uses the same keys to pass a row from the list to the detail.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { type ShopId, useShopId } from '@/core/session/useShopId';

import { nextPageOf, type OrderListQuery, orderListRequest } from './listRequest';
import type { OrderKind } from './rules';
import { fetchOrderItems, fetchOrderPage, fetchOrderRow, fetchStateHistory } from './service';

/**
 * The shop is part of each key, so that shops don't share cached data. Queries are compared by
 * content, so a query object that is rebuilt on each render still finds its entry.
 */
export const ordersKeys = {
  list: (shop: ShopId, query: OrderListQuery) => ['orders', 'list', shop, query] as const,
  row: (shop: ShopId, id: string) => ['orders', 'row', shop, id] as const,
  history: (shop: ShopId, id: string) => ['orders', 'history', shop, id] as const,
  items: (shop: ShopId, id: string) => ['orders', 'items', shop, id] as const,
};

/**
 * Data stays fresh for a minute, so reopening an order within that time needs no new request.
 */
const OF_ONE_ORDER = { staleTime: 60_000, retry: false } as const;

export function useOrderList(query: OrderListQuery) {
  return useInfiniteQuery({
    queryKey: ordersKeys.list(useShopId(), query),
    queryFn: ({ pageParam, signal }) => fetchOrderPage(orderListRequest(query, pageParam), signal),
    initialPageParam: 1,
    // Pages are numbered from 1, so the number of loaded pages is also the number of the last one.
    getNextPageParam: (lastPage, pages) => nextPageOf(lastPage, pages.length),
    retry: false,
  });
}

/** The data is null if the server has no such request. */
export function useOrderRow(kind: OrderKind, id: string) {
  return useQuery({
    ...OF_ONE_ORDER,
    queryKey: ordersKeys.row(useShopId(), id),
    queryFn: ({ signal }) => fetchOrderRow(kind, id, signal),
  });
}

export function useStateHistory(id: string) {
  return useQuery({
    ...OF_ONE_ORDER,
    queryKey: ordersKeys.history(useShopId(), id),
    queryFn: ({ signal }) => fetchStateHistory(id, signal),
  });
}

/**
 * Nothing is fetched by itself while `enabled` is false, so the caller decides when the items are
 * needed.
 */
export function useOrderItems(id: string, enabled: boolean) {
  return useQuery({
    ...OF_ONE_ORDER,
    queryKey: ordersKeys.items(useShopId(), id),
    queryFn: ({ signal }) => fetchOrderItems(id, signal),
    enabled,
  });
}
