import { toPersianDigits } from '@/core/digits';
import { formatMoney } from '@/core/money';

/** An amount as the server words it, else in Rial. */
export function amountText(text: string | null | undefined, amount: number | null | undefined): string {
  return text ? toPersianDigits(text) : `${formatMoney(amount ?? 0)} ریال`;
}

export function belowMinText(min: number): string {
  return `حداقل سفارش ${toPersianDigits(min)} می‌باشد.`;
}
