/*
 * Describes the two changes to an item's location, saving and deleting, for useChange to run. Each
 * description has the request, the correction for cached rows, the keys that become stale and a
 * check that reads the row again to see whether the change arrived.
 */
import { correction } from '@/core/server/cachedRecords';
import { type MessageProbe, NO_MESSAGE, unlessServerSpoke } from '@/core/server/messageProbe';
import { type ChangeHandlers, useChange } from '@/patterns';

import { allocateKeys, idsOf } from './queries';
import { type AllocationRow, hasLocation, type WarehouseItem } from './rules';
import { deleteAllocate, fetchAllocateRow, saveAllocate } from './service';

/**
 * Callers may pass a full AllocationRow; only the two ids that identify the item go into the
 * correction, not its other, possibly outdated fields.
 */
function itemOf({ warehouseId, ownerMarketSourceBaseItemId }: WarehouseItem): WarehouseItem {
  return { warehouseId, ownerMarketSourceBaseItemId };
}

export function useSaveAllocate(row: AllocationRow, handlers: ChangeHandlers<string, MessageProbe>) {
  return useChange<string, MessageProbe>(
    {
      key: [...allocateKeys.all, 'save', ...idsOf(row)],
      title: 'ذخیرهٔ آدرس کالا',
      send: location => saveAllocate(row, location),
      corrects: omsbiLocation => correction<AllocationRow>(itemOf(row), { omsbiLocation }),
      stale: [allocateKeys.all],
      isDoneOnAnswer: true,
      // Gives NO_MESSAGE if the server now has exactly the sent text, otherwise false. A row that
      // isn't found also gives false.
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
      key: [...allocateKeys.all, 'delete', ...idsOf(item)],
      title: 'حذف آدرس کالا',
      send: () => deleteAllocate(item),
      // The location is corrected to an empty text rather than null.
      corrects: () => correction<AllocationRow>(itemOf(item), { omsbiLocation: '' }),
      stale: [allocateKeys.all],
      isDoneOnAnswer: true,
      async hasArrived() {
        const row = await fetchAllocateRow(item);
        // Unlike after a save, a row that is no longer found counts as success here.
        return !(row && hasLocation(row)) && NO_MESSAGE;
      },
      doneText: unlessServerSpoke('آدرس کالا حذف شد.'),
    },
    handlers,
  );
}
