/*
 * Reads warehouses from `api.inv`, passing the unknown answer through `arrayOf` before
 * `warehousesOf` makes the records.
 */
import { api } from '@/core/server/api';
import { arrayOf } from '@/core/server/lists';

import { type WarehouseRecord, warehousesOf } from '../warehouses';

/** The warehouses whose stock can be read. */
export async function fetchWarehouses(signal?: AbortSignal): Promise<WarehouseRecord[]> {
  const { data } = await api.inv.get<unknown>('warehouse', { signal });
  return warehousesOf(arrayOf(data));
}
