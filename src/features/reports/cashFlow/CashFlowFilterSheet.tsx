/*
 * Lets the user choose how many months the cash flow report covers. The choice is a draft in the
 * sheet's own state and reaches the report only through onApply; clearing skips the draft and
 * applies the default at once.
 */
import { useState } from 'react';

import { AppText, ChipGroup, FormSection } from '@/design';
import { type FilterOpening, FilterSheet } from '@/patterns';

import { DEFAULT_MONTHS, MONTH_CHOICES } from './rules';

/**
 * The sheet's props are spread first, so the onApply written below replaces the one inside them
 * and can add the chosen months to the call.
 */
export function CashFlowFilterSheet({ value, ...sheet }: FilterOpening<number>) {
  // The applied value only seeds the draft; a later change of it doesn't reach a sheet that is
  // already mounted.
  const [months, setMonths] = useState(value);
  return (
    <FilterSheet
      {...sheet}
      testID="sheet-cash-flow-filters"
      title="بازه گزارش جریان نقدی"
      applyLabel="نمایش گزارش"
      applySpoken="نمایش گزارش با بازه انتخاب‌شده"
      clearLabel="پیش‌فرض"
      clearSpoken="بازگشت به بازه پیش‌فرض دوازده ماهه"
      onApply={() => sheet.onApply(months)}
      onClear={() => sheet.onApply(DEFAULT_MONTHS)}
    >
      <FormSection title="تعداد ماه‌های پیش رو">
        <ChipGroup
          testID="cash-flow-months"
          accessibilityLabel="بازه گزارش به ماه"
          options={MONTH_CHOICES}
          value={months}
          onChange={setMonths}
        />
        <AppText variant="caption" tone="muted">
          مطالبات و بدهی‌های سررسیدگذشته همیشه در ردیف «سررسید گذشته» می‌آیند؛ اقلامِ دورتر از بازه در ردیف «پس
          از بازه» جمع می‌شوند.
        </AppText>
      </FormSection>
    </FilterSheet>
  );
}
