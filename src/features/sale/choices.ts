import type { WarehouseRecord } from '@/core/server/warehouses';

export function warehouseChoices(warehouses: readonly WarehouseRecord[] = []) {
  return warehouses.map(({ warehouseId, warehouseName }) => ({ value: warehouseId, label: warehouseName }));
}

/** If there is only one choice, it counts as chosen. */
export function chosenOrOnly(chosen: string | null, choices: readonly { value: string }[]): string | null {
  return chosen ?? (choices.length === 1 ? choices[0].value : null);
}
