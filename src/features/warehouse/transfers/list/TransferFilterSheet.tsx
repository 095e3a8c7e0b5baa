/*
 * Lets the user narrow the transfers by source and destination warehouse, with the names found in
 * the loaded rows as choices.
 */
import type { FilterOpening } from '@/patterns';

import { ChoiceFilterSheet } from '../../kit';
import type { TransferRow } from '../records';
import { NO_TRANSFER_FILTERS, type TransferFilters, warehouseNamesOf } from './filters';

interface TransferFilterSheetProps extends FilterOpening<TransferFilters> {
  /** All loaded rows. Their warehouses are the choices. */
  rows: readonly TransferRow[];
}

/**
 * The rows must be the loaded ones and not those already filtered, otherwise picking one warehouse
 * would remove the others from the choices.
 */
export function TransferFilterSheet({ rows, ...sheet }: TransferFilterSheetProps) {
  return (
    <ChoiceFilterSheet
      {...sheet}
      fields={[
        { key: 'senderWarehouse', label: 'انبار مبدا', choices: warehouseNamesOf(rows, 'sender') },
        { key: 'receiverWarehouse', label: 'انبار مقصد', choices: warehouseNamesOf(rows, 'receiver') },
      ]}
      none={NO_TRANSFER_FILTERS}
      testID="sheet-transfer-filters"
      fieldTestID="filter-transfer"
      buttonTestID="btn-transfer-filters"
    />
  );
}
