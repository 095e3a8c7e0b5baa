import { plainAmount, toPersianDigits } from '@/core/format/digits';
import { rialText } from '@/core/format/money';

import type { ItemSearchRow } from '../records';

/** A typed discount up to this is a percentage; a larger one is Rial. */
const MOST_PERCENT = 100;
const DISCOUNT_RULE = 'تا ۱۰۰ درصد است و بیشتر از آن مبلغ ریالی';

/** Keeps only the digits and points of a typed text, and makes the digits Latin. */
export function decimalsOnly(text: string): string {
  return plainAmount(text).replace(/[^\d.]/g, '');
}

/** Never negative; null if the text isn't a number. */
export function parseNumberText(text: string): number | null {
  const kept = decimalsOnly(text);
  return kept !== '' && Number.isFinite(Number(kept)) ? Number(kept) : null;
}

export function isPercentage(discount: number): boolean {
  return discount > 0 && discount <= MOST_PERCENT;
}

function percentOf(percent: number, base: number): number {
  // 1.15 % of 1,000 is computed as 11.4999…, but has to be rounded up to 12.
  return Math.round(Number(((percent * base) / 100).toFixed(6)));
}

/** A typed discount, converted to Rial. */
export function itemDiscountAmountOf(text: string, base: number): number | null {
  const value = parseNumberText(text);
  return value !== null && isPercentage(value) && base > 0 ? percentOf(value, base) : value;
}

/** The other form of a typed discount: Rial for a percentage, a percentage for Rial. */
export function discountCounterpartText(value: number, base: number | null | undefined): string {
  if (!base || !isPercentage(value)) return shareText(value, base);
  return rialText(percentOf(value, base));
}

function shareText(amount: number, base: number | null | undefined): string {
  return amount > 0 && base ? `${toPersianDigits(percentText((amount / base) * 100))}٪` : '';
}

/** A line's discount in its other form. `stored` is always Rial; `typed` is null if the field is untouched. */
export function lineDiscountHint(typed: string | null, stored: number, base: number): string {
  return typed === null
    ? shareText(stored, base)
    : discountCounterpartText(parseNumberText(typed) ?? 0, base);
}

export function discountCaption(counterpart: string): string {
  return counterpart ? `معادل ${counterpart} · ${DISCOUNT_RULE}` : DISCOUNT_RULE;
}

/** Latin digits with at most two decimals. */
export function percentText(value: number): string {
  return String(Number(Number(value).toFixed(2)));
}

export function minOrderOf({ mrq }: ItemSearchRow): number {
  return mrq && mrq > 0 ? mrq : 1;
}

/** If the seller hasn't set a base price for goods, an invoice can't change their price. */
export function isPriceLocked(service: boolean, basePrice: number | undefined): boolean {
  return !service && basePrice !== undefined && basePrice <= 0;
}

export function canResetToBasePrice(basePrice: number | undefined, price: number): boolean {
  return basePrice !== undefined && basePrice > 0 && basePrice !== price;
}
