/*
 * Finds a warehouse's name by its id, and picks an icon from words in the name.
 */
import type { WarehouseRecord } from '@/core/server/warehouses';
import type { GlyphName } from '@/design';

export function warehouseNameOf(warehouses: WarehouseRecord[] | undefined, id: string | null): string {
  return warehouses?.find(({ warehouseId }) => warehouseId === id)?.warehouseName ?? '';
}

export function warehouseIconOf(name: string): GlyphName {
  if (name.includes('مغازه')) return 'storefront-outline';
  // The optional letter lets both spellings of the word match.
  return /پاسا?ژ/.test(name) ? 'office-building-outline' : 'warehouse';
}
