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

/** Forgotten with its screen: the next form must not start from what this one has changed. */
export function useAllocateRow(item: WarehouseItem) {
  return useQuery({
    queryKey: allocateKeys.row(useShopId(), item),
    queryFn: ({ signal }) => (idsOf(item).every(Boolean) ? fetchAllocateRow(item, signal) : null),
    staleTime: 0,
    gcTime: 0,
    retry: false,
  });
}

export function useSaveAllocate(row: AllocationRow, handlers: ChangeHandlers<string, MessageProbe>) {
  return useChange<string, MessageProbe>(
    {
      key: [ROOT, 'save', ...idsOf(row)],
      title: 'ذخیرهٔ آدرس کالا',
      send: location => saveAllocate(row, location),
      stale: [allocateKeys.all],
      leavesAtOnce: true,
      hasArrived: async location => (await fetchAllocateRow(row))?.omsbiLocation === location && NO_MESSAGE,
      correction: 'آدرس را در همین صفحه اصلاح کنید.',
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
      leavesAtOnce: true,
      async hasArrived() {
        const row = await fetchAllocateRow(item);
        return !(row && hasLocation(row)) && NO_MESSAGE;
      },
      doneText: unlessServerSpoke('آدرس کالا حذف شد.'),
    },
    handlers,
  );
}
