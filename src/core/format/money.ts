import type { Maybe } from '../server/records';
import { digitsOnly, isolateCode, plainAmount, toPersianDigits } from './digits';

/** Shown instead of a missing amount, code or date. */
export const MISSING = '—';

export type AmountDisplayMode = 'compact' | 'exact';

const SCALES = [
  { size: 1e12, word: 'هزار میلیارد' },
  { size: 1e9, word: 'میلیارد' },
  { size: 1e6, word: 'میلیون' },
];

export function groupDigits(digits: string, separator = '٬'): string {
  return digits.replace(/\B(?=(\d{3})+$)/g, separator);
}

export function formatMoney(amount: Maybe<number>): string {
  if (amount == null || !Number.isFinite(amount)) return MISSING;
  const rounded = Math.round(amount);
  return (rounded < 0 ? '-' : '') + toPersianDigits(groupDigits(String(Math.abs(rounded))));
}

/** The exact amount with its unit, for use within a sentence. The server sends some amounts as text. */
export function rialText(amount: Maybe<number | string>): string {
  return amount == null || amount === '' ? MISSING : `${formatMoney(Number(amount))} ریال`;
}

/** "۱٫۳ میلیون": for lists and cards, where a rough amount is enough. */
export function formatMoneyCompact(amount: Maybe<number>): string {
  if (amount == null || !Number.isFinite(amount)) return MISSING;
  const magnitude = Math.abs(amount);
  const scale = SCALES.find(({ size }) => magnitude >= size);
  if (!scale) return formatMoney(amount);
  return `${amount < 0 ? '-' : ''}${shortDecimal(magnitude / scale.size, 1)} ${scale.word}`;
}

/** A positive number with at most `digits` decimals, and without trailing zeros: "۱۲٫۵", "۱۲". */
export function shortDecimal(value: number, digits: number): string {
  return toPersianDigits(String(Number(value.toFixed(digits)))).replace('.', '٫');
}

export function formatAmount(
  amount: Maybe<number>,
  kind: 'display' | 'review',
  mode: AmountDisplayMode,
): string {
  return kind === 'display' && mode === 'compact' ? formatMoneyCompact(amount) : formatMoney(amount);
}

/** For showing codes, years, and serial, account, telephone and document numbers, alone or in a line. */
export function formatCode(code: Maybe<string | number>): string {
  return isolateCode(toPersianDigits(code ?? '')) || MISSING;
}

/** The text of an amount field after each change. It keeps a decimal mark while the user types the decimals. */
export function formatMoneyInput(text: string): string {
  const typed = plainAmount(text).replace(/[^0-9.]/g, '');
  const point = typed.indexOf('.');
  const whole = groupDigits(point < 0 ? typed : typed.slice(0, point));
  return toPersianDigits(point < 0 ? whole : `${whole}٫${typed.slice(point + 1)}`);
}

/** A stored amount in whole Rial and Latin digits: the text with which its field starts. */
export function wholeRial(amount: Maybe<number | string>): string {
  const text = typeof amount === 'number' ? String(Math.trunc(amount)) : plainAmount(amount ?? '');
  return digitsOnly(text.split('.')[0]);
}

/** The server's texts have their minus sign at either end. This puts it in front. */
export function signedAmount(text: Maybe<string>): string {
  const trimmed = (text ?? '').trim();
  const magnitude = trimmed.replace(/^[-−]\s*/, '').replace(/\s*[-−]$/, '');
  return magnitude === trimmed ? trimmed : `-${magnitude}`;
}
