/*
 * Answers a StatementRequest with a sample report: a header, the columns and the rows. The dates
 * become a share of the first fiscal year, from which the line builders make the lines, once for
 * the period and once more for a comparison. Rows are paired by position, numbered and only then
 * filtered.
 */
import { differenceInCalendarDays, getYear } from 'date-fns-jalali';

import { DevFixtureRefusal } from '@/core/server/devFixtures';
import { seller } from '@/features/sampleBusiness/businesses';
import { fiscalYears } from '@/features/sampleBusiness/fiscalYears';
import { columnsOf, withTexts } from '@/features/sampleBusiness/serverTexts';

import type { StatementRequest } from '../statements/form';
import { STATEMENT_KIND, STATEMENT_LINE_TYPE, type StatementKind } from '../statements/rules';
import { balanceLines, incomeLines, type SampleLine } from './statementLines';

const [{ startFiscalDate, finishFiscalDate }] = fiscalYears;
const YEAR_START = `${startFiscalDate}T00:00:00`;
const YEAR_END = `${finishFiscalDate}T00:00:00`;

export function statementAnswer(kind: StatementKind, request: StatementRequest) {
  const { compareFromDate, compareToDate, isBalanced, includeHiddenLines } = request;
  // Each missing date is filled in separately, so a request may give only one end of the period.
  const fromDate = request.fromDate ?? YEAR_START;
  const toDate = request.toDate ?? YEAR_END;
  // The dates are compared as text, which works because both have the same year-first form. A
  // single day is a valid period.
  if (fromDate > toDate) throw new DevFixtureRefusal(422, 'بازهٔ گزارش معتبر نیست.');

  const lines = linesOf(kind, fromDate, toDate);
  // A comparison needs both dates. Without it, the header dates, the extra columns and the
  // variances are left out or null.
  const compared = compareFromDate && compareToDate ? linesOf(kind, compareFromDate, compareToDate) : null;
  const isIncome = kind === STATEMENT_KIND.incomeStatement;
  const header = {
    title: isIncome ? 'صورت سود و زیان' : 'ترازنامه',
    kind,
    measure: isIncome ? 1 : 2,
    ownerBusinessName: seller.businessName,
    fiscalYear: getYear(new Date(fromDate)),
    fromDate,
    toDate,
    compareFromDate: compared && compareFromDate,
    compareToDate: compared && compareToDate,
    isBalancedOnly: isBalanced,
    hiddenLineCount: lines.filter(({ isHidden }) => isHidden).length,
  };

  // Hidden rows are removed last. Filtering earlier would shift the positions that `compared` is
  // read by, and the row numbers.
  return {
    header: { list: [header], meta: [] },
    meta: columnsOf({
      rowNumber: 'ردیف',
      label: 'شرح',
      amountStr: 'مبلغ',
      ...(compared && { compareAmountStr: 'دورهٔ مقایسه', varianceStr: 'اختلاف' }),
    }),
    list: lines
      .map((line, place) => rowOf(line, place, compared?.[place].amount ?? null))
      .filter(({ isHidden }) => includeHiddenLines || !isHidden),
  };
}

function rowOf({ amount, ...line }: SampleLine, place: number, compareAmount: number | null) {
  // For 120 against 100 the variance is 20. A heading has no amount, so it has no variance either.
  const variance = amount === null || compareAmount === null ? null : amount - compareAmount;
  return {
    rowNumber: place + 1,
    ...line,
    isBold: line.lineType === STATEMENT_LINE_TYPE.formula,
    ...withTexts({ amount, compareAmount, variance }),
  };
}

function linesOf(kind: StatementKind, from: string, to: string): SampleLine[] {
  // Both ends count, so one day gives 1 and not 0.
  const daysOf = (first: string, last: string) =>
    differenceInCalendarDays(new Date(last), new Date(first)) + 1;
  // In a year of 365 days, a period of 73 days gives 0.2. A balance sheet ignores `from` and
  // counts from the start of the year: halfway through, its share is 0.8 + 0.2 × 0.5 = 0.9.
  const shareSince = (first: string) => daysOf(first, to) / daysOf(YEAR_START, YEAR_END);
  // The business has grown by a quarter during the year.
  return kind === STATEMENT_KIND.incomeStatement
    ? incomeLines(shareSince(from))
    : balanceLines(0.8 + 0.2 * shareSince(YEAR_START));
}
