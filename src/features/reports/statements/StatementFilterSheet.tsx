import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import type { FiscalYear } from '@/core/server/fiscalYears';
import { AppText, CheckRow, DateRangeField, FormSection } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

import {
  DEFAULT_STATEMENT_FORM,
  type RangeMessages,
  type StatementForm,
  validateStatementRange,
} from './form';

interface StatementFilterSheetProps {
  visible: boolean;
  value: StatementForm;
  fiscalYear: FiscalYear | undefined;
  onApply: (form: StatementForm) => void;
  onClose: () => void;
}

export function StatementFilterSheet({
  visible,
  value,
  fiscalYear,
  onApply,
  onClose,
}: StatementFilterSheetProps) {
  const draft = useFilterDraft(visible, value);
  const form = draft.filters;
  // Those of the last try: they stay while the user mends the dates.
  const [messages, setMessages] = useState<RangeMessages>({});

  function tryToApply(next: StatementForm) {
    const found = validateStatementRange(next, fiscalYear);
    setMessages(found);
    if (!found.period && !found.compare) onApply(next);
  }

  return (
    <FilterSheet
      testID="sheet-statements-filters"
      visible={visible}
      title="پارامترهای صورت‌های مالی"
      draft={draft}
      applyLabel="نمایش گزارش"
      clearLabel="پیش‌فرض"
      clearSpoken="بازگشت به پارامترهای پیش‌فرض"
      onApply={tryToApply}
      onClear={() => tryToApply(DEFAULT_STATEMENT_FORM)}
      onClose={onClose}
    >
      <FormSection title="بازه گزارش">
        <DateRangeField
          testID="input-statement-range"
          value={{ from: form.fromDate, to: form.toDate }}
          onChange={({ from, to }) => draft.edit({ fromDate: from, toDate: to })}
          error={messages.period}
        />
        <AppText variant="caption" tone="muted">
          بدون تاریخ، بازه سال مالی پیش‌فرض گزارش می‌شود.
        </AppText>
      </FormSection>
      <FormSection title="اسناد">
        <CheckRow
          testID="input-statement-balanced"
          label="فقط اسناد تراز"
          checked={form.isBalanced}
          onChange={isBalanced => draft.edit({ isBalanced })}
        />
        <AppText variant="caption" tone="muted">
          اسناد ناتراز از محاسبه کنار گذاشته می‌شوند.
        </AppText>
      </FormSection>
      <FormSection title="مقایسه">
        <CheckRow
          testID="input-statement-compare"
          label="مقایسه با بازه دیگر"
          checked={form.withCompare}
          onChange={withCompare => draft.edit({ withCompare })}
        />
        {form.withCompare && (
          <DateRangeField
            testID="input-statement-compare-range"
            fromLabel="مقایسه از تاریخ"
            toLabel="مقایسه تا تاریخ"
            value={{ from: form.compareFromDate, to: form.compareToDate }}
            onChange={({ from, to }) => draft.edit({ compareFromDate: from, compareToDate: to })}
            error={messages.compare}
          />
        )}
        {form.withCompare && fiscalYear && (
          <AppText variant="caption" tone="muted">
            {`بازه مقایسه باید داخل سال مالی ${toPersianDigits(fiscalYear.fiscalYear)} باشد.`}
          </AppText>
        )}
      </FormSection>
    </FilterSheet>
  );
}
