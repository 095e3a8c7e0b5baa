/*
 * Edits a draft of the cardex filters, that is the fiscal year and the range of days. The preset
 * chips and the date field write to the same `from` and `to`, so each reflects what was set with
 * the other.
 */
import { ChipGroup, type ChipOption, DateRangeField, FormSection } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import {
  type CardexFilters,
  dateRangeError,
  presetDates,
  presetOf,
  RANGE_PRESETS,
  WHOLE_YEAR,
} from './rules';

interface CardexFilterSheetProps extends FilterOpening<CardexFilters> {
  /**
   * Shown as selected while the draft's own year is null. It isn't written to the draft, so such a
   * filter keeps following the default.
   */
  defaultFiscalYearId: string | null;
  fiscalYearOptions: ChipOption<string>[];
}

export function CardexFilterSheet({
  value,
  defaultFiscalYearId,
  fiscalYearOptions,
  ...sheet
}: CardexFilterSheetProps) {
  const { filters, edit } = useFilterDraft(value);
  // This message also blocks applying: `onApply` below passes the draft on only if there is no
  // message.
  const rangeMessage = dateRangeError(filters);

  // Clearing applies at once and starts from `value`, not from the draft, so an edited but
  // unapplied fiscal year is dropped and the applied one stays.
  return (
    <FilterSheet
      {...sheet}
      title="فیلترهای کاردکس"
      onApply={() => rangeMessage || sheet.onApply(filters)}
      onClear={() => sheet.onApply({ ...value, ...WHOLE_YEAR })}
      testID="sheet-cardex-filters"
    >
      <FormSection title="سال مالی">
        <ChipGroup
          options={fiscalYearOptions}
          value={filters.fiscalYearId ?? defaultFiscalYearId}
          onChange={fiscalYearId => edit({ fiscalYearId })}
          accessibilityLabel="سال مالی"
          testID="filter-fiscal-year"
        />
      </FormSection>
      <FormSection title="بازه زمانی">
        <ChipGroup
          options={RANGE_PRESETS}
          value={presetOf(filters, new Date())}
          onChange={preset => edit(presetDates(preset, new Date()))}
          accessibilityLabel="بازه زمانی"
          testID="filter-range-preset"
        />
        <DateRangeField
          value={filters}
          onChange={({ from, to }) => edit({ from, to })}
          error={rangeMessage}
          testID="filter-range"
        />
      </FormSection>
    </FilterSheet>
  );
}
