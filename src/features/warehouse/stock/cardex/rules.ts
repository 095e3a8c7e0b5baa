/*
 * Holds the pure rules of the cardex: the shapes of rows, filters and queries, the handling of day
 * ranges, and the texts and icons of a movement. Filters keep their dates as `Date` objects, and
 * `toIsoDay` turns them into the day texts of a query. Where the result depends on today, the
 * caller passes `now`.
 */
import { toServerDate } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { magnitudeText } from '@/core/format/quantity';
import type { DateRange, GlyphName, Tone } from '@/design';

interface CardexAmount {
  quantity?: number | null;
  quantityStr?: string | null;
}

export interface CardexAction {
  type: string;
  date: string;
  timeStr: string;
  partyName: string;
  /** The number of the document that caused the movement. */
  factorId: string;
}

export interface CardexRow extends Partial<Record<'import' | 'export' | 'balance', CardexAmount | null>> {
  action: CardexAction;
}

export interface CardexFilters extends DateRange {
  /** Null means the default year. */
  fiscalYearId: string | null;
}

/**
 * An empty id means that the choice is still missing, whereas a null date is valid and leaves that
 * side of the range open.
 */
export interface CardexQuery {
  aggregate: boolean;
  fiscalYearId: string;
  warehouseId: string;
  productId: string;
  fromDate: string | null;
  toDate: string | null;
}

export const WHOLE_YEAR: DateRange = { from: null, to: null };

export const RANGE_PRESETS = [
  { value: 'all', label: 'کل سال مالی' },
  { value: 'days30', label: '۳۰ روز اخیر' },
  { value: 'days90', label: '۹۰ روز اخیر' },
] as const;

type RangePreset = (typeof RANGE_PRESETS)[number]['value'];

const PRESET_DAYS = { days30: 30, days90: 90 };

export function toIsoDay(date: Date | null): string | null {
  return date && toServerDate(date);
}

export function presetDates(preset: RangePreset, now: Date): DateRange {
  if (preset === 'all') return WHOLE_YEAR;
  // Works on calendar parts, not milliseconds, so days of 23 or 25 hours can't shift the result.
  // `Date` carries days below 1 into earlier months: 30 days before 15 May is day -15 of May,
  // which is 15 April.
  const dayBefore = (days: number) => new Date(now.getFullYear(), now.getMonth(), now.getDate() - days);
  return { from: dayBefore(PRESET_DAYS[preset]), to: dayBefore(0) };
}

export function presetOf(range: DateRange, now: Date): RangePreset | null {
  // Compares days as text, so the time of day doesn't count. An open range becomes 'null null' on
  // both sides and is thus recognised as `all`; a range that fits no preset gives null.
  const daysOf = ({ from, to }: DateRange) => `${toIsoDay(from)} ${toIsoDay(to)}`;
  return RANGE_PRESETS.find(({ value }) => daysOf(presetDates(value, now)) === daysOf(range))?.value ?? null;
}

export function dateRangeError({ from, to }: DateRange): string | undefined {
  // The texts put the year first, as in '2024-05-15', so their order is that of the days. Equal
  // days are accepted, and a range with an open end is never inverted.
  const isInverted = from && to && toServerDate(from) > toServerDate(to);
  return isInverted ? 'تاریخ پایان نباید پیش از تاریخ شروع باشد.' : undefined;
}

export function activeCardexFilterCount({ from, to }: DateRange): number {
  // One or both dates count as a single filter; the fiscal year isn't counted.
  return from || to ? 1 : 0;
}

/**
 * The names come back in a fixed order, ready to be joined in the prompt; an empty array means
 * that the rows can be fetched.
 */
export function missingCardexParams({ fiscalYearId, warehouseId, productId }: CardexQuery): string[] {
  return [!fiscalYearId && 'سال مالی', !warehouseId && 'انبار', !productId && 'کالا'].filter(
    name => name !== false,
  );
}

/** The server's text if there is one, else the quantity with all its decimals. */
export function amountText(amount: CardexAmount | null | undefined): string {
  const { quantity, quantityStr } = amount ?? {};
  if (quantityStr) return toPersianDigits(quantityStr);
  // Zero passes this test; null, undefined, NaN and infinite values get the placeholder.
  if (typeof quantity !== 'number' || !Number.isFinite(quantity)) return MISSING;
  // The sign is added here because `magnitudeText` gives only the size: -1234.56789 becomes a
  // minus and then its digits.
  return (quantity < 0 ? '-' : '') + magnitudeText(quantity);
}

export function rowTimeText({ timeStr }: Pick<CardexAction, 'timeStr'>): string {
  return /^\d\d:\d\d$/.test(timeStr) ? toPersianDigits(timeStr) : '';
}

/** The server sends no id for the kind of a movement, only a text. */
export function movementGlyph(type: string): { icon: GlyphName; tone: Tone } {
  // The first word found decides, so the order of these tests matters for a text that has several
  // of them.
  if (type.includes('خرید')) return { icon: 'arrow-down', tone: 'success' };
  if (type.includes('فروش')) return { icon: 'cart-outline', tone: 'danger' };
  if (type.includes('انتقال')) return { icon: 'swap-horizontal', tone: 'accent' };
  return { icon: 'package-variant-closed', tone: 'neutral' };
}
