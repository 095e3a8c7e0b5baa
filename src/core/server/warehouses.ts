import { api } from './api';
import { listOf } from './lists';
import { textOf } from './records';

export interface WarehouseRecord {
  warehouseId: string;
  warehouseName: string;
}

/** All of the business, unless the parameters ask for others. Each feature keeps the list under a key of its own. */
export async function fetchWarehouses(
  signal?: AbortSignal,
  params?: Record<string, string | boolean>,
): Promise<WarehouseRecord[]> {
  const { data } = await api.inv.get('warehouse', { params, signal });
  return warehousesOf(data);
}

/** A row without an id names no warehouse. */
export function warehousesOf(data: unknown): WarehouseRecord[] {
  return listOf<Partial<WarehouseRecord>>(data)
    .map(row => ({ warehouseId: textOf(row.warehouseId), warehouseName: textOf(row.warehouseName) }))
    .filter(({ warehouseId }) => warehouseId);
}
