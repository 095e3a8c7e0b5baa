import { toServerDate } from '@/core/format/dates';

/** The day so many days before today (negative: after it), as the server writes a day: 2026-03-21. */
export function serverDay(daysAgo: number): string {
  const day = new Date();
  day.setDate(day.getDate() - daysAgo);
  return toServerDate(day);
}

/** The same with a time of that day, without a zone: 2026-03-21T14:05:00. */
export function serverTime(daysAgo: number, time = '10:30'): string {
  return `${serverDay(daysAgo)}T${time}:00`;
}

/** This very moment, in the same form. */
export function serverNow(): string {
  const now = new Date();
  return `${toServerDate(now)}T${now.toTimeString().slice(0, 8)}`;
}
