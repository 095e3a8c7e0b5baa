import { CheckRow, ChipGroup, FormSection } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

import { type FollowupFilters, KIND_OPTIONS, withoutFilters } from './rules';

interface FollowupFilterSheetProps {
  visible: boolean;
  value: FollowupFilters;
  onApply: (filters: FollowupFilters) => void;
  onClose: () => void;
}

export function FollowupFilterSheet({ visible, value, onApply, onClose }: FollowupFilterSheetProps) {
  const draft = useFilterDraft(visible, value);
  return (
    <FilterSheet
      testID="sheet-receivables-filters"
      visible={visible}
      title="فیلتر پیگیری مطالبات"
      draft={draft}
      onApply={onApply}
      onClear={() => onApply(withoutFilters(value))}
      onClose={onClose}
    >
      <FormSection title="نوع مطالبه">
        <ChipGroup
          testID="receivables-kind"
          accessibilityLabel="نوع مطالبه"
          options={KIND_OPTIONS}
          value={draft.filters.kind}
          onChange={kind => draft.edit({ kind })}
        />
      </FormSection>
      <CheckRow
        testID="input-receivables-only-overdue"
        label="فقط سررسیدگذشته"
        checked={draft.filters.onlyOverdue}
        onChange={onlyOverdue => draft.edit({ onlyOverdue })}
      />
    </FilterSheet>
  );
}
