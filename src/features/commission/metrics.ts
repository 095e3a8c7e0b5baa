import { toPersianDigits } from '@/core/format/digits';
import { formatMoney, groupDigits, MISSING } from '@/core/format/money';
import type { Maybe } from '@/core/server/records';

import { withoutDiacritics } from './rules';

export interface CommissionMetric {
  /** The metric's name in formulas and in a line's `variables`. */
  code: string;
  title?: string | null;
  /** Free text, such as «ریال» or «نسبت». */
  unit?: string | null;
}

export interface MetricLookup {
  titleOf: (code: string) => string;
  unitOf: (code: string) => string | null;
}

export function metricLookup(catalogue: readonly CommissionMetric[] = []): MetricLookup {
  const byCode = new Map(catalogue.map(metric => [metric.code, metric]));
  return {
    titleOf: code => withoutDiacritics(byCode.get(code)?.title ?? code),
    unitOf: code => byCode.get(code)?.unit ?? null,
  };
}

function isFigure(value: Maybe<number>): value is number {
  return Number.isFinite(value);
}

/** With thousands separators and without trailing zeros. A number that is rounded to zero has no sign. */
export function formatDecimal(value: Maybe<number>, digits = 2): string {
  if (!isFigure(value)) return MISSING;
  const fixed = Math.abs(value).toFixed(digits);
  const [whole, fraction = ''] = fixed.split('.');
  const decimals = fraction.replace(/0+$/, '');
  const sign = value < 0 && Number(fixed) !== 0 ? '-' : '';
  return sign + toPersianDigits(groupDigits(whole) + (decimals && `٫${decimals}`));
}

function isRatioMetric(code: string, unit: string): boolean {
  return /نسبت|درصد|ratio|percent/i.test(unit) || /achievement|ratio|rate|share|percent/i.test(code);
}

function isAmountMetric(code: string, unit: string): boolean {
  return (
    /ریال|تومان|rial/i.test(unit) || /amount|sales|collected|commission|target|actual|expected/i.test(code)
  );
}

/** The order matters: "SharePercent" is a percentage already, and "CommissionRate" a fraction, not an amount. */
export function formatMetric(code: string, value: Maybe<number>, unit: string | null): string {
  if (!isFigure(value)) return MISSING;
  if (code.endsWith('Percent')) return `${formatDecimal(value)}٪`;
  if (isRatioMetric(code, unit ?? '')) return `${formatDecimal(value * 100, 1)}٪`;
  return isAmountMetric(code, unit ?? '') ? formatMoney(value) : formatDecimal(value);
}

/** The server doesn't send the unit of a step's result. A large result can only be an amount. */
export function formatStepResult(value: Maybe<number>): string {
  return Math.abs(value ?? 0) >= 1000 ? formatMoney(value) : formatDecimal(value);
}
