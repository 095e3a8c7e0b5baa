import { formatJalaliDateTime } from '@/core/format/dates';

/** A date and time for a summary row; null if there is none. */
export function dateTimeText(moment: string | null | undefined): string | null {
  const { date, time } = formatJalaliDateTime(moment);
  return moment ? `${date}  ${time}`.trim() : null;
}
