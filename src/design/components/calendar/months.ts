/*
 * Computes what a Jalali month view shows: its title and its grid of weeks, with Saturday in
 * column 0.
 */
import { addDays, getDay, getDaysInMonth, getMonth, getYear } from 'date-fns-jalali';

import { SHAMSI_MONTHS } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';

/** Saturday to Friday. */
export const WEEKDAY_LETTERS = ['ش', 'ی', 'د', 'س', 'چ', 'پ', 'ج'];
export const HOLIDAY_COLUMN = 6;

export function monthTitle(day: Date): string {
  return `${SHAMSI_MONTHS[getMonth(day)]} ${toPersianDigits(getYear(day))}`;
}

/** The month's weeks, from Saturday on; null for a day outside the month. */
export function weeksOf(firstDay: Date): (Date | null)[][] {
  // `getDay` gives 0 for Sunday, so Saturday is (6 + 1) % 7 = 0 blanks and Friday (5 + 1) % 7 = 6.
  const blanks = (getDay(firstDay) + 1) % 7;
  const length = getDaysInMonth(firstDay);
  const dayAt = (cell: number) => {
    const index = cell - blanks;
    return index >= 0 && index < length ? addDays(firstDay, index) : null;
  };
  // Six blanks and 30 days make 36 cells, rounded up to 6 weeks.
  return Array.from({ length: Math.ceil((blanks + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, column) => dayAt(week * 7 + column)),
  );
}
