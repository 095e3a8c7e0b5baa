import { toServerDate } from '@/core/format/dates';
import type { MenuPage } from '@/patterns';

/** Gives access to both the list and the card. */
export const CUSTOMER_CARD_PAGE: MenuPage = {
  path: '/accounting/customer-card',
  title: 'کارت حساب طرف مقابل',
};

export const REVERSED_PERIOD = 'تاریخ پایان نباید پیش از شروع باشد.';

/** The day at the start of a text such as "2026-03-05T00:00:00", as local midnight. */
export function dayOf(text: string | null | undefined): Date | null {
  const parts = /^(\d{4})-(\d{2})-(\d{2})/.exec(text ?? '');
  return parts && new Date(Number(parts[1]), Number(parts[2]) - 1, Number(parts[3]));
}

export function serverDayOf(day: Date | null): string | null {
  return day && toServerDate(day);
}
