/*
 * Turns customer fields of the invoice header, its summary and its change history into the Persian
 * texts of the customer card and the history sheet. The functions are pure and give a fallback
 * text for values that are missing.
 */
import { formatJalaliDateTime } from '@/core/format/dates';
import { digitsOnly, isolateCode, toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { textOf } from '@/core/server/records';

import type { CustomerChangeEntry, InvoiceSummary, OrderHeader } from '../../records';
import type { SaleRules } from '../../rules';

/**
 * The draft check comes first, so it wins if both flags are set. The server's description is used
 * only when neither is.
 */
export function stateLabelOf({ isDraft, isProforma }: SaleRules, summary: InvoiceSummary): string {
  if (isDraft) return 'پیش‌نویس';
  return isProforma ? 'پیش‌فاکتور' : (summary?.orderStateDesc ?? '');
}

/**
 * Without an ownerNetworkId the legal type isn't looked at. Any type other than 2 reads as a
 * natural person.
 */
export function customerKindLabel({ ownerNetworkId }: OrderHeader, summary: InvoiceSummary): string {
  if (!ownerNetworkId) return 'مشتری گذری';
  return textOf(summary?.legalType) === '2' ? 'مشتری حقوقی' : 'مشتری حقیقی';
}

/**
 * The code becomes text before the filter, so the number 0 isn't dropped as falsy.
 */
export function customerTitle(name: string, detailCode: OrderHeader['detailCode']): string {
  return [isolateCode(toPersianDigits(textOf(detailCode))), name.trim() || MISSING]
    .filter(Boolean)
    .join(' - ');
}

/** «۰۹۱۲ ۳۴۵ ۶۷۸۹»; a number that doesn't have eleven digits isn't grouped. */
export function groupedMobile(value: string | null | undefined): string {
  // Separators are removed before the match, so "0912-345-6789" gives 0912, 345 and 6789. The
  // slice skips the full match.
  const groups = /^(\d{4})(\d{3})(\d{4})$/.exec(digitsOnly(textOf(value)));
  return toPersianDigits(groups ? groups.slice(1).join(' ') : value || MISSING);
}

/**
 * The no-break spaces keep the date and time on one line.
 */
export function registrationTime(insertDate: OrderHeader['insertDate']): string {
  const { date, time } = formatJalaliDateTime(insertDate);
  return time ? `${date}\u00A0•\u00A0${time}` : date;
}

export function oldCustomerText({ oldValue, oldValueDisplay }: CustomerChangeEntry): string {
  return oldValue == null ? 'ثبت اولیه' : (oldValueDisplay ?? MISSING);
}
