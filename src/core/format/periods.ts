/*
 * Turns a named preset into a range of server dates that ends today. `periodOf` looks up the
 * preset's first day in `FIRST_DAY`; months and quarters are those of the Jalali calendar.
 */
import { startOfDay, startOfMonth, startOfQuarter, subDays } from 'date-fns-jalali';

import { toServerDate } from './dates';

export type PeriodPreset = 'today' | 'last7' | 'last30' | 'thisMonth' | 'thisQuarter';

/** Both dates are server dates, and belong to the period. */
export interface PeriodRange {
  preset: PeriodPreset;
  fromDate: string;
  toDate: string;
}

export const PERIOD_PRESETS: { preset: PeriodPreset; title: string }[] = [
  { preset: 'today', title: 'امروز' },
  { preset: 'last7', title: '۷ روز اخیر' },
  { preset: 'last30', title: '۳۰ روز اخیر' },
  { preset: 'thisMonth', title: 'این ماه' },
  { preset: 'thisQuarter', title: 'فصل جاری' },
];

export const DEFAULT_PRESET: PeriodPreset = 'last30';

/**
 * Both ends count, so seven days go back only six: from 25 October to 19 October.
 */
const FIRST_DAY: Record<PeriodPreset, (today: Date) => Date> = {
  today: today => today,
  last7: today => subDays(today, 6),
  last30: today => subDays(today, 29),
  thisMonth: startOfMonth,
  thisQuarter: startOfQuarter,
};

/**
 * Both dates come from the same `now`, so a range can't straddle midnight between two readings of
 * the clock.
 */
export function periodOf(preset: PeriodPreset, now = new Date()): PeriodRange {
  const today = startOfDay(now);
  return { preset, fromDate: toServerDate(FIRST_DAY[preset](today)), toDate: toServerDate(today) };
}
