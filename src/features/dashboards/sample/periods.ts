/*
 * Holds the day arithmetic of the sample dashboards, where a period is a pair of server days with
 * both ends included. Strings are compared directly, and become dates only for counting, shifting
 * or Jalali display.
 */
import { addDays, differenceInCalendarDays, eachDayOfInterval } from 'date-fns-jalali';

import { formatJalaliDate, toServerDate } from '@/core/format/dates';
import { serverDay } from '@/features/sampleBusiness/days';

import type { DatedValues } from '../records';

export interface Period {
  fromDate: string;
  toDate: string;
}

/**
 * Noon without a zone is local time, so a clock change of an hour or a date-only string read as
 * UTC can't move the value to a neighbouring day.
 */
const noonOf = (day: string) => new Date(`${day.slice(0, 10)}T12:00:00`);

export function today(): Period {
  return { fromDate: serverDay(0), toDate: serverDay(0) };
}

export function isWithin(time: string, { fromDate, toDate }: Period): boolean {
  // Year-first days sort as text in date order, so no parsing is needed. The bounds must be plain
  // days, since a time in fromDate would shut out the first day.
  const day = time.slice(0, 10);
  return fromDate <= day && day <= toDate;
}

export function daysSince(time: string): number {
  // Counts calendar days, not spans of 24 hours: something from late yesterday is already 1 day
  // old.
  return differenceInCalendarDays(new Date(), noonOf(time));
}

export function jalaliDay(time: string): string {
  return formatJalaliDate(noonOf(time));
}

/** The period of the same length just before. */
export function periodBefore({ fromDate, toDate }: Period): Period {
  // The 1 includes both ends. The 10th to the 16th is 7 days long, so the result runs from the 3rd
  // to the 9th.
  const length = differenceInCalendarDays(noonOf(toDate), noonOf(fromDate)) + 1;
  const daysBefore = (days: number) => toServerDate(addDays(noonOf(fromDate), -days));
  return { fromDate: daysBefore(length), toDate: daysBefore(1) };
}

/** Each day as a period of its own, labelled by month and day. */
export function daysOf({ fromDate, toDate }: Period): (Period & { label: string })[] {
  // Cutting five characters drops the year and its separator from the label.
  return eachDayOfInterval({ start: noonOf(fromDate), end: noonOf(toDate) })
    .map(toServerDate)
    .map(day => ({ fromDate: day, toDate: day, label: jalaliDay(day).slice(5) }));
}

export function datedValues(
  period: Period,
  valuesOf: (day: Period) => Record<string, number>,
): DatedValues[] {
  // Days without activity get an entry too, so a chart has no gaps.
  return daysOf(period).map(day => ({ dateStr: day.label, values: valuesOf(day) }));
}
