/*
 * Holds the pure rules of allocation: the quantity limits of one warehouse, and the checks and
 * request body of bulk rows. Row numbers stay typed text until bulkAllocationBody converts them
 * without checking, so its rows should have passed bulkRowErrors first.
 */
import type { LineWarehouseRow } from '../../records';
import type { BulkAllocation } from '../service';

/** The warehouse's free stock, plus what the line already has from it. */
export function allocationMaxOf({ qty, assignmentQty }: LineWarehouseRow): number {
  // With 7 free and 3 assigned the line can go up to 10. A missing number counts as 0.
  return (qty ?? 0) + (assignmentQty ?? 0);
}

export function isUnavailableWarehouse(row: LineWarehouseRow): boolean {
  return allocationMaxOf(row) <= 0;
}

/**
 * With a maximum of 10, 2.5 becomes 3 and 12 becomes 10. The lower bound is applied last, so a
 * negative maximum still gives 0.
 */
export function limitedQty(qty: number, max: number): number {
  return Math.max(Math.min(Math.round(qty), max), 0);
}

/** A typed range of the invoice's row numbers, and the warehouse for these lines. */
export interface BulkRow {
  fromRowNumber: string;
  toRowNumber: string;
  warehouseId: string | null;
}

export type BulkRowErrors = Partial<Record<keyof BulkRow, string>>;

export const EMPTY_BULK_ROW: BulkRow = { fromRowNumber: '', toRowNumber: '', warehouseId: null };

export function bulkRowErrors({ fromRowNumber, toRowNumber, warehouseId }: BulkRow): BulkRowErrors {
  const errors: BulkRowErrors = {};
  if (!fromRowNumber) errors.fromRowNumber = 'از ردیف الزامی است.';
  // The order is compared only when the end is filled. An equal start and end is a valid range of
  // one row.
  if (!toRowNumber)
    errors.toRowNumber = fromRowNumber ? 'تا ردیف الزامی است.' : 'ابتدا «از ردیف» را وارد کنید.';
  else if (Number(toRowNumber) < Number(fromRowNumber)) errors.toRowNumber = '«تا ردیف» باید بزرگ‌تر باشد.';
  if (!warehouseId) errors.warehouseId = 'انبار را انتخاب کنید.';
  return errors;
}

export function bulkAllocationBody(orderHeaderId: string, rows: readonly BulkRow[]): BulkAllocation {
  const assignmentRows = rows.map(({ warehouseId, fromRowNumber, toRowNumber }) => ({
    warehouseId: warehouseId ?? undefined,
    fromRowNumber: Number(fromRowNumber),
    toRowNumber: Number(toRowNumber),
  }));
  return { orderHeaderId, assignmentRows };
}
