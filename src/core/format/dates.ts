import { format, isValid, parse } from 'date-fns-jalali';

import { toLatinDigits, toPersianDigits } from './digits';
import { MISSING } from './money';

export const SHAMSI_MONTHS = [
  'فروردین',
  'اردیبهشت',
  'خرداد',
  'تیر',
  'مرداد',
  'شهریور',
  'مهر',
  'آبان',
  'آذر',
  'دی',
  'بهمن',
  'اسفند',
];

export type ServerDateInput = Date | string | null | undefined;

/**
 * The server sends ISO text. With an offset, it means that instant; without one, the device's local time; a date
 * without a time means midnight UTC.
 */
export function parseServerDate(value: ServerDateInput): Date | null {
  if (!value) return null;
  if (typeof value === 'string' && !/^\d{4}-\d{2}-\d{2}/.test(value)) return null;
  // Some services send seven decimals of a second, but not every JavaScript engine can read more than three.
  const date = value instanceof Date ? value : new Date(value.replace(/(\.\d{3})\d+/, '$1'));
  return isValid(date) ? date : null;
}

export function formatJalaliDate(value: ServerDateInput): string {
  return jalaliInputOf(parseServerDate(value)) || MISSING;
}

export function formatTime(value: ServerDateInput): string {
  const date = parseServerDate(value);
  return date ? toPersianDigits(format(date, 'HH:mm')) : '';
}

/** Midnight means that the value is a day without a time, so `time` is empty. */
export function formatJalaliDateTime(value: ServerDateInput): { date: string; time: string } {
  const date = parseServerDate(value);
  const hasTime = date !== null && (date.getHours() !== 0 || date.getMinutes() !== 0);
  return { date: formatJalaliDate(date), time: hasTime ? formatTime(date) : '' };
}

/** The device's local day in the format of requests: Gregorian, "2026-03-05". */
export function toServerDate(date: Date): string {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

/** The same for services that also need a time: "2026-03-05T00:00:00". */
export function toServerDayStart(date: Date): string {
  return `${toServerDate(date)}T00:00:00`;
}

/** Reads only the day at the start of a text ("2026-03-05"), so the device's time zone can't change it. */
export function parseServerDay(text: string | null | undefined): Date | null {
  return text ? parseServerDate(`${text.slice(0, 10)}T12:00:00`) : null;
}

/** The text that a date field shows for its value. */
export function jalaliInputOf(date: Date | null | undefined): string {
  return date ? toPersianDigits(format(date, 'yyyy/MM/dd')) : '';
}

export function parseJalaliInput(text: string): Date | null {
  const parts = /^(\d{4})\/(\d{1,2})\/(\d{1,2})$/.exec(toLatinDigits(text.trim()).replace(/-/g, '/'));
  if (!parts) return null;
  const [, year, month, day] = parts;
  const canonical = `${year}/${month.padStart(2, '0')}/${day.padStart(2, '0')}`;
  const date = parse(canonical, 'yyyy/MM/dd', new Date());
  // The library turns 31 Mehr into 1 Aban. Here, a day that doesn't exist is a typing mistake.
  return isValid(date) && format(date, 'yyyy/MM/dd') === canonical ? date : null;
}
