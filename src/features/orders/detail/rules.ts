/*
 * Turns an order, its items and its state history into the texts of the detail screen. The
 * functions are pure and share one convention: a null or empty value hides its line, while a
 * placeholder keeps the line visible.
 */
import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { formatCode, MISSING, rialText } from '@/core/format/money';
import { amountText, type TableRow } from '@/core/server/columns';
import { historyEntryOf } from '@/core/server/stateHistory';
import type { StatusHistoryEntry } from '@/design';

import type { OrderStateHistoryRow, OrderTrackingRow } from '../rules';
import { daysInStateView } from '../tones';

/** A line without a value isn't shown. */
interface Line {
  label: string;
  value: string | null | undefined;
}

/**
 * Only the counterparty's number and the waiting time have placeholders, so these two lines stay
 * without data. `filter(Boolean)` avoids a stray separator when only the province or only the city
 * is known.
 */
export function summaryLines(row: OrderTrackingRow): Line[] {
  return [
    { label: 'شماره فاکتور', value: isolateCode(row.invoiceNoStr) },
    { label: 'شماره فاکتور مرجع', value: isolateCode(row.refNo) },
    { label: 'شماره طرف مقابل', value: isolateCode(row.counterpartyRefNo) || '— ندارد —' },
    { label: 'نوع درخواست', value: row.orderTypeDesc },
    { label: 'کاربر ایجادکننده', value: row.userName },
    { label: 'مدت در وضعیت فعلی', value: waitingText(row) },
    { label: 'برگشتی', value: flagText(row.isRejected, 'دارد', 'ندارد') },
    { label: 'تحویل حضوری', value: flagText(row.isInPersonDelivery, 'بله', 'خیر') },
    { label: 'استان / شهر', value: [row.prev, row.city].filter(Boolean).join(' · ') },
    { label: 'مراحل طی‌شده', value: toPersianDigits(row.progressStr ?? '') },
  ];
}

/**
 * The start date is added only to a known duration; on its own it isn't shown.
 */
function waitingText(row: OrderTrackingRow): string {
  const waiting = daysInStateView(row);
  if (!waiting) return MISSING;
  const since = row.currentStateSinceStr;
  return since ? `${waiting.text} — از ${toPersianDigits(since)}` : waiting.text;
}

/**
 * `== null` catches both null and undefined, so an unknown flag hides the line instead of reading
 * as "no".
 */
function flagText(flag: boolean | null | undefined, yes: string, no: string): string | null {
  if (flag == null) return null;
  return flag ? yes : no;
}

/**
 * Zero is a real amount and keeps its line; only null and undefined hide it.
 */
export function amountLines(row: OrderTrackingRow): Line[] {
  const line = (label: string, amount: number | null | undefined) => ({
    label,
    value: amount == null ? null : rialText(amount),
  });
  return [
    line('ارزش ناخالص', row.sumGrossAmount),
    line('تخفیف', row.sumDiscount),
    line('ارزش خالص', row.netAmount),
    line('ارزش تخصیص‌یافته', row.netAssignmentAmount),
  ];
}

/** An item's numbers are quantities or amounts. Its texts are never dates, even if a code begins like one. */
export function cellText(item: TableRow, field: string): string {
  // For the field `price`, `priceStr` is tried first. `||` skips an empty text as well as null, so
  // `{ price: 1200, priceStr: '' }` still shows the number.
  const value = item[`${field}Str`] || item[field];
  // Numbers and booleans go to `amountText`, which looks the field up in the item again.
  return typeof value === 'string' ? formatCode(value) : amountText(item, field);
}

export function historyEntries(rows: readonly OrderStateHistoryRow[]): StatusHistoryEntry[] {
  return rows.map(historyEntryOf);
}
