/*
 * Turns the value rules of a series into status labels per row and reports the rules that can't be
 * used. Matching and reporting share one test of usability, so a rule named in an issue is the
 * same one that matching skips. The columns are built from the matches, row by row.
 */
import {
  chartValueAt,
  isFiniteNumber,
  type ChartColumn,
  type ChartDataset,
  type ChartIssue,
  type ChartRule,
  type ChartSeries,
} from './model';

/** The first valid rule that matches the value of the row. */
export function chartRuleMatch(series: ChartSeries, row: number): ChartRule | undefined {
  const value = chartValueAt(series.values, row);
  if (value === null) return undefined;
  // The order of the rules decides: with 'gt 100' before 'gte 50', 150 gets the first and 100 the
  // second. An unusable rule is passed over and doesn't end the search.
  return series.rules?.find(rule => isUsable(rule) && matches(rule, value));
}

function isUsable({ when: { op, value, to }, label }: ChartRule): boolean {
  // A range may be a single point, as `to` can equal the lower bound. A missing `to` fails.
  const isOrdered = op !== 'between' || (isFiniteNumber(to) && to >= value);
  return isFiniteNumber(value) && label.trim() !== '' && isOrdered;
}

/**
 * The default for `to` only satisfies the types: 'between' is the one case that reads it, and
 * usable rules of that kind have a finite `to`.
 */
function matches({ when: { op, value: bound, to = bound } }: ChartRule, value: number): boolean {
  switch (op) {
    case 'lt':
      return value < bound;
    case 'lte':
      return value <= bound;
    case 'gt':
      return value > bound;
    case 'gte':
      return value >= bound;
    case 'between':
      return value >= bound && value <= to;
    default:
      return false;
  }
}

/** One column of status labels for each visible series with rules. */
export function chartRuleColumns(
  dataset: ChartDataset,
  hiddenSeriesIds: readonly string[],
  columnLabel: (seriesLabel: string) => string,
): ChartColumn[] {
  // A series with an empty rule list gets no column. Values follow the categories, so rows without
  // a match hold null and the column keeps the row count.
  return dataset.series
    .filter(({ id, rules }) => !hiddenSeriesIds.includes(id) && rules?.length)
    .map(series => ({
      id: `${series.id}:status`,
      seriesId: series.id,
      label: columnLabel(series.label),
      values: dataset.categories.map((_, row) => chartRuleMatch(series, row)?.label ?? null),
    }));
}

export function validateChartRules(dataset: ChartDataset): ChartIssue[] {
  return dataset.series
    .filter(({ rules = [] }) => !rules.every(isUsable))
    .map(({ id }) => ({
      code: 'invalid-appearance',
      seriesId: id,
      message: `Series "${id}" has a color rule without a finite bound, a label or an ordered range; it is ignored.`,
    }));
}
