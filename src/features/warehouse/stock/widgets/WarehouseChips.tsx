/*
 * Turns warehouses into the options of a chip group, with the id as the value and an icon derived
 * from the name. While the warehouses are undefined, the group gets no options.
 */
import type { WarehouseRecord } from '@/core/server/warehouses';
import { ChipGroup } from '@/design';

import { warehouseIconOf } from '../../warehouses';

interface WarehouseChipsProps {
  warehouses: readonly WarehouseRecord[] | undefined;
  value: string | null;
  onChange: (warehouseId: string) => void;
  testID: string;
}

export function WarehouseChips({ warehouses = [], ...choice }: WarehouseChipsProps) {
  const options = warehouses.map(({ warehouseId, warehouseName }) => ({
    value: warehouseId,
    label: warehouseName,
    icon: warehouseIconOf(warehouseName),
  }));
  return <ChipGroup {...choice} options={options} accessibilityLabel="انبار" />;
}
