/*
 * Formats percentages and describes how a figure changed since the previous period, as a text with
 * a tone and a direction.
 */
import { MISSING, shortDecimal } from './money';

export interface ChangeView {
  text: string;
  tone: 'success' | 'danger' | 'accent' | 'muted';
  direction: 'up' | 'down' | 'flat' | 'new';
}

export function formatPercent(value: number | null | undefined, digits = 1): string {
  if (value == null || Number.isNaN(value)) return MISSING;
  const figure = shortDecimal(Math.abs(value), digits);
  // The sign depends on the rounded figure: with one decimal, -0.04 reads "۰٪", without a minus.
  return `${value < 0 && figure !== '۰' ? '-' : ''}${figure}٪`;
}

/** The badge that compares a period with the previous one; null if there is no previous one. */
export function changeView(
  change: number | null | undefined,
  hasPrevious: boolean,
  mode: 'percent' | 'points' = 'percent',
): ChangeView | null {
  if (!hasPrevious) return null;
  // A previous period exists, but no change could be given for it.
  if (change == null || Number.isNaN(change)) return { text: 'جدید', tone: 'accent', direction: 'new' };
  // Zero has to be handled before the sign is tested below, where it would count as a decrease.
  if (change === 0) return { text: 'بدون تغییر', tone: 'muted', direction: 'flat' };

  const amount = shortDecimal(Math.abs(change), 1) + (mode === 'percent' ? '٪' : ' واحد درصد');
  return change > 0
    ? { text: `▲ ${amount} افزایش`, tone: 'success', direction: 'up' }
    : { text: `▼ ${amount} کاهش`, tone: 'danger', direction: 'down' };
}
