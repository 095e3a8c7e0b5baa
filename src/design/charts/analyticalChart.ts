import {
  chartDimensionValue,
  chartPointId,
  chartValueAt,
  type ChartDataset,
  type ChartOption,
  type ChartOptionSeries,
  type ChartPoint,
  type ChartSeries,
  type ChartSpec,
} from './model';

/** Builds the option series for one series of the dataset. */
export type SeriesBuilder = (
  series: ChartSeries,
  dataset: ChartDataset,
  spec: ChartSpec,
) => ChartOptionSeries[];

/** Builds the rest of the option: axes, coordinate systems, visual maps. */
export type Frame = (dataset: ChartDataset, spec: ChartSpec) => Record<string, unknown>;

/** How one analytical kind is drawn. */
export interface AnalyticalChart {
  series: SeriesBuilder;
  frame: Frame;
}

export function analyticalOption(
  chart: AnalyticalChart,
  dataset: ChartDataset,
  spec: ChartSpec,
  reducedMotion: boolean,
): ChartOption {
  return {
    animation: !reducedMotion,
    tooltip: { trigger: 'item' },
    ...chart.frame(dataset, spec),
    series: dataset.series.flatMap(series => chart.series(series, dataset, spec)),
  };
}

export const VALUE_AXIS = { type: 'value' };

export function categoryAxis(categories: readonly string[] = []) {
  return { type: 'category', data: [...categories] };
}

export function chartPoint(dataset: ChartDataset, row: number, value: ChartPoint['value']): ChartPoint {
  return { name: dataset.categories[row], id: chartPointId(dataset, row), qdCategoryIndex: row, value };
}

/** One point per row, in row order. */
export function chartPoints(
  dataset: ChartDataset,
  valueAt: (row: number) => ChartPoint['value'],
): ChartPoint[] {
  return dataset.categories.map((_, row) => chartPoint(dataset, row, valueAt(row)));
}

/** The points of the series' own values. */
export function valuePoints(dataset: ChartDataset, series: ChartSeries): ChartPoint[] {
  return chartPoints(dataset, row => chartValueAt(series.values, row));
}

/** The points of the dimension with this role. */
export function dimensionPoints(dataset: ChartDataset, series: ChartSeries, role: string): ChartPoint[] {
  return chartPoints(dataset, row => chartDimensionValue(series, role, row));
}

/** The main option series for a series of the dataset. */
export function optionSeries(
  series: ChartSeries,
  type: string,
  members: Record<string, unknown>,
): ChartOptionSeries {
  return { id: series.id, name: series.label, type, ...members };
}

/** An additional option series beside the main one: a baseline, a target, an estimate. */
export function derivedSeries(
  series: ChartSeries,
  part: string,
  members: { name: string; type: string } & Record<string, unknown>,
): ChartOptionSeries {
  return { id: `${series.id}:${part}`, sourceSeriesId: series.id, ...members };
}

/** One option series per dataset series, with one value per point. */
export function singleValues(type: string, members?: Record<string, unknown>): SeriesBuilder {
  return (series, dataset) => [
    optionSeries(series, type, { ...members, data: valuePoints(dataset, series) }),
  ];
}

type NumberReader = (series: ChartSeries, row: number) => number | null;

export const ownValue: NumberReader = (series, row) => chartValueAt(series.values, row);
export const rowIndex: NumberReader = (_, row) => row;

/** One option series per dataset series, with several numbers per point: dimensions by their role, or others. */
export function valueTuples(type: string, ...members: (string | NumberReader)[]): SeriesBuilder {
  const readers = members.map(member =>
    typeof member === 'string'
      ? (series: ChartSeries, row: number) => chartDimensionValue(series, member, row)
      : member,
  );
  return (series, dataset) => {
    const data = chartPoints(dataset, row => readers.map(read => read(series, row)));
    return [optionSeries(series, type, { data })];
  };
}
