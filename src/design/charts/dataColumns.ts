/*
 * Flattens a chart dataset into labelled columns with one entry per row, for exports and text
 * tables. chartDataColumns lays the visible series side by side, each with its main values first,
 * then its dimensions and raw samples, and puts parents and links last. toTextTable turns the same
 * columns back into rows of formatted text.
 */
import { isFiniteNumber, type ChartColumn, type ChartDataset, type ChartSeries } from './model';

/** Headers of the columns that belong to the whole dataset. */
export interface ChartColumnLabels {
  parent: string;
  source: string;
  target: string;
}

export const DEFAULT_COLUMN_LABELS: ChartColumnLabels = {
  parent: 'Parent ID',
  source: 'Source',
  target: 'Target',
};

export interface TextTable {
  headers: string[];
  rows: string[][];
}

/** All data of the dataset's rows, column by column. */
export function chartDataColumns(
  dataset: ChartDataset,
  hiddenSeriesIds: readonly string[] = [],
  labels: ChartColumnLabels = DEFAULT_COLUMN_LABELS,
): ChartColumn[] {
  const { series, parentIds, links } = dataset;
  // A hidden series takes its dimensions and samples with it. flatMap returns a new array, so the
  // pushes below leave the dataset unchanged.
  const columns = series.filter(({ id }) => !hiddenSeriesIds.includes(id)).flatMap(seriesColumns);
  if (parentIds) columns.push({ id: '__parent', label: labels.parent, values: parentIds });
  if (links) {
    columns.push(
      { id: '__source', label: labels.source, values: links.map(link => link.source) },
      { id: '__target', label: labels.target, values: links.map(link => link.target) },
    );
  }
  return columns;
}

function seriesColumns(series: ChartSeries): ChartColumn[] {
  const { id, label, values, dimensions = [] } = series;
  // Two dimensions of a series that share a role need a key, or both columns get the same id.
  return [
    { id, seriesId: id, label, values },
    ...dimensions.map(dimension => ({
      id: `${id}:${dimension.key ?? dimension.role}`,
      seriesId: id,
      label: `${label} · ${dimension.label}`,
      values: dimension.values,
    })),
    ...sampleColumns(series),
  ];
}

function sampleColumns({ id, label, samples = [], sampleLabel = label }: ChartSeries): ChartColumn[] {
  // The longest list sets the number of columns, and shorter ones are filled with null: samples
  // [4, 7] and [9] give the columns [4, 9] and [7, null]. Without samples, the count is 0 and no
  // column is added.
  const count = samples.reduce((most, sample) => Math.max(most, sample.length), 0);
  return Array.from({ length: count }, (_, position) => ({
    id: `${id}:sample:${position}`,
    seriesId: id,
    label: `${sampleLabel} · ${position + 1}`,
    values: samples.map(sample => sample[position] ?? null),
  }));
}

/** The data as a table of formatted texts, with one row per category. */
export function toTextTable(
  dataset: ChartDataset,
  formatNumber: (value: number) => string,
  headerCell = '',
): TextTable {
  const columns = chartDataColumns(dataset);
  // Null, missing and non-finite values become an empty cell, so formatNumber receives finite
  // numbers only.
  const cellText = (value: number | string | null | undefined): string => {
    if (typeof value === 'string') return value;
    return isFiniteNumber(value) ? formatNumber(value) : '';
  };
  return {
    headers: [headerCell, ...columns.map(({ label }) => label)],
    rows: dataset.categories.map((category, row) => [
      category,
      ...columns.map(({ values }) => cellText(values[row])),
    ]),
  };
}
