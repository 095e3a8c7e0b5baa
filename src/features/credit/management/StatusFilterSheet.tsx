/*
 * Lets the user pick a customer status to filter by. The choice is held here as a draft and
 * reaches the caller only through `onApply`.
 */
import { useState } from 'react';

import { type ChipOption, ChipGroup, FormSection } from '@/design';
import { type FilterOpening, FilterSheet } from '@/patterns';

import { STATUS_LABELS, type StatusFilter } from '../rules';

/**
 * `as const` keeps the values as literal types, so they fit `StatusFilter` and can index
 * `STATUS_LABELS`.
 */
const OPTIONS: ChipOption<StatusFilter>[] = [
  { value: 'all', label: 'همه' },
  ...(['active', 'limited', 'inactive'] as const).map(value => ({ value, label: STATUS_LABELS[value] })),
];

export function StatusFilterSheet({ value, ...sheet }: FilterOpening<StatusFilter>) {
  // `value` only starts the draft; a later change of the prop does not reach a mounted sheet.
  // Clearing sets the draft to 'all' without itself calling the caller's `onApply`.
  const [status, setStatus] = useState(value);
  return (
    <FilterSheet
      {...sheet}
      title="فیلترها"
      applyLabel="اعمال"
      clearLabel="حذف فیلترها"
      onApply={() => sheet.onApply(status)}
      onClear={() => setStatus('all')}
      testID="sheet-credits-filter"
      applyTestID="btn-credits-filter-apply"
      clearTestID="btn-credits-filter-clear"
    >
      <FormSection title="وضعیت">
        <ChipGroup
          testID="credits-filter-status"
          accessibilityLabel="وضعیت"
          options={OPTIONS}
          value={status}
          onChange={setStatus}
        />
      </FormSection>
    </FilterSheet>
  );
}
