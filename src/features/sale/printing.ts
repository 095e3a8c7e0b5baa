/*
 * Builds the names and parameters of the proforma and final invoice reports, and checks the mobile
 * number that a document is texted to. The two builders differ on purpose-built points: a proforma
 * that is only printed gets a minimal set without a key, while a final invoice gets the full set
 * in each mode.
 */
import { toLatinDigits } from '@/core/format/digits';
import { idempotencyKey, type ReportPageSize } from '@/core/server/reports';

export const PROFORMA_REPORT_NAME = 'sal_draft_invoice';
export const FINAL_REPORT_NAME = 'sal_final_invoice';

export type PrintMode = 'print' | 'sms' | 'printAndSms';

export interface ReportRequest {
  reportName: string;
  reportParams: Record<string, string | boolean>;
}

export interface DocumentDelivery {
  mode: PrintMode;
  mobile: string;
  pageSize: ReportPageSize;
  withVat: boolean;
}

/** Each report also exists without the tax. */
export function reportNameOf(name: string, withVat: boolean): string {
  // `sal_final_invoice` without tax becomes `sal_final_invoiceWithoutVat`.
  return withVat ? name : `${name}WithoutVat`;
}

export function recipientError(mode: PrintMode, mobile: string): string | undefined {
  // The number matters only if a text message is sent, so plain printing accepts an empty or
  // malformed one.
  return mode === 'print' || isValidRecipientMobile(mobile) ? undefined : 'شماره همراه معتبر وارد کنید.';
}

function isValidRecipientMobile(text: string): boolean {
  // Persian digits are converted first, since the pattern accepts Latin ones only. It needs
  // exactly 11 digits starting with 09, so a number with a country code fails.
  return /^09\d{9}$/.test(toLatinDigits(text).trim());
}

export function proformaReportParams(
  orderHeaderId: string,
  pageSize: ReportPageSize,
  withVat: boolean,
  printMode: PrintMode,
  mobile: string,
): ReportRequest['reportParams'] {
  // The tax choice, mode and mobile number are left out here; the given page size is used only in
  // this case.
  if (printMode === 'print') return { orderHeaderId, pageSize };
  // A document from a text message is read on a phone, so its page is upright.
  return {
    orderHeaderId,
    printMode,
    mobile,
    pageSize: 'a4p',
    withVat,
    idempotencyKey: idempotencyKey('proforma-ui'),
  };
}

export function finalReportParams(
  orderHeaderId: string,
  pageSize: ReportPageSize,
  withVat: boolean,
  printMode: PrintMode,
  mobile: string,
): ReportRequest['reportParams'] {
  return {
    orderHeaderId,
    pageSize,
    withVat,
    printMode,
    mobile,
    idempotencyKey: idempotencyKey('invoice-ui'),
  };
}
