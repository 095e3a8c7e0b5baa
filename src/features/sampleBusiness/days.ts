import { toServerDate } from '@/core/format/dates';

/** The date `daysAgo` days before today, in the server's form: 2026-03-21. A negative number gives a later day. */
export function serverDay(daysAgo: number): string {
  const day = new Date();
  day.setDate(day.getDate() - daysAgo);
  return toServerDate(day);
}

/** Like `serverDay`, but with a time, without a zone: 2026-03-21T14:05:00. */
export function serverTime(daysAgo: number, time = '10:30'): string {
  return `${serverDay(daysAgo)}T${time}:00`;
}

/** The current time in the same form. */
export function serverNow(): string {
  const now = new Date();
  return `${toServerDate(now)}T${now.toTimeString().slice(0, 8)}`;
}
