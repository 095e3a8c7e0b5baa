import { toPersianDigits } from '@/core/format/digits';
import { groupDigits } from '@/core/format/money';

/** Up to so many rows are seen at a glance, and need no search field. */
export const SHORT_LIST = 5;

/** The magnitude in its shortest form, its whole part grouped: "۱٬۲۳۴٫۵". */
export function magnitudeText(value: number): string {
  const [whole, ...fraction] = String(Math.abs(value)).split('.');
  return toPersianDigits([groupDigits(whole), ...fraction].join('٫'));
}

/** The parts that aren't empty, one after another. */
export function joined(separator: string, ...parts: (string | false | undefined)[]): string {
  return parts.filter(Boolean).join(separator);
}
