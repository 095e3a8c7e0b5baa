import { toLatinDigits } from '@/core/format/digits';

/** Shown if a step needs the quantities, but one of them couldn't be saved. */
export const QTY_NOT_SAVED = 'یکی از تعدادها ثبت نشد؛ تعدادها را بررسی و دوباره تلاش کنید.';

/** Reads a whole number, with any digits, grouping and sign. An empty text is 0, any other text is null. */
function parseQtyText(text: string): number | null {
  const typed = toLatinDigits(text).replace(/[٬,\s]/g, '');
  return /^(-?\d+)?$/.test(typed) ? Number(typed) : null;
}

export function clampQty(qty: number, max?: number | null): number {
  return Math.min(Math.max(qty, 0), max ?? Infinity);
}

/** The quantity in a field's text, at least 0 and at most `max`. If the text isn't a number, the fallback. */
export function clampQtyDraft(draft: string, fallback: number | null, max?: number | null): number | null {
  const qty = parseQtyText(draft);
  return qty === null ? fallback : clampQty(qty, max);
}
