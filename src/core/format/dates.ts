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
 * Servers send ISO text: with an offset it is that instant, without one the device's local time, and a bare date is
 * midnight UTC.
 */
export function parseServerDate(value: ServerDateInput): Date | null {
  if (!value) return null;
  if (typeof value === 'string' && !/^\d{4}-\d{2}-\d{2}/.test(value)) return null;
  // Some services write seven decimals of a second; not every engine reads more than three.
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

/** A value of midnight sharp is a day without a time, so it shows none. */
export function formatJalaliDateTime(value: ServerDateInput): { date: string; time: string } {
  const date = parseServerDate(value);
  const hasTime = date !== null && (date.getHours() !== 0 || date.getMinutes() !== 0);
  return { date: formatJalaliDate(date), time: hasTime ? formatTime(date) : '' };
}

/** The local calendar day as requests carry it: Gregorian, "2026-03-05". */
export function toServerDate(date: Date): string {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

/** The same day for the services that want a time with it: "2026-03-05T00:00:00". */
export function toServerDayStart(date: Date): string {
  return `${toServerDate(date)}T00:00:00`;
}

/** The local calendar day that a text such as "2026-03-05" begins with, wherever the device is. */
export function parseServerDay(text: string | null | undefined): Date | null {
  return text ? parseServerDate(`${text.slice(0, 10)}T12:00:00`) : null;
}

/** The text a date field shows for its value. */
export function jalaliInputOf(date: Date | null | undefined): string {
  return date ? toPersianDigits(format(date, 'yyyy/MM/dd')) : '';
}

export function parseJalaliInput(text: string): Date | null {
  const parts = /^(\d{4})\/(\d{1,2})\/(\d{1,2})$/.exec(toLatinDigits(text.trim()).replace(/-/g, '/'));
  if (!parts) return null;
  const [, year, month, day] = parts;
  const canonical = `${year}/${month.padStart(2, '0')}/${day.padStart(2, '0')}`;
  const date = parse(canonical, 'yyyy/MM/dd', new Date());
  // The library carries 31 Mehr over into Aban; a day that doesn't exist is a typing mistake.
  return isValid(date) && format(date, 'yyyy/MM/dd') === canonical ? date : null;
}
