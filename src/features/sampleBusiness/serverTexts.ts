import { format, parseISO } from 'date-fns-jalali';

import { groupDigits } from '@/core/format/money';

/** An amount as the services write it: -1,250,000. */
export function moneyText(amount: number): string {
  return groupDigits(String(Math.round(amount)), ',');
}

/** A day as they write it: 1405/01/31. */
export function dayText(date: string | Date): string {
  return format(typeof date === 'string' ? parseISO(date) : date, 'yyyy/MM/dd');
}

/** Each amount twice: the number under its name, the text under the name with "Str". */
export function withTexts<Amounts extends Record<string, number | null>>(amounts: Amounts): Amounts {
  const texts = Object.entries(amounts).map(([name, amount]) => [
    `${name}Str`,
    amount === null ? '' : moneyText(amount),
  ]);
  return { ...amounts, ...Object.fromEntries(texts) };
}

/** A flat description of columns, from their headers by field. */
export function columnsOf(headers: Record<string, string>) {
  return Object.entries(headers).map(([field, headerName]) => ({ field, headerName }));
}
