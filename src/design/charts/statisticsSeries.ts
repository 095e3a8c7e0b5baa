/*
 * Derives new chart datasets from the series of an existing one: a pareto order with cumulative
 * shares, a correlation for every pair of series, and stacks in percent. The functions are
 * independent of each other and build new objects without changing their input. Missing values are
 * kept apart from zeros in the results, except in the cumulative share, where they add nothing.
 */
import {
  chartPointId,
  chartValueAt,
  dimensionOf,
  isFiniteNumber,
  type ChartDataset,
  type ChartSeries,
  type ChartValues,
} from './model';
import { deviationsOf, sumOf } from './statisticsNumbers';

/** The rows sorted by the first series, largest first, with their cumulative share. */
export function createParetoDataset(dataset: ChartDataset, cumulativeLabel: string): ChartDataset {
  const [series] = dataset.series;
  if (!series) return { categories: [], series: [] };

  // A missing value ranks below every number, so its row goes to the end.
  const rank = (row: number) => chartValueAt(series.values, row) ?? -Infinity;
  // Two missing values are equal. Their difference would be NaN.
  const order = [...dataset.categories.keys()].sort((a, b) => (rank(a) === rank(b) ? 0 : rank(b) - rank(a)));
  // Values, dimensions and samples must all go through the same order, or a row would mix the data
  // of different categories.
  const ordered = (values: ChartValues) => order.map(row => values[row] ?? null);
  const values = ordered(series.values);
  return {
    categories: order.map(row => dataset.categories[row]),
    categoryIds: order.map(row => chartPointId(dataset, row)),
    series: [
      {
        ...series,
        values,
        ...(series.dimensions && {
          dimensions: series.dimensions.map(dimension => ({
            ...dimension,
            values: ordered(dimension.values),
          })),
        }),
        ...(series.samples && { samples: order.map(row => series.samples?.[row] ?? []) }),
      },
      {
        id: `${series.id}:cumulative`,
        label: cumulativeLabel,
        axis: 'secondary',
        unit: '%',
        values: cumulativeShares(values),
      },
    ],
  };
}

function cumulativeShares(values: ChartValues): number[] {
  // Negative and missing values count as 0, so the share never falls: 5, 5, -2 gives 50, 100, 100.
  const gains = values.map((_, row) => Math.max(0, chartValueAt(values, row) ?? 0));
  const total = sumOf(gains, gain => gain);
  let sum = 0;
  // The running sum depends on the rows being visited in order, after sorting.
  return gains.map(gain => {
    sum += gain;
    // If nothing is above zero, the division would give NaN.
    return total === 0 ? 0 : (sum / total) * 100;
  });
}

export interface CorrelationLabels {
  value: string;
  x: string;
  y: string;
  /** The name of the row counts behind the coefficients. */
  count: string;
}

/** The correlation of every two series, from -1 to 1, with one row per pair. */
export function createCorrelationDataset(dataset: ChartDataset, labels: CorrelationLabels): ChartDataset {
  // Pairs form a full square, including each series with itself and both orders of two series:
  // three series give nine rows. The first of the pair sets y and the second sets x.
  const pairs = dataset.series.flatMap((a, y) =>
    dataset.series.map((b, x) => ({ a, b, x, y, ...correlationOf(dataset, a, b) })),
  );
  return {
    categories: pairs.map(({ a, b }) => `${a.label} · ${b.label}`),
    categoryIds: pairs.map(({ a, b }) => `${a.id}:${b.id}`),
    series: [
      {
        id: 'correlation',
        label: labels.value,
        values: pairs.map(pair => pair.coefficient),
        dimensions: [
          { role: 'x', label: labels.x, values: pairs.map(pair => pair.x) },
          { role: 'y', label: labels.y, values: pairs.map(pair => pair.y) },
          { role: 'count', label: labels.count, values: pairs.map(pair => pair.count) },
        ],
      },
    ],
  };
}

/** Pearson's coefficient over the rows where both series have a number. */
function correlationOf({ categories }: ChartDataset, a: ChartSeries, b: ChartSeries) {
  // Rows are chosen for each pair separately, so a gap in one series doesn't cost the other pairs
  // a row.
  const rows = [...categories.keys()].filter(
    row => isFiniteNumber(a.values[row]) && isFiniteNumber(b.values[row]),
  );
  const deviationsA = deviationsOf(rows.map(row => Number(a.values[row])));
  const deviationsB = deviationsOf(rows.map(row => Number(b.values[row])));
  // Both lists come from the same rows, so equal indexes belong to the same category.
  const shared = sumOf(deviationsA, (deviation, index) => deviation * deviationsB[index]);
  // A series of equal values has length 0, and 0 / 0 is NaN. The check below turns that into null.
  const coefficient = shared / (lengthOf(deviationsA) * lengthOf(deviationsB));
  const isKnown = rows.length >= 2 && Number.isFinite(coefficient);
  // Rounding can bring a perfect correlation slightly past 1 or -1, so the result is clamped.
  return { count: rows.length, coefficient: isKnown ? Math.min(1, Math.max(-1, coefficient)) : null };
}

function lengthOf(deviations: readonly number[]): number {
  return Math.sqrt(sumOf(deviations, deviation => deviation ** 2));
}

/**
 * Each value as a percentage of its row's total on the same side of zero. The source values are kept as "raw"
 * dimensions. The next call reads those, so a dataset is never normalised twice.
 */
export function normalizeStackDataset(dataset: ChartDataset, rawLabel: string): ChartDataset {
  // Raw values win over the current ones, which may already be percentages.
  const sources = dataset.series.map(series => dimensionOf(series, 'raw')?.values ?? series.values);
  // Both totals are kept as positive sizes. For 6, 2 and -5 they are 8 and 5, so the shares are
  // 75, 25 and -100, and each keeps its sign.
  const totals = dataset.categories.map((_, row) => {
    const numbers = sources.map(source => chartValueAt(source, row) ?? 0);
    return {
      above: sumOf(numbers, number => Math.max(0, number)),
      below: sumOf(numbers, number => Math.max(0, -number)),
    };
  });
  const shareAt = (source: ChartValues, row: number) => {
    const value = chartValueAt(source, row);
    // A missing value counts as 0 in the totals but stays missing in the result.
    if (value === null) return null;
    const total = value < 0 ? totals[row].below : totals[row].above;
    // The total is 0 only if the value itself is 0, so 0 is its share.
    return total === 0 ? 0 : (value / total) * 100;
  };
  // An earlier raw dimension is replaced rather than joined by a second one; other dimensions stay
  // as they are.
  return {
    ...dataset,
    series: dataset.series.map((series, index) => ({
      ...series,
      unit: '%',
      values: dataset.categories.map((_, row) => shareAt(sources[index], row)),
      dimensions: [
        ...(series.dimensions ?? []).filter(dimension => dimension.role !== 'raw'),
        { role: 'raw', label: rawLabel, values: sources[index] },
      ],
    })),
  };
}
