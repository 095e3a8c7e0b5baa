import { textOf } from '@/core/server/records';
import type { GlyphName } from '@/design';

export interface WarehouseRecord {
  warehouseId: string;
  warehouseName: string;
}

/** A row without an id names no warehouse. */
export function warehousesOf(rows: Partial<WarehouseRecord>[]): WarehouseRecord[] {
  return rows
    .map(row => ({ warehouseId: textOf(row.warehouseId), warehouseName: textOf(row.warehouseName) }))
    .filter(({ warehouseId }) => warehouseId);
}

export function warehouseNameOf(warehouses: WarehouseRecord[] | undefined, id: string | null): string {
  return warehouses?.find(({ warehouseId }) => warehouseId === id)?.warehouseName ?? '';
}

export function warehouseIconOf(name: string): GlyphName {
  if (name.includes('مغازه')) return 'storefront-outline';
  return /پاسا?ژ/.test(name) ? 'office-building-outline' : 'warehouse';
}
