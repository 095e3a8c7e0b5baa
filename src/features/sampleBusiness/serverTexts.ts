import { format, parseISO } from 'date-fns-jalali';

import { groupDigits } from '@/core/format/money';

/** An amount in the services' form: -1,250,000. */
export function moneyText(amount: number): string {
  return groupDigits(String(Math.round(amount)), ',');
}

/** A day in the services' form: 1405/01/31. */
export function dayText(date: string | Date): string {
  return format(typeof date === 'string' ? parseISO(date) : date, 'yyyy/MM/dd');
}

/** Adds each amount as a text, under its name with "Str". */
export function withTexts<Amounts extends Record<string, number | null>>(amounts: Amounts): Amounts {
  const texts = Object.entries(amounts).map(([name, amount]) => [
    `${name}Str`,
    amount === null ? '' : moneyText(amount),
  ]);
  return { ...amounts, ...Object.fromEntries(texts) };
}

/** The services' description of columns, made from their titles by field. */
export function columnsOf(headers: Record<string, string>) {
  return Object.entries(headers).map(([field, headerName]) => ({ field, headerName }));
}
