import { ApiError } from '@/core/apiError';
import { toPersianDigits } from '@/core/digits';
import { formatMoney } from '@/core/money';

/** What to tell the user of a failure; nothing as long as there is none. */
export function errorText(failure: unknown, otherwise: string): string {
  if (!failure) return '';
  return failure instanceof ApiError ? failure.message : otherwise;
}

/** An amount as the server words it, else in Rial. */
export function amountText(text: string | null | undefined, amount: number | null | undefined): string {
  return text ? toPersianDigits(text) : `${formatMoney(amount ?? 0)} ریال`;
}

export function belowMinText(min: number): string {
  return `حداقل سفارش ${toPersianDigits(min)} می‌باشد.`;
}
