import { formatJalaliDateTime } from '@/core/format/dates';

/** A moment as the value of a summary row; none without one. */
export function dateTimeText(moment: string | null | undefined): string | null {
  const { date, time } = formatJalaliDateTime(moment);
  return moment ? `${date}  ${time}`.trim() : null;
}
