/*
 * Edits a draft of the reminder filters and hands it over only when the user applies it. Clearing
 * doesn't just empty the draft: it applies the empty filters at once. The date and severity fields
 * convert between the stored form and what the controls need, so null appears as an empty date and
 * as the "all" chip.
 */
import { parseServerDay, toServerDayStart } from '@/core/format/dates';
import { AppText, ChipGroup, DateField, FormSection } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import {
  ANY_SEVERITY,
  EMPTY_REMINDER_FILTERS,
  type ReminderFilters,
  SEVERITY_OPTIONS,
  severityParamOf,
} from './rules';

/**
 * The handlers written after the spread of sheet replace its own onApply. They call that one with
 * the draft or with the empty filters.
 */
export function ReminderFilterSheet({ value, ...sheet }: FilterOpening<ReminderFilters>) {
  const { filters, edit } = useFilterDraft(value);
  return (
    <FilterSheet
      {...sheet}
      title="فیلتر یادآورها"
      onApply={() => sheet.onApply(filters)}
      onClear={() => sheet.onApply(EMPTY_REMINDER_FILTERS)}
      testID="sheet-reminder-filters"
      applyTestID="btn-reminder-filters-apply"
      clearTestID="btn-reminder-filters-clear"
    >
      <DateField
        testID="input-reminder-from"
        label="از تاریخ"
        accessibilityLabel="از تاریخ؛ خالی یعنی ۳۰ روز اخیر"
        value={parseServerDay(filters.fromDate)}
        onChange={day => edit({ fromDate: day && toServerDayStart(day) })}
      />
      <AppText variant="caption" tone="muted">
        خالی یعنی ۳۰ روز اخیر.
      </AppText>
      <FormSection title="شدت">
        <ChipGroup
          testID="reminder-severity"
          accessibilityLabel="شدت یادآور"
          options={SEVERITY_OPTIONS}
          value={filters.severity ?? ANY_SEVERITY}
          onChange={severity => edit({ severity: severityParamOf(severity) })}
        />
      </FormSection>
    </FilterSheet>
  );
}
