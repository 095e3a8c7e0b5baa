/*
 * Collects one or more ranges of row numbers, each with a warehouse, and sends them as one bulk
 * allocation. The sheet owns the entries, and each BulkRange edits its own through callbacks. A
 * finished allocation closes the sheet.
 */
import { useState } from 'react';

import { AppButton, AppText } from '@/design';
import { FormSheet } from '@/patterns';

import { chosenOrOnly, warehouseChoices } from '../../choices';
import { useSellerWarehouses } from '../queries';
import { BulkRange } from './BulkRange';
import { useBulkAllocate } from './changes';
import { bulkAllocationBody, bulkRowErrors, EMPTY_BULK_ROW } from './rules';

interface BulkAllocationSheetProps {
  visible: boolean;
  orderHeaderId: string;
  onClose: () => void;
}

export function BulkAllocationSheet({ visible, orderHeaderId, onClose }: BulkAllocationSheetProps) {
  const [entered, setEntered] = useState([EMPTY_BULK_ROW]);
  const [isTried, setIsTried] = useState(false);
  const warehouses = useSellerWarehouses();
  const allocation = useBulkAllocate(orderHeaderId, { onDone: onClose });

  const choices = warehouseChoices(warehouses.data);
  // The entries with their warehouse passed through chosenOrOnly at each render. The fields, the
  // errors and the request all use ranges, so what is shown is also what is checked and sent.
  const ranges = entered.map(range => ({ ...range, warehouseId: chosenOrOnly(range.warehouseId, choices) }));
  const errors = ranges.map(bulkRowErrors);

  // Counts the error keys of all ranges: {} and { warehouseId: '…' } give one key, so nothing is
  // sent. A key counts even if its value is undefined, so bulkRowErrors must leave out the fields
  // that are valid.
  function submit() {
    setIsTried(true);
    if (errors.flatMap(Object.keys).length === 0)
      void allocation.run(bulkAllocationBody(orderHeaderId, ranges));
  }

  // Ranges have no id, so their place is the key and also pairs each with its errors. Removing one
  // moves the later ones up a place.
  return (
    <FormSheet
      testID="sheet-bulk-allocation"
      visible={visible}
      title="تخصیص گروهی کالا"
      saveLabel="تخصیص"
      change={allocation}
      onSave={submit}
      onClose={onClose}
      saveTestID="btn-bulk-allocate"
      cancelTestID="btn-bulk-cancel"
      failureTestID="bulk-allocation-error"
    >
      <AppText variant="caption" tone="muted">
        ردیف‌های هر بازه از انبار انتخاب‌شده تخصیص می‌گیرند.
      </AppText>
      {ranges.map((range, place) => (
        <BulkRange
          key={place}
          place={place}
          range={range}
          errors={isTried ? errors[place] : {}}
          warehouses={warehouses}
          onChange={change =>
            setEntered(last => last.map((each, at) => (at === place ? { ...each, ...change } : each)))
          }
          onRemove={() => setEntered(entered.filter((_, at) => at !== place))}
        />
      ))}
      <AppButton
        testID="btn-bulk-add-range"
        title="افزودن بازه"
        variant="secondary"
        onPress={() => setEntered([...entered, EMPTY_BULK_ROW])}
      />
    </FormSheet>
  );
}
