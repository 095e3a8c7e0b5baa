import type { Read } from '@/core/server/read';

import type { WarehouseRecord } from './records';

export function warehouseChoices(warehouses: readonly WarehouseRecord[] = []) {
  return warehouses.map(({ warehouseId, warehouseName }) => ({
    value: warehouseId,
    label: warehouseName ?? '',
  }));
}

/** Where there is only one to choose from, nobody has to. */
export function chosenOrOnly(chosen: string | null, choices: readonly { value: string }[]): string | null {
  return chosen ?? (choices.length === 1 ? choices[0].value : null);
}

/** What a select field shows of the read that brings its choices. */
export function choicesState(read: Read<unknown>) {
  const isLacking = read.data === undefined;
  return {
    loading: isLacking && read.isFetching,
    failed: isLacking && !read.isFetching && (read.isPaused || read.error !== null),
    onRetry: () => void read.refetch(),
  };
}
