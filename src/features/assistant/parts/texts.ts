import { formatMoney } from '@/core/format/money';

import type { ScannedCode } from '../payloads';

export function rialText(amount: number): string {
  return `${formatMoney(amount)} ریال`;
}

/** Keeps the pieces of a code or a date in their own order amid Persian words. */
export function fromTheLeft(code: string): string {
  return `\u2066${code}\u2069`;
}

export function receiptCodesText(codes: readonly ScannedCode[]): string {
  return `▥ کدِ روی رسید: ${codes.map(({ text }) => text).join('، ')}`;
}
