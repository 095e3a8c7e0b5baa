import { chartPointId, isChartTimestamp, type ChartDataset, type ChartLink, type ChartSeries } from './model';
import { normalizeChartRange, type ChartRange } from './viewState';

/** The selection in one chart, by which the others can filter. */
export interface ChartSelection {
  /** The same in all charts that filter one another. */
  key: string;
  sourceId: string;
  categoryIds: readonly string[];
}

/** The rows inside the zoom window, measured by position or by time. */
export function chartViewIndices(dataset: ChartDataset, range: ChartRange, byTime = false): number[] {
  const { start, end } = normalizeChartRange(range);
  const places = dataset.categories
    .map((_, row) => ({ row, position: byTime ? dataset.timestamps?.[row] : row }))
    .filter((place): place is { row: number; position: number } => isChartTimestamp(place.position));
  const first = places.reduce((least, { position }) => Math.min(least, position), Infinity);
  const last = places.reduce((greatest, { position }) => Math.max(greatest, position), -Infinity);
  return places
    .filter(({ position }) => {
      // Multiplies before it divides, so that rounding doesn't exclude a row exactly on the window's edge.
      const percent = last > first ? ((position - first) * 100) / (last - first) : 0;
      return percent >= start && percent <= end;
    })
    .map(({ row }) => row);
}

/** The rows that another chart has selected; undefined if its selection doesn't affect this chart. */
export function chartCrossFilterRows(
  dataset: ChartDataset,
  selection: ChartSelection | undefined,
  sourceId: string,
  key: string | undefined,
): number[] | undefined {
  if (!selection || selection.key !== key || selection.sourceId === sourceId) return undefined;
  if (selection.categoryIds.length === 0) return undefined;
  const selected = new Set(selection.categoryIds);
  return [...dataset.categories.keys()].filter(row => selected.has(chartPointId(dataset, row)));
}

const NO_LINK: ChartLink = { source: '', target: '' };

/** The dataset with only the given rows, in the given order. */
export function chartDatasetRows(dataset: ChartDataset, rows: readonly number[]): ChartDataset {
  const { categories, categoryIds, timestamps, parentIds, links, series } = dataset;
  return {
    ...dataset,
    categories: pick(categories, rows, ''),
    ...(categoryIds && { categoryIds: rows.map(row => chartPointId(dataset, row)) }),
    ...(timestamps && { timestamps: pick(timestamps, rows, null) }),
    ...(parentIds && { parentIds: pick(parentIds, rows, null) }),
    ...(links && { links: pick(links, rows, NO_LINK) }),
    series: series.map(each => seriesRows(each, rows)),
  };
}

function seriesRows(series: ChartSeries, rows: readonly number[]): ChartSeries {
  const { values, dimensions, samples } = series;
  return {
    ...series,
    values: pick(values, rows, null),
    ...(dimensions && {
      dimensions: dimensions.map(each => ({ ...each, values: pick(each.values, rows, null) })),
    }),
    ...(samples && { samples: pick(samples, rows, []) }),
  };
}

function pick<Entry>(entries: readonly Entry[], rows: readonly number[], missing: Entry): Entry[] {
  return rows.map(row => entries[row] ?? missing);
}
