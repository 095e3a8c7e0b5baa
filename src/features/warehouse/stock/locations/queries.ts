import { keepPreviousData, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { type MessageProbe, NO_MESSAGE, unlessServerSpoke } from '@/core/server/messageProbe';
import { type ShopId, useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import {
  type AllocationFilters,
  type AllocationRow,
  hasLocation,
  nextPageOf,
  type WarehouseItem,
} from './rules';
import {
  deleteAllocate,
  fetchAllocatePage,
  fetchAllocateRow,
  fetchAllocateWarehouses,
  saveAllocate,
} from './service';

const ROOT = 'warehouseAllocate';

const idsOf = (item: WarehouseItem) => [item.warehouseId, item.ownerMarketSourceBaseItemId];

const allocateKeys = {
  all: [ROOT],
  warehouses: (shopId: ShopId) => [ROOT, 'warehouses', shopId],
  list: (shopId: ShopId, filters: AllocationFilters) => [ROOT, 'list', shopId, filters],
  row: (shopId: ShopId, item: WarehouseItem) => [ROOT, 'row', shopId, ...idsOf(item)],
};

export function useAllocateWarehouses() {
  return useQuery({
    queryKey: allocateKeys.warehouses(useShopId()),
    queryFn: ({ signal }) => fetchAllocateWarehouses(signal),
    staleTime: 60_000,
    retry: false,
  });
}

export function useAllocateList(filters: AllocationFilters) {
  return useInfiniteQuery({
    queryKey: allocateKeys.list(useShopId(), filters),
    queryFn: ({ pageParam, signal }) => fetchAllocatePage(filters, pageParam, signal),
    initialPageParam: 1,
    getNextPageParam: nextPageOf,
    placeholderData: keepPreviousData,
    retry: false,
  });
}

export function useAllocateRow(item: WarehouseItem) {
  return useQuery({
    queryKey: allocateKeys.row(useShopId(), item),
    queryFn: ({ signal }) => (idsOf(item).every(Boolean) ? fetchAllocateRow(item, signal) : null),
    staleTime: 0,
    retry: false,
  });
}

export interface LocationInput {
  /** As it was read. */
  row: AllocationRow;
  location: string;
}

export function useSaveAllocate(item: WarehouseItem, handlers: ChangeHandlers<LocationInput, MessageProbe>) {
  return useChange(
    {
      key: [ROOT, 'save', ...idsOf(item)],
      title: 'ذخیرهٔ آدرس کالا',
      send: ({ row, location }: LocationInput) => saveAllocate(row, location),
      stale: [allocateKeys.all],
      async hasArrived(doubt, { location }) {
        const row = await fetchAllocateRow(item);
        if (row?.omsbiLocation !== doubt.input.location) return false;
        return location === row.omsbiLocation ? NO_MESSAGE : saveAllocate(row, location);
      },
      doneText: unlessServerSpoke('آدرس کالا ذخیره شد.'),
    },
    handlers,
  );
}

export function useDeleteAllocate(item: WarehouseItem, handlers: ChangeHandlers<void, MessageProbe>) {
  return useChange<void, MessageProbe>(
    {
      key: [ROOT, 'delete', ...idsOf(item)],
      title: 'حذف آدرس کالا',
      send: () => deleteAllocate(item),
      stale: [allocateKeys.all],
      async hasArrived() {
        const row = await fetchAllocateRow(item);
        return !(row && hasLocation(row)) && NO_MESSAGE;
      },
      doneText: unlessServerSpoke('آدرس کالا حذف شد.'),
    },
    handlers,
  );
}
