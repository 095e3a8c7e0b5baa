/*
 * Joins the texts of scanned codes into one labelled line, isolating each code before the Persian
 * commas go between them.
 */
import { isolateCode } from '@/core/format/digits';

import type { ScannedCode } from '../payloads';

/** By attachment id. */
export type ReceiptCodes = Readonly<Record<string, readonly ScannedCode[] | undefined>>;

export function receiptCodesText(codes: readonly ScannedCode[]): string {
  return `▥ کدِ روی رسید: ${codes.map(({ text }) => isolateCode(text)).join('، ')}`;
}
