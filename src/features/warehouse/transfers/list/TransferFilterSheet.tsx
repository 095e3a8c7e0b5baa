import { ChoiceFilterSheet, type Narrowing } from '../../kit';
import type { TransferRow } from '../records';
import { NO_TRANSFER_FILTERS, type TransferFilters, warehouseNamesOf } from './filters';

interface TransferFilterSheetProps {
  visible: boolean;
  /** All that are loaded: their warehouses are the choices. */
  rows: readonly TransferRow[];
  narrowing: Narrowing<TransferFilters>;
  onClose: () => void;
}

export function TransferFilterSheet({ visible, rows, narrowing, onClose }: TransferFilterSheetProps) {
  return (
    <ChoiceFilterSheet
      visible={visible}
      fields={[
        { key: 'senderWarehouse', label: 'انبار مبدا', choices: warehouseNamesOf(rows, 'sender') },
        { key: 'receiverWarehouse', label: 'انبار مقصد', choices: warehouseNamesOf(rows, 'receiver') },
      ]}
      value={narrowing.filters}
      none={NO_TRANSFER_FILTERS}
      onApply={filters => {
        narrowing.setFilters(filters);
        onClose();
      }}
      onClose={onClose}
      testID="sheet-transfer-filters"
      fieldTestID="filter-transfer"
      buttonTestID="btn-transfer-filters"
    />
  );
}
