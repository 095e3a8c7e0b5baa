import { toPersianDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';

export const SELLERS_FAILED = 'دریافت فروشنده‌ها انجام نشد.';

/** An amount as the server words it, else in Rial. */
export function amountText(text: string | null | undefined, amount: number | null | undefined): string {
  return text ? toPersianDigits(text) : `${formatMoney(amount ?? 0)} ریال`;
}

export function belowMinText(min: number): string {
  return `حداقل سفارش ${toPersianDigits(min)} می‌باشد.`;
}
