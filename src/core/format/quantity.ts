import type { Maybe } from '../server/records';
import { toPersianDigits } from './digits';
import { groupDigits, MISSING } from './money';

/** Goods are also sold by weight and length, so a quantity keeps up to three decimals, unlike an amount. */
export function formatQuantity(value: Maybe<number>): string {
  if (typeof value !== 'number' || Number.isNaN(value)) return MISSING;
  const rounded = Number(value.toFixed(3));
  return (rounded < 0 ? '-' : '') + magnitudeText(rounded);
}

/** The number without its sign, with thousands separators: "۱٬۲۳۴٫۵". */
export function magnitudeText(value: number): string {
  const [whole, ...fraction] = String(Math.abs(value)).split('.');
  return toPersianDigits([groupDigits(whole), ...fraction].join('٫'));
}
