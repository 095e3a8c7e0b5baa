import { toPersianDigits } from '@/core/format/digits';
import { rialText } from '@/core/format/money';

export const BASKETS_FAILED = 'دریافت فهرست سبدهای خرید با خطا مواجه شد.';
export const SELLERS_FAILED = 'دریافت فروشنده‌ها انجام نشد.';

/** The server's own text of an amount; without one, the amount in Rial. */
export function amountText(text: string | null | undefined, amount: number | null | undefined): string {
  return text ? toPersianDigits(text) : rialText(amount ?? 0);
}

export function belowMinText(min: number): string {
  return `حداقل سفارش ${toPersianDigits(min)} می‌باشد.`;
}
