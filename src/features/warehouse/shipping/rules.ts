import { toLatinDigits } from '@/core/format/digits';
import { MOBILE_LENGTH } from '@/core/format/mobile';

import {
  canPrintDocument,
  isAwaitingInvoice,
  isReturnDocument,
  type RequisitionRow,
} from '../requisitions/rules';

export type ShippingSheetKind = 'transport' | 'invoicePrint' | 'returnPrint' | 'noInvoice';

/** An order can't be shipped before it has an invoice, even if it also has a return. */
export function transportSheetOf(row: RequisitionRow): ShippingSheetKind {
  return isAwaitingInvoice(row) ? 'noInvoice' : 'transport';
}

export function documentSheetOf(row: RequisitionRow): ShippingSheetKind {
  if (!canPrintDocument(row)) return 'noInvoice';
  return isReturnDocument(row) ? 'returnPrint' : 'invoicePrint';
}

/** Here, any text counts as a bill's number, even the "0" that the cards show as missing. */
export function transportLabelOf(row: RequisitionRow): string {
  return row.billOfLanding ? 'ویرایش بارنامه' : 'ثبت و ارسال بارنامه';
}

export function documentLabelOf(row: RequisitionRow): string {
  return isReturnDocument(row) ? 'چاپ رسید بازگشتی' : 'چاپ فاکتور';
}

/** For a buyer without a mobile number, the server stores a number that begins like this. */
const PLACEHOLDER_MOBILE_PREFIX = '0921000';

export function normalizeRecipientMobile(text: string): string {
  return toLatinDigits(text)
    .replace(/\D/g, '')
    .replace(/^0098|^98(?=\d{10}$)/, '0')
    .slice(0, MOBILE_LENGTH);
}

export function isValidRecipientMobile(text: string): boolean {
  return /^09\d{9}$/.test(text);
}

export function isPlaceholderMobile(mobile: string): boolean {
  return mobile.startsWith(PLACEHOLDER_MOBILE_PREFIX);
}

export function shouldShowMobileInput(mobile: string): boolean {
  return isPlaceholderMobile(mobile) || !isValidRecipientMobile(mobile);
}

export function invoicePrintParams(
  orderHeaderId: string,
  mobile: string,
  withVat: boolean,
  idempotencyKey: string,
) {
  return {
    orderHeaderId,
    printMode: 'printAndSms',
    mobile: normalizeRecipientMobile(mobile),
    pageSize: 'a4p',
    withVat,
    idempotencyKey,
  };
}

/** A return receipt has the same address for every paper size, so the browser would show its cached copy. */
export function uncachedAddress(address: string, now: number): string {
  return `${address}${address.includes('?') ? '&' : '?'}_=${now}`;
}
