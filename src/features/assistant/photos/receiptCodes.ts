import { isolateCode } from '@/core/format/digits';

import type { ScannedCode } from '../payloads';

/** By the id of the photo on which they were read. */
export type ReceiptCodes = Readonly<Record<string, readonly ScannedCode[] | undefined>>;

export function receiptCodesText(codes: readonly ScannedCode[]): string {
  return `▥ کدِ روی رسید: ${codes.map(({ text }) => isolateCode(text)).join('، ')}`;
}
