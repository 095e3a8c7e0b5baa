/*
 * Edits a draft of the statement's parameters and hands it to the caller only when its dates are
 * valid. Both buttons take the same path: tryToApply validates a form, stores the messages, and
 * calls the caller's onApply if there are none. The fiscal year is used for checking and
 * explaining the comparison period.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import type { FiscalYear } from '@/core/server/fiscalYears';
import { AppText, CheckRow, DateRangeField, FormSection } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import {
  DEFAULT_STATEMENT_FORM,
  type RangeMessages,
  type StatementForm,
  validateStatementRange,
} from './form';

interface StatementFilterSheetProps extends FilterOpening<StatementForm> {
  /**
   * Undefined when no default year is known. The comparison is then not checked against a year,
   * and the caption about it is left out.
   */
  fiscalYear: FiscalYear | undefined;
}

export function StatementFilterSheet({ value, fiscalYear, ...sheet }: StatementFilterSheetProps) {
  // The edits stay in the draft, so the statement behind the sheet does not change until the form
  // is applied.
  const { filters: form, edit } = useFilterDraft(value);
  // The messages of the last try. They stay while the user corrects the dates.
  const [messages, setMessages] = useState<RangeMessages>({});

  // Takes the form as a parameter because the defaults are applied directly, without first going
  // through the draft.
  function tryToApply(next: StatementForm) {
    const found = validateStatementRange(next, fiscalYear);
    // Replaces both messages, so one that no longer holds disappears with the next try.
    setMessages(found);
    // The result has both keys even when nothing is wrong, so the values have to be checked and
    // not the keys.
    if (!found.period && !found.compare) sheet.onApply(next);
  }

  // The caller's props are spread first, so that the onApply below replaces the caller's. In the
  // other order, the form would be applied without validation. The comparison dates may stay in
  // the form when the comparison is switched off, because statementRequestOf does not send them
  // then.
  return (
    <FilterSheet
      {...sheet}
      testID="sheet-statements-filters"
      title="پارامترهای صورت‌های مالی"
      applyLabel="نمایش گزارش"
      clearLabel="پیش‌فرض"
      clearSpoken="بازگشت به پارامترهای پیش‌فرض"
      onApply={() => tryToApply(form)}
      onClear={() => tryToApply(DEFAULT_STATEMENT_FORM)}
    >
      <FormSection title="بازه گزارش">
        <DateRangeField
          testID="input-statement-range"
          value={{ from: form.fromDate, to: form.toDate }}
          onChange={({ from, to }) => edit({ fromDate: from, toDate: to })}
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
          onChange={isBalanced => edit({ isBalanced })}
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
          onChange={withCompare => edit({ withCompare })}
        />
        {form.withCompare && (
          <DateRangeField
            testID="input-statement-compare-range"
            fromLabel="مقایسه از تاریخ"
            toLabel="مقایسه تا تاریخ"
            value={{ from: form.compareFromDate, to: form.compareToDate }}
            onChange={({ from, to }) => edit({ compareFromDate: from, compareToDate: to })}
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
