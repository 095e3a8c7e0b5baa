import { api } from './api';
import { listOf } from './lists';
import { textOf } from './records';

export interface WarehouseRecord {
  warehouseId: string;
  warehouseName: string;
}

/** The business's own warehouses, unless the parameters ask for others. Each feature caches them under its own key. */
export async function fetchWarehouses(
  signal?: AbortSignal,
  params?: Record<string, string | boolean>,
): Promise<WarehouseRecord[]> {
  const { data } = await api.inv.get('warehouse', { params, signal });
  return warehousesOf(data);
}

export function warehousesOf(data: unknown): WarehouseRecord[] {
  return listOf<Partial<WarehouseRecord>>(data)
    .map(row => ({ warehouseId: textOf(row.warehouseId), warehouseName: textOf(row.warehouseName) }))
    .filter(({ warehouseId }) => warehouseId);
}
