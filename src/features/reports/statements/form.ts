/*
 * Defines the form of the statement's parameters, its checks and its translation into a request.
 * The form holds local dates, the request holds texts at the start of a day, and the checks
 * compare days without their times. validateStatementRange should run before a form is applied,
 * because statementRequestOf checks nothing.
 */
import { parseServerDate, type ServerDateInput, toServerDate, toServerDayStart } from '@/core/format/dates';
import type { FiscalYear } from '@/core/server/fiscalYears';

export interface StatementForm {
  fromDate: Date | null;
  toDate: Date | null;
  /** Count balanced documents only. */
  isBalanced: boolean;
  withCompare: boolean;
  compareFromDate: Date | null;
  compareToDate: Date | null;
}

/**
 * Also the measure for activeFilterCount: with these values it gives 0.
 */
export const DEFAULT_STATEMENT_FORM: StatementForm = {
  fromDate: null,
  toDate: null,
  isBalanced: true,
  withCompare: false,
  compareFromDate: null,
  compareToDate: null,
};

export interface StatementRequest {
  /** Always null: without dates, the server uses the default fiscal year. */
  fiscalYearId: null;
  fromDate: string | null;
  toDate: string | null;
  compareFromDate: string | null;
  compareToDate: string | null;
  isBalanced: boolean;
  includeHiddenLines: boolean;
}

export interface RangeMessages {
  period?: string;
  compare?: string;
}

export function statementRequestOf(form: StatementForm, includeHiddenLines = false): StatementRequest {
  // A missing date stays null, and the time of day is dropped: 18:00 on 2026-05-01 is sent as
  // 2026-05-01T00:00:00.
  const sent = (day: Date | null) => day && toServerDayStart(day);
  return {
    fiscalYearId: null,
    fromDate: sent(form.fromDate),
    toDate: sent(form.toDate),
    compareFromDate: form.withCompare ? sent(form.compareFromDate) : null,
    compareToDate: form.withCompare ? sent(form.compareToDate) : null,
    isBalanced: form.isBalanced,
    includeHiddenLines,
  };
}

export function activeFilterCount({ fromDate, toDate, isBalanced, withCompare }: StatementForm): number {
  // The two dates count as one filter, and `isBalanced` counts when it is off, since it is on by
  // default. With both dates set, `isBalanced` off and no comparison, the result is 2.
  return [fromDate ?? toDate, !isBalanced, withCompare].filter(Boolean).length;
}

export function validateStatementRange(
  form: StatementForm,
  fiscalYear: FiscalYear | undefined,
): RangeMessages {
  const [from, to] = [dayOf(form.fromDate), dayOf(form.toDate)];
  // A period with one open end is accepted here, as the server fills in the rest. A comparison
  // needs both ends.
  return {
    period: from && to && from > to ? 'تاریخ پایان نباید پیش از تاریخ شروع باشد.' : undefined,
    compare: form.withCompare ? compareMessageOf(form, fiscalYear) : undefined,
  };
}

function compareMessageOf(form: StatementForm, fiscalYear: FiscalYear | undefined): string | undefined {
  const [from, to] = [dayOf(form.compareFromDate), dayOf(form.compareToDate)];
  // The order matters: the checks below need both dates, and only the first problem is reported.
  if (!from || !to) return 'برای بازه مقایسه هر دو تاریخ لازم است.';
  if (from > to) return 'تاریخ پایان مقایسه نباید پیش از تاریخ شروع آن باشد.';

  // Both ends of the year are allowed. If the year or one of its dates is unknown, this check is
  // skipped.
  const [first, last] = [dayOf(fiscalYear?.startFiscalDate), dayOf(fiscalYear?.finishFiscalDate)];
  return first && last && (from < first || to > last)
    ? 'بازه مقایسه باید داخل همان سال مالی باشد.'
    : undefined;
}

/** The local day without its time, as a text that can be compared. */
function dayOf(value: ServerDateInput): string | null {
  // Dropping the time keeps 23:00 on the last day of the year inside the year.
  const date = parseServerDate(value);
  return date && toServerDate(date);
}
