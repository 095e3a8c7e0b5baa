import type { Maybe } from '../server/records';
import { digitsOnly, isolateCode, plainAmount, toPersianDigits } from './digits';

/** Stands wherever an amount, a code or a date is absent. */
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

/** The exact amount with its unit, for use within a text. The server sends some as texts of digits. */
export function rialText(amount: Maybe<number | string>): string {
  return amount == null || amount === '' ? MISSING : `${formatMoney(Number(amount))} ریال`;
}

/** "۱٫۳ میلیون": for lists and cards, where the order of magnitude is what counts. */
export function formatMoneyCompact(amount: Maybe<number>): string {
  if (amount == null || !Number.isFinite(amount)) return MISSING;
  const magnitude = Math.abs(amount);
  const scale = SCALES.find(({ size }) => magnitude >= size);
  if (!scale) return formatMoney(amount);
  return `${amount < 0 ? '-' : ''}${shortDecimal(magnitude / scale.size, 1)} ${scale.word}`;
}

/** A positive number in at most so many decimals, without trailing zeros: "۱۲٫۵", "۱۲". */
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

/** Codes, serial, account and telephone numbers, years and papers' numbers, for showing, alone or in a line. */
export function formatCode(code: Maybe<string | number>): string {
  return isolateCode(toPersianDigits(code ?? '')) || MISSING;
}

/** Rewrites the text of an amount field at every change; a decimal mark stays while its decimals are typed. */
export function formatMoneyInput(text: string): string {
  const typed = plainAmount(text).replace(/[^0-9.]/g, '');
  const point = typed.indexOf('.');
  const whole = groupDigits(point < 0 ? typed : typed.slice(0, point));
  return toPersianDigits(point < 0 ? whole : `${whole}٫${typed.slice(point + 1)}`);
}

/** The whole Rial of a stored amount, in Latin digits: what its field starts with. */
export function wholeRial(amount: Maybe<number | string>): string {
  const text = typeof amount === 'number' ? String(Math.trunc(amount)) : plainAmount(amount ?? '');
  return digitsOnly(text.split('.')[0]);
}

/** Server texts carry their minus sign at either end; it belongs in front. */
export function signedAmount(text: Maybe<string>): string {
  const trimmed = (text ?? '').trim();
  const magnitude = trimmed.replace(/^[-−]\s*/, '').replace(/\s*[-−]$/, '');
  return magnitude === trimmed ? trimmed : `-${magnitude}`;
}
