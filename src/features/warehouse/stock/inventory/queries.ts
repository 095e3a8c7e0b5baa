/*
 * Wraps the requests of the report in React Query hooks. The shop is part of the cache keys, so
 * one shop's data is not shown for another.
 */
import { skipToken, useQuery } from '@tanstack/react-query';

import { fetchFiscalYears } from '@/core/server/fiscalYears';
import { lasting } from '@/core/server/queryClient';
import { fetchWarehouses } from '@/core/server/warehouses';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import type { InventoryQuery } from './rules';
import { fetchInventoryReport } from './service';

const inventoryKeys = {
  fiscalYears: (shopId: ShopId) => ['warehouseInventory', 'fiscalYears', shopId],
  warehouses: (shopId: ShopId) => ['warehouseInventory', 'warehouses', shopId],
  // Including the query caches the report of each set of filters separately.
  report: (shopId: ShopId, query: InventoryQuery | null) => ['warehouseInventory', 'report', shopId, query],
};

const CHOICES = { ...lasting(300_000), retry: false };

export function useFiscalYears() {
  return useQuery({
    ...CHOICES,
    queryKey: inventoryKeys.fiscalYears(useShopId()),
    // The arrow function keeps React Query from passing its context to the fetcher as an argument.
    queryFn: () => fetchFiscalYears(),
  });
}

export function useWarehouses() {
  return useQuery({
    ...CHOICES,
    queryKey: inventoryKeys.warehouses(useShopId()),
    queryFn: () => fetchWarehouses(),
  });
}

/**
 * A null query becomes `skipToken`, so nothing is fetched until the required filters are there.
 * The signal lets an outdated request be cancelled.
 */
export function useInventoryReport(query: InventoryQuery | null) {
  return useQuery({
    queryKey: inventoryKeys.report(useShopId(), query),
    queryFn: query ? ({ signal }) => fetchInventoryReport(query, signal) : skipToken,
    retry: false,
  });
}
