import type { Maybe } from '../server/records';
import { toPersianDigits } from './digits';
import { groupDigits, MISSING } from './money';

/** Goods are also sold by weight and length: a quantity keeps up to three decimals, where an amount is whole. */
export function formatQuantity(value: Maybe<number>): string {
  if (typeof value !== 'number' || Number.isNaN(value)) return MISSING;
  const rounded = Number(value.toFixed(3));
  return (rounded < 0 ? '-' : '') + magnitudeText(rounded);
}

/** The magnitude in its shortest form, its whole part grouped: "۱٬۲۳۴٫۵". */
export function magnitudeText(value: number): string {
  const [whole, ...fraction] = String(Math.abs(value)).split('.');
  return toPersianDigits([groupDigits(whole), ...fraction].join('٫'));
}
