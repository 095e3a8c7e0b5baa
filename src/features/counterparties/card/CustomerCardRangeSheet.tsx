import { useToday } from '@/core/device/useToday';
import { ChipGroup, DateRangeField, FormSection } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

import { type CardPeriod, datesOf, FISCAL_PERIOD, RANGE_OPTIONS, rangeProblemOf } from './period';

const TITLE = 'بازهٔ گردش حساب';

interface CustomerCardRangeSheetProps {
  visible: boolean;
  period: CardPeriod;
  onApply: (period: CardPeriod) => void;
  onClose: () => void;
}

export function CustomerCardRangeSheet({ visible, period, onApply, onClose }: CustomerCardRangeSheetProps) {
  const draft = useFilterDraft(visible, period);
  const { preset } = draft.filters;
  const dates = datesOf(draft.filters, useToday());
  return (
    <FilterSheet
      testID="sheet-customer-card-range"
      applyTestID="btn-customer-card-range-apply"
      clearTestID="btn-customer-card-range-clear"
      visible={visible}
      title={TITLE}
      draft={draft}
      applyLabel="اعمال"
      onApply={onApply}
      onClear={() => onApply(FISCAL_PERIOD)}
      onClose={onClose}
    >
      <FormSection title={TITLE}>
        <ChipGroup
          testID="customer-card-range"
          accessibilityLabel={TITLE}
          options={RANGE_OPTIONS}
          value={preset === 'custom' ? null : preset}
          onChange={chosen => draft.edit({ preset: chosen })}
        />
        <DateRangeField
          testID="input-customer-card-range"
          value={{ from: dates.fromDate, to: dates.toDate }}
          onChange={({ from, to }) => draft.edit({ preset: 'custom', dates: { fromDate: from, toDate: to } })}
          error={rangeProblemOf(dates)}
        />
      </FormSection>
    </FilterSheet>
  );
}
