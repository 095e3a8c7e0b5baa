/*
 * Defines the filters of the transfer list, finds their choices and applies them together with the
 * search text.
 */
import { matchesOnAnyKeyboard } from '@/core/format/matchesSearch';

import { distinctValues, passesFilter } from '../../matching';
import type { TransferRow } from '../records';
import { requisitionTextsOf } from '../texts';

/** The names of the warehouses; null for any. */
export type TransferFilters = Record<'senderWarehouse' | 'receiverWarehouse', string | null>;

/**
 * The starting value of the filters, and also what the list screen and the filter sheet use for
 * "no filter".
 */
export const NO_TRANSFER_FILTERS: TransferFilters = { senderWarehouse: null, receiverWarehouse: null };

/**
 * The side becomes part of the field name: 'sender' reads senderWarehouseName.
 */
export function warehouseNamesOf(rows: readonly TransferRow[], side: 'sender' | 'receiver'): string[] {
  return distinctValues(rows, row => row[`${side}WarehouseName`]);
}

export function filterTransfers(
  rows: readonly TransferRow[],
  search: string,
  filters: TransferFilters,
): TransferRow[] {
  // A row must pass both filters and the search. The requisition texts are searched too, so a
  // number that the card shows can be found. The order of the rows is kept.
  return rows.filter(
    row =>
      passesFilter(filters.senderWarehouse, row.senderWarehouseName) &&
      passesFilter(filters.receiverWarehouse, row.receiverWarehouseName) &&
      matchesOnAnyKeyboard(search, [
        row.transferBetweenWarehouseNo,
        row.senderWarehouseName,
        row.receiverWarehouseName,
        ...Object.values(requisitionTextsOf(row)),
        row.insertUser,
      ]),
  );
}
