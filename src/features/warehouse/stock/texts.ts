import { toPersianDigits } from '@/core/format/digits';
import { groupDigits } from '@/core/format/money';

/** Up to so many rows are seen at a glance, and need no search field. */
export const SHORT_LIST = 5;

/** The magnitude in its shortest form, its whole part grouped: "۱٬۲۳۴٫۵". */
export function magnitudeText(value: number): string {
  const [whole, ...fraction] = String(Math.abs(value)).split('.');
  return toPersianDigits([groupDigits(whole), ...fraction].join('٫'));
}

/** "۳ انبار", or while a filter hides some, "۲ از ۳ انبار". */
export function countText(shown: number, all: number, noun: string): string {
  const part = shown < all ? `${magnitudeText(shown)} از ` : '';
  return `${part}${magnitudeText(all)} ${noun}`;
}

/** The parts that aren't empty, one after another. */
export function joined(separator: string, ...parts: (string | false | undefined)[]): string {
  return parts.filter(Boolean).join(separator);
}

/** For a line that may begin with a code or a date, which would otherwise turn all of it left to right. */
export function rightToLeft(line: string): string {
  return line && `\u200f${line}`;
}
