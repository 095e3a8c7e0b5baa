import { formatCode, MISSING } from '@/core/format/money';
import { type ChangeView, changeView } from '@/core/format/percent';
import { type Maybe, textOf } from '@/core/server/records';

import type { CommissionSummary, DatedValues, MixEntry, SalesComparison } from './records';

export { formatMoney as count } from '@/core/format/money';
export { formatPercent as percent } from '@/core/format/percent';

/** A name, a rank, a serial number or a date as the server wrote it, never grouped; a dash where it wrote none. */
export function digits(value: Maybe<string | number>): string {
  return formatCode(textOf(value));
}

export function nameOf(value: Maybe<string | number>): string {
  return textOf(value) || MISSING;
}

/** Null without a previous period: there is nothing to compare. */
export function kpiChange(
  kpi: Maybe<SalesComparison>,
  change: Maybe<number>,
  mode: 'percent' | 'points' = 'percent',
): ChangeView | null {
  return changeView(change, !!kpi?.previous, mode);
}

export function shareOf(part: Maybe<number>, total: number): number {
  return total > 0 ? ((part ?? 0) / total) * 100 : 0;
}

export function sumOf<Entry>(entries: readonly Entry[], figureOf: (entry: Entry) => Maybe<number>): number {
  return entries.reduce((sum, entry) => sum + (figureOf(entry) ?? 0), 0);
}

/** Bars in percent of the longest. Figures below 1 never fill one. */
export function barLengths(figures: readonly Maybe<number>[]): number[] {
  const longest = Math.max(1, ...figures.map(figure => figure ?? 0));
  return figures.map(figure => shareOf(figure, longest));
}

/** The first entry of each of these keys, in their order; other keys are left out. */
export function knownEntries(entries: readonly MixEntry[], keys: readonly string[]): MixEntry[] {
  return keys.flatMap(key => entries.find(entry => entry.key === key) ?? []);
}

export function valuesOf(points: readonly DatedValues[], key: string): number[] {
  return points.map(({ values }) => values?.[key] ?? 0);
}

export function commissionTotal({ approvedAmount, pendingAmount }: CommissionSummary): number {
  return approvedAmount + pendingAmount;
}
