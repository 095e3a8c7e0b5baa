import { endOfMonth, getMonth, getYear, newDate, subMonths } from 'date-fns-jalali';

import { toServerDayStart } from '@/core/format/dates';

interface ShamsiYearMonth {
  year: number;
  /** Counts from 1. */
  month: number;
}

/** The first and the last day of the month, each as the time at which it begins. */
export interface MonthRange {
  fromDate: string;
  toDate: string;
}

export function currentShamsiYearMonth(now = new Date()): ShamsiYearMonth {
  return { year: getYear(now), month: getMonth(now) + 1 };
}

export function previousShamsiYearMonth(now = new Date()): ShamsiYearMonth {
  return currentShamsiYearMonth(subMonths(now, 1));
}

export function shamsiMonthRange({ year, month }: ShamsiYearMonth): MonthRange {
  const firstDay = newDate(year, month - 1, 1);
  return { fromDate: toServerDayStart(firstDay), toDate: toServerDayStart(endOfMonth(firstDay)) };
}

export function statementYears(year: number): number[] {
  return [year - 2, year - 1, year];
}
