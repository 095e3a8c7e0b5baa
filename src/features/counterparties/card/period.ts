import { toServerDayStart } from '@/core/format/dates';
import { periodOf } from '@/core/format/periods';

import { dayOf, REVERSED_PERIOD } from '../rules';

export const RANGE_OPTIONS = [
  { value: 'fiscal', label: 'سال مالی جاری' },
  { value: 'last30', label: '۳۰ روز اخیر' },
  { value: 'thisMonth', label: 'این ماه' },
] as const;

type ChipPreset = (typeof RANGE_OPTIONS)[number]['value'];

interface CardDates {
  fromDate: Date | null;
  toDate: Date | null;
}

/** The ledger's period as the user chose it. */
export interface CardPeriod {
  preset: ChipPreset | 'custom';
  /** Only used for a "custom" period. */
  dates: CardDates;
}

/** The period as it is sent. If both dates are null, the server uses the current fiscal year. */
export interface CardRange {
  fromDate: string | null;
  toDate: string | null;
}

const NO_DATES: CardDates = { fromDate: null, toDate: null };

export const FISCAL_PERIOD: CardPeriod = { preset: 'fiscal', dates: NO_DATES };

/** Takes today's date at each render, since a card may stay open overnight. */
export function datesOf({ preset, dates }: CardPeriod, today: Date): CardDates {
  if (preset === 'custom') return dates;
  if (preset === 'fiscal') return NO_DATES;
  const { fromDate, toDate } = periodOf(preset, today);
  return { fromDate: dayOf(fromDate), toDate: dayOf(toDate) };
}

/** If a date is missing, or the dates are reversed, the current fiscal year is requested. */
export function rangeOfDates(dates: CardDates): CardRange {
  const { fromDate, toDate } = dates;
  return fromDate && toDate && !rangeProblemOf(dates)
    ? { fromDate: toServerDayStart(fromDate), toDate: toServerDayStart(toDate) }
    : { fromDate: null, toDate: null };
}

export function rangeProblemOf({ fromDate, toDate }: CardDates): string | undefined {
  if (fromDate && toDate)
    return toServerDayStart(fromDate) > toServerDayStart(toDate) ? REVERSED_PERIOD : undefined;
  return fromDate || toDate
    ? 'هر دو تاریخ را وارد کنید؛ تا آن زمان سال مالی جاری نمایش داده می‌شود.'
    : undefined;
}
