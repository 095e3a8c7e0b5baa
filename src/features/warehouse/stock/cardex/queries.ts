/*
 * Wraps the four reads of the cardex in cached queries. Each key contains the shop, so after a
 * change of shop the data of the other one isn't shown, and each fetch gets the signal with which
 * the library can cancel it.
 */
import { useQuery } from '@tanstack/react-query';

import { fetchFiscalYears } from '@/core/server/fiscalYears';
import { lasting } from '@/core/server/queryClient';
import { fetchWarehouses } from '@/core/server/warehouses';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import type { CardexQuery } from './rules';
import { fetchCardexProducts, fetchCardexRows } from './service';

const cardexKeys = {
  fiscalYears: (shopId: ShopId) => ['warehouseCardex', 'fiscalYears', shopId],
  warehouses: (shopId: ShopId) => ['warehouseCardex', 'warehouses', shopId],
  // `aggregate` is in the key because the two modes load different lists with different ids.
  products: (shopId: ShopId, aggregate: boolean) => ['warehouseCardex', 'products', shopId, aggregate],
  // The library compares keys by content, so a new but equal query object on each render finds the
  // same entry.
  rows: (shopId: ShopId, query: CardexQuery) => ['warehouseCardex', 'rows', shopId, query],
};

/**
 * With no retries, a failed read reaches the screen after its first attempt, and the user can ask
 * again there.
 */
const CHOICES = { ...lasting(600_000), retry: false };

export function useFiscalYears() {
  return useQuery({
    ...CHOICES,
    queryKey: cardexKeys.fiscalYears(useShopId()),
    queryFn: ({ signal }) => fetchFiscalYears(signal),
  });
}

export function useWarehouses() {
  return useQuery({
    ...CHOICES,
    queryKey: cardexKeys.warehouses(useShopId()),
    queryFn: ({ signal }) => fetchWarehouses(signal),
  });
}

export function useCardexProducts(aggregate: boolean, enabled: boolean) {
  return useQuery({
    ...CHOICES,
    // The list has all items of the business, so it stays cached as long as it is fresh, even while it isn't shown.
    gcTime: CHOICES.staleTime,
    queryKey: cardexKeys.products(useShopId(), aggregate),
    queryFn: ({ signal }) => fetchCardexProducts(aggregate, signal),
    enabled,
  });
}

export function useCardexRows(query: CardexQuery) {
  return useQuery({
    queryKey: cardexKeys.rows(useShopId(), query),
    queryFn: ({ signal }) => fetchCardexRows(query, signal),
    retry: false,
  });
}
