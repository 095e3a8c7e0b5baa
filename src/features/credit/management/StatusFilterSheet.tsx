import { type ChipOption, ChipGroup, FormSection } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

import { STATUS_LABELS, type StatusFilter } from '../rules';

const OPTIONS: ChipOption<StatusFilter>[] = [
  { value: 'all', label: 'همه' },
  ...(['active', 'limited', 'inactive'] as const).map(value => ({ value, label: STATUS_LABELS[value] })),
];

interface StatusFilterSheetProps {
  visible: boolean;
  value: StatusFilter;
  onApply: (status: StatusFilter) => void;
  onClose: () => void;
}

export function StatusFilterSheet({ visible, value, onApply, onClose }: StatusFilterSheetProps) {
  const draft = useFilterDraft(visible, { status: value });
  return (
    <FilterSheet
      visible={visible}
      title="فیلترها"
      draft={draft}
      applyLabel="اعمال"
      clearLabel="حذف فیلترها"
      onApply={({ status }) => onApply(status)}
      onClear={() => draft.edit({ status: 'all' })}
      onClose={onClose}
      testID="sheet-credits-filter"
      applyTestID="btn-credits-filter-apply"
      clearTestID="btn-credits-filter-clear"
    >
      <FormSection title="وضعیت">
        <ChipGroup
          testID="credits-filter-status"
          accessibilityLabel="وضعیت"
          options={OPTIONS}
          value={draft.filters.status}
          onChange={status => draft.edit({ status })}
        />
      </FormSection>
    </FilterSheet>
  );
}
