import { isAfter, isBefore, isSameDay, startOfDay } from 'date-fns-jalali';

/** If only `from` is set, the user is still picking the range. */
export interface DateRange {
  from: Date | null;
  to: Date | null;
}

export const NO_RANGE: DateRange = { from: null, to: null };

/** The range after a day was picked. A day before the start, or any day after a complete range, starts a new one. */
export function nextRange({ from, to }: DateRange, day: Date): DateRange {
  if (!from || to || isBefore(day, startOfDay(from))) return { from: day, to: null };
  return { from, to: day };
}

export function isEndOf({ from, to }: DateRange, day: Date): boolean {
  return (from !== null && isSameDay(day, from)) || (to !== null && isSameDay(day, to));
}

export function isInside(range: DateRange, day: Date): boolean {
  const { from, to } = range;
  return from !== null && to !== null && isAfter(day, from) && isBefore(day, to) && !isEndOf(range, day);
}
