/*
 * Builds the Persian texts that describe transfers, their items and their requisitions, including
 * the questions and notices around issuing and deleting. The messages reuse `transferTitleOf` and
 * `itemLabelOf`, so a change there shows in all of them. Most fields of a row may be missing, so
 * the texts have to read well without them.
 */
import { formatJalaliDate } from '@/core/format/dates';
import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';

import type { TransferItem, TransferRow } from './records';

export const STATUS_BADGES = {
  draft: { label: 'پیش نویس', tone: 'info' },
  final: { label: 'نهایی', tone: 'success' },
} as const;

/** Counts are rounded and grouped like amounts. */
export const countText = formatMoney;

export function transferTitleOf({ transferBetweenWarehouseNo: number }: TransferRow): string {
  // `== null` covers undefined as well, but lets the number 0 through.
  return number == null ? 'حواله' : `حواله ${toPersianDigits(number)}`;
}

export function itemLabelOf({ partNumber, baseItemName }: TransferItem): string {
  // Empty parts are dropped before joining, so the separator appears only between two real parts.
  return [isolateCode(partNumber), baseItemName].filter(Boolean).join(' | ') || 'این کالا';
}

/** For a requisition without a number, the server's text is only a prefix such as "RH-". */
export function requisitionTextOf(
  text: string | null | undefined,
  number: number | null | undefined,
): string | null {
  // 'X-7' is kept as it is. 'RH-' with the number 48 becomes 'RH-48', and without a number null,
  // so that no bare prefix is shown.
  if (text && /[0-9]/.test(text)) return text;
  return number == null ? null : `RH-${number}`;
}

export function requisitionTextsOf(row: TransferRow) {
  return {
    sender: isolateCode(requisitionTextOf(row.senderRequisitionNoStr, row.senderRequisitionNo)),
    receiver: isolateCode(requisitionTextOf(row.receiverRequisitionNoStr, row.receiverRequisitionNo)),
  };
}

export function finalizeMessageOf(row: TransferRow): string {
  const route = `از انبار «${row.senderWarehouseName ?? ''}» به انبار «${row.receiverWarehouseName ?? ''}»`;
  const date = formatJalaliDate(row.insertDate);
  return `${transferTitleOf(row)} ${route} با مجموع ${countText(row.totalItems)} کالا در تاریخ ${date} صادر شود؟`;
}

export function deleteTransferMessageOf(row: TransferRow): string {
  return `${transferTitleOf(row)} و همه کالاهایش حذف می‌شود و رزرو موجودی انبار مبدا آزاد می‌شود.`;
}

export function deleteItemMessageOf(row: TransferRow, item: TransferItem): string {
  return `«${itemLabelOf(item)}» از ${transferTitleOf(row)} حذف می‌شود.`;
}

export function cappedNoticeOf(asked: number, accepted: number): string | null {
  // With 10 asked and 7 accepted, the notice names 7. If all were accepted, there is nothing to
  // tell.
  return accepted < asked ? `تعداد به موجودی قابل استفاده انبار کاهش یافت: ${countText(accepted)}` : null;
}
