import { plainAmount, toPersianDigits } from '@/core/format/digits';
import { rialText } from '@/core/format/money';

import type { ItemSearchRow } from '../records';

/** A typed discount up to this is a percentage; above it, Rial. */
const MOST_PERCENT = 100;
const DISCOUNT_RULE = 'تا ۱۰۰ درصد است و بیشتر از آن مبلغ ریالی';

/** What a number field keeps of a typed text: Latin digits and points. */
export function decimalsOnly(text: string): string {
  return plainAmount(text).replace(/[^\d.]/g, '');
}

/** Never negative; null where the text denotes no number. */
export function parseNumberText(text: string): number | null {
  const kept = decimalsOnly(text);
  return kept !== '' && Number.isFinite(Number(kept)) ? Number(kept) : null;
}

export function isPercentage(discount: number): boolean {
  return discount > 0 && discount <= MOST_PERCENT;
}

function percentOf(percent: number, base: number): number {
  // 1.15 % of 1,000 is computed as 11.4999…, and has to round up all the same.
  return Math.round(Number(((percent * base) / 100).toFixed(6)));
}

/** A typed discount in Rial. */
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

/** The other form of what a line's discount field shows. Untouched, it shows the stored Rial, however few. */
export function lineDiscountHint(typed: string | null, stored: number, base: number): string {
  return typed === null
    ? shareText(stored, base)
    : discountCounterpartText(parseNumberText(typed) ?? 0, base);
}

export function discountCaption(counterpart: string): string {
  return counterpart ? `معادل ${counterpart} · ${DISCOUNT_RULE}` : DISCOUNT_RULE;
}

/** In at most two decimals and in Latin digits, as a field starts with it. */
export function percentText(value: number): string {
  return String(Number(Number(value).toFixed(2)));
}

export function minOrderOf({ mrq }: ItemSearchRow): number {
  return mrq && mrq > 0 ? mrq : 1;
}

/** Goods for which the seller has set no base price can't be priced on an invoice. */
export function isPriceLocked(service: boolean, basePrice: number | undefined): boolean {
  return !service && basePrice !== undefined && basePrice <= 0;
}

export function canResetToBasePrice(basePrice: number | undefined, price: number): boolean {
  return basePrice !== undefined && basePrice > 0 && basePrice !== price;
}
