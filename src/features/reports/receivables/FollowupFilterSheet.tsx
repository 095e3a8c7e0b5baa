/*
 * Lets the user edit the kind and the overdue switch on a draft, so the report's filters change
 * only when the sheet calls `onApply`.
 */
import { CheckRow, ChipGroup, FormSection } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import { type FollowupFilters, KIND_OPTIONS, withoutFilters } from './rules';

/**
 * Applying sends the draft. Clearing skips the draft and applies the opening `value` without its
 * filters, which keeps `groupBy`; no control in the sheet edits that field.
 */
export function FollowupFilterSheet({ value, ...sheet }: FilterOpening<FollowupFilters>) {
  const { filters, edit } = useFilterDraft(value);
  return (
    <FilterSheet
      {...sheet}
      testID="sheet-receivables-filters"
      title="فیلتر پیگیری مطالبات"
      onApply={() => sheet.onApply(filters)}
      onClear={() => sheet.onApply(withoutFilters(value))}
    >
      <FormSection title="نوع مطالبه">
        <ChipGroup
          testID="receivables-kind"
          accessibilityLabel="نوع مطالبه"
          options={KIND_OPTIONS}
          value={filters.kind}
          onChange={kind => edit({ kind })}
        />
      </FormSection>
      <CheckRow
        testID="input-receivables-only-overdue"
        label="فقط سررسیدگذشته"
        checked={filters.onlyOverdue}
        onChange={onlyOverdue => edit({ onlyOverdue })}
      />
    </FilterSheet>
  );
}
