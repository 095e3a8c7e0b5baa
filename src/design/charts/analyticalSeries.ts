import {
  derivedSeries,
  dimensionPoints,
  chartPoints,
  optionSeries,
  singleValues,
  valuePoints,
  type SeriesBuilder,
} from './analyticalChart';
import { flowGraph, hierarchyForest } from './analyticalStructures';
import {
  chartDimensionValue,
  chartValueAt,
  dimensionOf,
  isChartTimestamp,
  isFiniteNumber,
  isOnSecondAxis,
  type ChartSpec,
  type ChartValues,
} from './model';
import { acyclicFlow } from './structure';

/** Bars on an invisible baseline. Each one starts where the last one ended. */
export const waterfallSeries: SeriesBuilder = (series, dataset) => {
  const steps = waterfallSteps(series.values);
  const stacking = { stack: series.id, stackStrategy: 'all' };
  return [
    derivedSeries(series, 'baseline', {
      name: '',
      type: 'bar',
      silent: true,
      ...stacking,
      data: steps.map(step => step.baseline),
    }),
    optionSeries(series, 'bar', {
      ...stacking,
      data: chartPoints(dataset, row => steps[row]?.height ?? null),
    }),
  ];
};

function waterfallSteps(changes: ChartValues): { baseline: number; height: number | null }[] {
  let total = 0;
  return changes.map(change => {
    if (!isFiniteNumber(change)) return { baseline: total, height: null };
    const before = total;
    total += change;
    return { baseline: Math.min(before, total), height: Math.abs(change) };
  });
}

/** A band from "low" to "high" above an invisible line, with the estimate in front of it. */
export const rangeAreaSeries: SeriesBuilder = (series, dataset) => {
  const stacking = { stack: series.id, stackStrategy: 'all' };
  const band = chartPoints(dataset, row => {
    const low = chartDimensionValue(series, 'low', row);
    const high = chartDimensionValue(series, 'high', row);
    return low !== null && high !== null && high >= low ? high - low : null;
  });
  return [
    derivedSeries(series, 'baseline', {
      name: '',
      type: 'line',
      silent: true,
      ...stacking,
      data: dimensionPoints(dataset, series, 'low'),
    }),
    optionSeries(series, 'line', { ...stacking, areaStyle: {}, data: band }),
    derivedSeries(series, 'estimate', {
      name: series.label,
      type: 'line',
      data: valuePoints(dataset, series),
    }),
  ];
};

/** Horizontal bars, with a mark at each row's target. */
export const bulletSeries: SeriesBuilder = (series, dataset) => [
  optionSeries(series, 'bar', { barWidth: '35%', data: valuePoints(dataset, series) }),
  derivedSeries(series, 'target', {
    name: dimensionOf(series, 'target')?.label ?? '',
    type: 'scatter',
    symbol: 'rect',
    data: chartPoints(dataset, row => [chartDimensionValue(series, 'target', row), row]),
  }),
];

/** Plain values on the value axis that the series names. */
export function axisValues(type: 'bar' | 'line', members?: Record<string, unknown>): SeriesBuilder {
  return (series, dataset) => [
    optionSeries(series, type, {
      ...members,
      ...(isOnSecondAxis(series) && { yAxisIndex: 1 }),
      data: valuePoints(dataset, series),
    }),
  ];
}

/** Bars for the values, a line for their cumulative share. */
export const paretoSeries: SeriesBuilder = (series, dataset, spec) =>
  axisValues(isOnSecondAxis(series) ? 'line' : 'bar')(series, dataset, spec);

export const gaugeSeries: SeriesBuilder = (series, dataset, spec) =>
  singleValues('gauge', gaugeDomain(spec))(series, dataset, spec);

/** The range of a gauge or of a radar's axes; by default from 0 to 100. */
export function gaugeDomain({ min = 0, max = 100 }: ChartSpec): { min: number; max: number } {
  return { min, max };
}

/** All values of a series form one outline. */
export const radarSeries: SeriesBuilder = series => [
  optionSeries(series, 'radar', {
    data: [{ name: series.label, value: series.values.map((_, row) => chartValueAt(series.values, row)) }],
  }),
];

export const calendarSeries: SeriesBuilder = (series, dataset) => [
  optionSeries(series, 'heatmap', {
    coordinateSystem: 'calendar',
    data: chartPoints(dataset, row => {
      const time = dataset.timestamps?.[row];
      return [isChartTimestamp(time) ? calendarDay(time) : '', chartValueAt(series.values, row)];
    }),
  }),
];

export function calendarDay(timestamp: number): string {
  return new Date(timestamp).toISOString().slice(0, 10);
}

export function hierarchySeries(type: 'treemap' | 'sunburst'): SeriesBuilder {
  return (series, dataset) => [optionSeries(series, type, { data: hierarchyForest(dataset, series) })];
}

/** A tree has only one root, so the series itself is the parent of the top-level rows. */
export const treeSeries: SeriesBuilder = (series, dataset) => [
  optionSeries(series, 'tree', {
    data: [{ name: series.label, children: hierarchyForest(dataset, series) }],
  }),
];

/** The chart engine can't draw flows that form a cycle. */
export const sankeySeries: SeriesBuilder = (series, dataset) => [
  optionSeries(series, 'sankey', acyclicFlow(dataset) ? flowGraph(dataset, series) : { data: [], links: [] }),
];

export const flowSeries: SeriesBuilder = (series, dataset) => [
  optionSeries(series, 'graph', { layout: 'circular', symbolSize: 24, ...flowGraph(dataset, series) }),
];
