import { toServerDate } from '@/core/format/dates';
import { formatMoney, wholeRial } from '@/core/format/money';
import { ORDER_STATE } from '@/core/server/orderStates';

import type { CashShare, Instalment, PaymentDetail, PaymentHeader, PaymentType, Share } from './records';

const NESIEH_DEFAULT_MAX_DAYS = 3;

/** A remainder counts as settled if it is deferred, or registered without a cheque. */
export function effectiveRemain(part: CashShare | Instalment | null | undefined): number {
  return !part || part.dueDate ? 0 : part.remain;
}

export function creditRemainOf(credit: Share | null | undefined): number {
  return credit?.list.reduce((rest, month) => rest - (month.dueDate ? month.remain : 0), credit.remain) ?? 0;
}

export function hasShares(header: PaymentHeader | null | undefined): header is PaymentHeader {
  return !!(header?.cash || header?.credit);
}

/** Why the invoice can't be made final yet; null if it can, even if too much has been paid. */
export function confirmBlockReason(header: PaymentHeader | null | undefined): string | null {
  if (!hasShares(header)) return 'ابتدا روش پرداخت را انتخاب کنید.';
  if (effectiveRemain(header.cash) > 0) return 'ماندهٔ پرداخت نقدی هنوز صفر نشده است.';
  return creditRemainOf(header.credit) > 0 ? 'ماندهٔ پرداخت اعتباری هنوز صفر نشده است.' : null;
}

const UNFINISHED_STATES: unknown[] = [
  ORDER_STATE.draft,
  ORDER_STATE.proforma,
  ORDER_STATE.canceled,
  ORDER_STATE.invoiceCanceled,
];

/** The server decides which state follows the proforma, so any state that isn't listed above is final. */
export function isFinal(orderState: string | null | undefined): boolean {
  return !!orderState && !UNFINISHED_STATES.includes(orderState);
}

export function remainderText(remain: number): string {
  if (remain > 0) return `مانده ${formatMoney(remain)}`;
  return remain < 0 ? 'بیش از مبلغ' : 'تسویه';
}

export function groupPaymentDetails(details: readonly PaymentDetail[]): Record<PaymentType, PaymentDetail[]> {
  const ofType = (type: PaymentType) => details.filter(({ paymentType }) => paymentType === type);
  return { pos: ofType('pos'), voucher: ofType('voucher'), cheque: ofType('cheque') };
}

export function sectionTotal(rows: readonly PaymentDetail[]): number | null {
  return rows.length > 0 ? rows.reduce((sum, { amount }) => sum + (Number(amount) || 0), 0) : null;
}

/** The amount paid into a cash box; 0 if there is none. */
export function cashIn(header: PaymentHeader | null | undefined): number {
  return Number(header?.cash?.cash?.amount) || 0;
}

export function paymentsIn(
  header: PaymentHeader | null | undefined,
  orderPaymentId: string,
): PaymentDetail[] {
  const parts = [...(header?.cash?.list ?? []), ...(header?.credit?.list ?? [])];
  return parts.find(part => part.orderPaymentId === orderPaymentId)?.paymentDetailList ?? [];
}

/** The unpaid remainder of an instalment. The cash share has only one, so the share's own `remain` counts. */
export function remainOf(header: PaymentHeader | null, orderPaymentId: string): number | undefined {
  const { cash, credit } = header ?? {};
  const isMeant = (part: Instalment) => part.orderPaymentId === orderPaymentId;
  return cash?.list.some(isMeant) ? cash.remain : credit?.list.find(isMeant)?.remain;
}

function hasImage({ imageName, imageNames }: PaymentDetail): boolean {
  return !!imageName || !!imageNames?.some(Boolean);
}

/** If payments need a picture, the last one must have it before the next one is added. */
export function canAddRow(
  isDraftOpen: boolean,
  remain: number,
  rows: readonly PaymentDetail[],
  needsImage: boolean,
): boolean {
  const last = rows.at(-1);
  return !isDraftOpen && remain > 0 && (!needsImage || !last || hasImage(last));
}

/** Latin digits. Null means the whole remainder, even if that changes before the payment is sent. */
export type TypedAmount = string | null;

export function amountText(typed: TypedAmount, remain: number): string {
  return typed ?? wholeRial(Math.max(remain, 0));
}

/** Both days are allowed. A missing limit means three days; null means only today. */
export function nesiehDayRange(maxDays: number | null = NESIEH_DEFAULT_MAX_DAYS, now = new Date()) {
  const last = new Date(now.getFullYear(), now.getMonth(), now.getDate() + (maxDays ?? 0), 12);
  return { min: toServerDate(now), max: toServerDate(last) };
}

export function isNesiehDayAllowed(text: string, maxDays?: number | null, now = new Date()): boolean {
  const { min, max } = nesiehDayRange(maxDays, now);
  const day = text.slice(0, 10);
  return min <= day && day <= max;
}
