import { AppText, ChipGroup, FormSection } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

import { DEFAULT_MONTHS, MONTH_CHOICES } from './rules';

interface CashFlowFilterSheetProps {
  visible: boolean;
  months: number;
  onApply: (months: number) => void;
  onClose: () => void;
}

export function CashFlowFilterSheet({ visible, months, onApply, onClose }: CashFlowFilterSheetProps) {
  const draft = useFilterDraft(visible, { months });
  return (
    <FilterSheet
      testID="sheet-cash-flow-filters"
      visible={visible}
      title="بازه گزارش جریان نقدی"
      draft={draft}
      applyLabel="نمایش گزارش"
      applySpoken="نمایش گزارش با بازه انتخاب‌شده"
      clearLabel="پیش‌فرض"
      clearSpoken="بازگشت به بازه پیش‌فرض دوازده ماهه"
      onApply={chosen => onApply(chosen.months)}
      onClear={() => onApply(DEFAULT_MONTHS)}
      onClose={onClose}
    >
      <FormSection title="تعداد ماه‌های پیش رو">
        <ChipGroup
          testID="cash-flow-months"
          accessibilityLabel="بازه گزارش به ماه"
          options={MONTH_CHOICES}
          value={draft.filters.months}
          onChange={chosen => draft.edit({ months: chosen })}
        />
        <AppText variant="caption" tone="muted">
          مطالبات و بدهی‌های سررسیدگذشته همیشه در ردیف «سررسید گذشته» می‌آیند؛ اقلامِ دورتر از بازه در ردیف «پس
          از بازه» جمع می‌شوند.
        </AppText>
      </FormSection>
    </FilterSheet>
  );
}
