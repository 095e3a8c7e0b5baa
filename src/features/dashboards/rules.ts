import { formatCode, MISSING } from '@/core/format/money';
import { type ChangeView, changeView } from '@/core/format/percent';
import { type Maybe, textOf } from '@/core/server/records';

import type { CommissionSummary, DatedValues, MixEntry, SalesComparison } from './records';

export { formatMoney as count } from '@/core/format/money';
export { formatPercent as percent } from '@/core/format/percent';

/** For names, ranks, serial numbers and dates: digits aren't grouped, and a missing value becomes a dash. */
export function digits(value: Maybe<string | number>): string {
  return formatCode(textOf(value));
}

export function nameOf(value: Maybe<string | number>): string {
  return textOf(value) || MISSING;
}

/** Null if there is no previous period to compare with. */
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

/** The length of each bar, in percent of the longest. Figures below 1 never fill a bar. */
export function barLengths(figures: readonly Maybe<number>[]): number[] {
  const longest = Math.max(1, ...figures.map(figure => figure ?? 0));
  return figures.map(figure => shareOf(figure, longest));
}

/** The first entry for each key, in the order of the keys. Entries with other keys are left out. */
export function knownEntries(entries: readonly MixEntry[], keys: readonly string[]): MixEntry[] {
  return keys.flatMap(key => entries.find(entry => entry.key === key) ?? []);
}

export function valuesOf(points: readonly DatedValues[], key: string): number[] {
  return points.map(({ values }) => values?.[key] ?? 0);
}

export function commissionTotal({ approvedAmount, pendingAmount }: CommissionSummary): number {
  return approvedAmount + pendingAmount;
}
