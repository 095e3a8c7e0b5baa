import type { WarehouseRecord } from '@/core/server/warehouses';

export function warehouseChoices(warehouses: readonly WarehouseRecord[] = []) {
  return warehouses.map(({ warehouseId, warehouseName }) => ({ value: warehouseId, label: warehouseName }));
}

/** Where there is only one to choose from, nobody has to. */
export function chosenOrOnly(chosen: string | null, choices: readonly { value: string }[]): string | null {
  return chosen ?? (choices.length === 1 ? choices[0].value : null);
}
