/*
 * Edits a draft of the ledger's period, by a preset chip or by a pair of dates, and hands it to
 * the caller on applying. Clearing takes the same path, but applies the fiscal year instead of the
 * draft.
 */
import { useToday } from '@/core/device/useToday';
import { ChipGroup, DateRangeField, FormSection } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import { type CardPeriod, datesOf, FISCAL_PERIOD, RANGE_OPTIONS, rangeProblemOf } from './period';

const TITLE = 'بازهٔ گردش حساب';

export function CustomerCardRangeSheet({ value, ...sheet }: FilterOpening<CardPeriod>) {
  const { filters: period, edit } = useFilterDraft(value);
  // Derived from the draft, so the date field shows the days a chip stands for. Editing a date
  // turns the preset into "custom", which leaves no chip selected and makes the typed dates count.
  const dates = datesOf(period, useToday());
  return (
    <FilterSheet
      {...sheet}
      testID="sheet-customer-card-range"
      applyTestID="btn-customer-card-range-apply"
      clearTestID="btn-customer-card-range-clear"
      title={TITLE}
      applyLabel="اعمال"
      onApply={() => sheet.onApply(period)}
      onClear={() => sheet.onApply(FISCAL_PERIOD)}
    >
      <FormSection title={TITLE}>
        <ChipGroup
          testID="customer-card-range"
          accessibilityLabel={TITLE}
          options={RANGE_OPTIONS}
          value={period.preset === 'custom' ? null : period.preset}
          onChange={preset => edit({ preset })}
        />
        <DateRangeField
          testID="input-customer-card-range"
          value={{ from: dates.fromDate, to: dates.toDate }}
          onChange={({ from, to }) => edit({ preset: 'custom', dates: { fromDate: from, toDate: to } })}
          error={rangeProblemOf(dates)}
        />
      </FormSection>
    </FilterSheet>
  );
}
