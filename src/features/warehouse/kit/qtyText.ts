import { toLatinDigits } from '@/core/format/digits';

/** Why a step that rests on the quantities wasn't taken. */
export const QTY_NOT_SAVED = 'یکی از تعدادها ثبت نشد؛ تعدادها را بررسی و دوباره تلاش کنید.';

/** A whole number with its sign, in any digits and grouping. The empty text is 0; anything else is none. */
function parseQtyText(text: string): number | null {
  const typed = toLatinDigits(text).replace(/[٬,\s]/g, '');
  return /^(-?\d+)?$/.test(typed) ? Number(typed) : null;
}

export function clampQty(qty: number, max?: number | null): number {
  return Math.min(Math.max(qty, 0), max ?? Infinity);
}

/** What a quantity field comes to: from 0 up to `max`, or the fallback where its text is no number. */
export function clampQtyDraft(draft: string, fallback: number | null, max?: number | null): number | null {
  const qty = parseQtyText(draft);
  return qty === null ? fallback : clampQty(qty, max);
}
