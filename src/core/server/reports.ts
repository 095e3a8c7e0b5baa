import { rightToLeft } from '../format/digits';

/** The paper sizes of printed invoices and receipts. */
export const REPORT_PAGE_SIZE_OPTIONS = [
  { value: 'a4l', label: rightToLeft('A4 افقی') },
  { value: 'a4p', label: rightToLeft('A4 عمودی') },
  { value: 'a5l', label: rightToLeft('A5 افقی') },
  { value: 'a4pu', label: rightToLeft('A4 عمودی غیر رسمی') },
  { value: 'a5lu', label: rightToLeft('A5 افقی غیر رسمی') },
] as const;

export type ReportPageSize = (typeof REPORT_PAGE_SIZE_OPTIONS)[number]['value'];

export const DEFAULT_REPORT_PAGE_SIZE: ReportPageSize = 'a4l';

/** For print requests that may send a text message: if the request arrives twice, only one message is sent. */
export function idempotencyKey(prefix: string): string {
  const random = Math.random().toString(36).slice(2, 10).padEnd(8, '0');
  return `${prefix}:${Date.now().toString(36)}-${random}`;
}
