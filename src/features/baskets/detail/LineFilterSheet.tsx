/*
 * Lets the buyer filter a basket's lines by code, description and brand, and choose their order.
 * The fields edit a draft from `useFilterDraft`, which starts from `value`; the list's own query
 * stays as it was until the apply button passes the draft to `onApply`. Clearing goes through the
 * same draft.
 */
import { ChipGroup, FormSection, TextField } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import { EMPTY_LINE_QUERY, type LineQuery, type LineSortField } from '../rules';

/**
 * Each `value` becomes `sortField` of the query, so it has to be a `LineSortField`; only `label`
 * is seen by the buyer.
 */
const SORT_FIELDS: { value: LineSortField; label: string }[] = [
  { value: 'itemDesc', label: 'شرح' },
  { value: 'partNumber', label: 'کد فنی' },
  { value: 'producer', label: 'برند' },
  { value: 'price', label: 'قیمت' },
  { value: 'netAmount', label: 'ارزش خالص' },
];
/**
 * These chips appear only once a sort field is chosen, since a direction means nothing without
 * one.
 */
const SORT_DIRECTIONS: { value: LineQuery['sortDir']; label: string }[] = [
  { value: 'asc', label: 'صعودی' },
  { value: 'desc', label: 'نزولی' },
];

/**
 * `sheet` also contains the caller's `onApply`, which takes the filters. The `onApply` written
 * after the spread replaces it with one that passes the current draft, so it has to stay below
 * `{...sheet}`.
 */
export function LineFilterSheet({ value, ...sheet }: FilterOpening<LineQuery>) {
  // `edit` takes just the fields that change: typing a code sends `{ partNumber }` and leaves the
  // other filters alone. The clear button passes `EMPTY_LINE_QUERY` instead.
  const { filters, edit } = useFilterDraft(value);
  return (
    <FilterSheet
      {...sheet}
      title="فیلتر و مرتب‌سازی اقلام"
      applyLabel="اعمال"
      onApply={() => sheet.onApply(filters)}
      onClear={() => edit(EMPTY_LINE_QUERY)}
      testID="sheet-basket-line-filter"
      applyTestID="btn-line-filter-apply"
      clearTestID="btn-line-filter-clear"
    >
      <TextField
        label="کد فنی شامل"
        ltr
        value={filters.partNumber}
        onChangeText={partNumber => edit({ partNumber })}
        testID="input-line-filter-code"
      />
      <TextField
        label="شرح شامل"
        value={filters.itemDesc}
        onChangeText={itemDesc => edit({ itemDesc })}
        testID="input-line-filter-desc"
      />
      <TextField
        label="برند شامل"
        value={filters.producer}
        onChangeText={producer => edit({ producer })}
        testID="input-line-filter-brand"
      />
      <FormSection title="مرتب‌سازی بر اساس">
        <ChipGroup
          options={SORT_FIELDS}
          value={filters.sortField}
          onChange={sortField => edit({ sortField })}
          accessibilityLabel="ستون مرتب‌سازی"
          testID="line-sort-field"
        />
        {filters.sortField && (
          <ChipGroup
            options={SORT_DIRECTIONS}
            value={filters.sortDir}
            onChange={sortDir => edit({ sortDir })}
            accessibilityLabel="جهت مرتب‌سازی"
            testID="line-sort-dir"
          />
        )}
      </FormSection>
    </FilterSheet>
  );
}
