import { ChipGroup, type ChipOption, DateRangeField, FormSection } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

import { type CardexFilters, dateRangeError, presetDates, presetOf, RANGE_PRESETS } from './rules';

interface CardexFilterSheetProps {
  visible: boolean;
  value: CardexFilters;
  defaultFiscalYearId: string | null;
  fiscalYearOptions: ChipOption<string>[];
  onApply: (filters: CardexFilters) => void;
  onClear: () => void;
  onClose: () => void;
}

export function CardexFilterSheet({
  value,
  defaultFiscalYearId,
  fiscalYearOptions,
  ...sheet
}: CardexFilterSheetProps) {
  const draft = useFilterDraft(sheet.visible, value);
  const { filters, edit } = draft;
  const rangeMessage = dateRangeError(filters);

  return (
    <FilterSheet
      {...sheet}
      title="فیلترهای کاردکس"
      draft={draft}
      hasErrors={!!rangeMessage}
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
