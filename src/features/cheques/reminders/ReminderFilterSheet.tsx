import { parseServerDay, toServerDayStart } from '@/core/format/dates';
import { AppText, ChipGroup, DateField, FormSection } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

import {
  ANY_SEVERITY,
  EMPTY_REMINDER_FILTERS,
  type ReminderFilters,
  SEVERITY_OPTIONS,
  severityParamOf,
} from './rules';

interface ReminderFilterSheetProps {
  visible: boolean;
  value: ReminderFilters;
  onApply: (filters: ReminderFilters) => void;
  onClose: () => void;
}

export function ReminderFilterSheet({ visible, value, onApply, onClose }: ReminderFilterSheetProps) {
  const draft = useFilterDraft(visible, value);
  return (
    <FilterSheet
      visible={visible}
      title="فیلتر یادآورها"
      draft={draft}
      onApply={onApply}
      onClear={() => onApply(EMPTY_REMINDER_FILTERS)}
      onClose={onClose}
      testID="sheet-reminder-filters"
      applyTestID="btn-reminder-filters-apply"
      clearTestID="btn-reminder-filters-clear"
    >
      <DateField
        testID="input-reminder-from"
        label="از تاریخ"
        accessibilityLabel="از تاریخ؛ خالی یعنی ۳۰ روز اخیر"
        value={parseServerDay(draft.filters.fromDate)}
        onChange={day => draft.edit({ fromDate: day && toServerDayStart(day) })}
      />
      <AppText variant="caption" tone="muted">
        خالی یعنی ۳۰ روز اخیر.
      </AppText>
      <FormSection title="شدت">
        <ChipGroup
          testID="reminder-severity"
          accessibilityLabel="شدت یادآور"
          options={SEVERITY_OPTIONS}
          value={draft.filters.severity ?? ANY_SEVERITY}
          onChange={severity => draft.edit({ severity: severityParamOf(severity) })}
        />
      </FormSection>
    </FilterSheet>
  );
}
