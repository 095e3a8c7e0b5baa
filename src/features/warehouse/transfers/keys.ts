import type { QueryKey } from '@tanstack/react-query';

import type { ShopId } from '@/core/session/useShopId';

import { requisitionKeys } from '../requisitions/keys';

const ROOT = 'warehouseTransfer';

export const transferKeys = {
  all: [ROOT] as const,
  list: (shopId: ShopId, isDraft: boolean) => [ROOT, 'list', shopId, isDraft] as const,
  items: (shopId: ShopId, id: string) => [ROOT, 'items', shopId, id] as const,
  warehouses: (shopId: ShopId) => [ROOT, 'warehouses', shopId] as const,
  sourceWarehouses: (shopId: ShopId) => [ROOT, 'sourceWarehouses', shopId] as const,
  fiscalYear: (shopId: ShopId) => [ROOT, 'fiscalYear', shopId] as const,
  products: (shopId: ShopId, warehouseId: string, fiscalYearId: string) =>
    [ROOT, 'products', shopId, warehouseId, fiscalYearId] as const,
  inProgress: (shopId: ShopId) => [ROOT, 'inProgress', shopId] as const,
  history: (shopId: ShopId, requisitionHeaderId: string) =>
    [ROOT, 'history', shopId, requisitionHeaderId] as const,
  /** Not a read, but the changes to the items of one transfer. */
  lineChanges: (id: string) => [ROOT, 'line', id] as const,
};

/** Every change makes these stale, since transfers and requisitions change together. The forms' choices stay fresh. */
export const TRANSFERS_AND_REQUISITIONS: QueryKey[] = [
  ...['list', 'items', 'products', 'inProgress', 'history'].map(read => [ROOT, read]),
  requisitionKeys.all,
];
