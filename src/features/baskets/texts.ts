import { toPersianDigits } from '@/core/format/digits';
import { rialText } from '@/core/format/money';

export const BASKETS_FAILED = 'دریافت فهرست سبدهای خرید با خطا مواجه شد.';
export const SELLERS_FAILED = 'دریافت فروشنده‌ها انجام نشد.';

/** An amount as the server words it, else in Rial. */
export function amountText(text: string | null | undefined, amount: number | null | undefined): string {
  return text ? toPersianDigits(text) : rialText(amount ?? 0);
}

export function belowMinText(min: number): string {
  return `حداقل سفارش ${toPersianDigits(min)} می‌باشد.`;
}
