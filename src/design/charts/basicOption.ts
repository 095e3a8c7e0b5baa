/*
 * Turns a dataset and a spec into the chart engine's option. Percent stacking is first rewritten
 * as ordinary stacking of percentages, then the BI kinds are handed to their own builder, and what
 * remains is drawn as a pie or on a pair of axes. For charts with axes, `axesOf`, `axisSeries` and
 * `axisPoint` each decide by the kind "bar" which way round the axes lie, and these three
 * decisions must agree.
 */
import { buildBiChartOption } from './analytical';
import {
  chartValueAt,
  isBiChartKind,
  isChartTimestamp,
  isOnSecondAxis,
  type ChartDataset,
  type ChartOption,
  type ChartOptionSeries,
  type ChartSeries,
  type ChartSpec,
} from './model';
import { chartLegendPosition } from './specReaders';
import { normalizeStackDataset } from './statisticsSeries';

/** The chart engine's option, still without colours, fonts and direction. */
export function buildChartOption(
  dataset: ChartDataset,
  spec: ChartSpec,
  { reducedMotion = false }: { reducedMotion?: boolean } = {},
): ChartOption {
  // Has to come first, so that every later step sees percentages. `percentChart` sets
  // `percentStacked` to false, so the recursion goes just one level deep.
  if (spec.percentStacked) {
    const percent = percentChart(dataset, spec);
    return buildChartOption(percent.dataset, percent.spec, { reducedMotion });
  }
  if (isBiChartKind(spec.kind)) return buildBiChartOption(dataset, spec, reducedMotion);

  return {
    ...(spec.title !== undefined && { title: { text: spec.title } }),
    ...(chartLegendPosition(spec, dataset.series.length) && { legend: { show: true } }),
    animation: !reducedMotion,
    ...(isPieKind(spec.kind) ? pieMembers(dataset, spec) : axisMembers(dataset, spec)),
  };
}

/** Turns a percent-stacked chart into a stacked chart of percentages. Other charts stay unchanged. */
export function percentChart(
  dataset: ChartDataset,
  spec: ChartSpec,
): { dataset: ChartDataset; spec: ChartSpec } {
  if (!spec.percentStacked) return { dataset, spec };
  return {
    dataset: normalizeStackDataset(dataset, 'Source value'),
    spec: { ...spec, percentStacked: false, stacked: true },
  };
}

export function isPieKind(kind: string): boolean {
  return kind === 'pie' || kind === 'donut';
}

/**
 * Draws the first series only. Without a series, a fallback id and an empty name take its place. A
 * donut is a pie whose inner radius is 40% instead of none.
 */
function pieMembers({ categories, series: [series] }: ChartDataset, { kind }: ChartSpec): ChartOption {
  return {
    tooltip: { trigger: 'item' },
    series: [
      {
        id: series?.id ?? 'series',
        name: series?.label ?? '',
        type: 'pie',
        data: categories.map((name, row) => ({ name, value: chartValueAt(series?.values, row) })),
        radius: kind === 'pie' ? '70%' : ['40%', '70%'],
      },
    ],
  };
}

function axisMembers(dataset: ChartDataset, spec: ChartSpec): ChartOption {
  const { categories, series } = dataset;
  // A time axis gets no category list, because each point carries its own time.
  const categoryAxis =
    spec.axisType === 'time' ? { type: 'time' } : { type: 'category', data: [...categories] };
  const valueAxis = namedValueAxis(spec.valueAxisLabel);
  // The second axis must exist as soon as one series refers to index 1.
  const valueAxes = series.some(isOnSecondAxis)
    ? [valueAxis, namedValueAxis(spec.secondaryAxisLabel)]
    : valueAxis;
  return {
    tooltip: { trigger: 'axis' },
    ...axesOf(spec, categoryAxis, valueAxes),
    series: series.map(each => axisSeries(dataset, spec, each)),
  };
}

/** Only the kind "bar" has its values on the x axis. */
export function axesOf<Axis>(
  { kind }: ChartSpec,
  categoryAxis: Axis,
  valueAxis: Axis | Axis[],
): { xAxis: Axis | Axis[]; yAxis: Axis | Axis[] } {
  return kind === 'bar'
    ? { xAxis: valueAxis, yAxis: categoryAxis }
    : { xAxis: categoryAxis, yAxis: valueAxis };
}

function namedValueAxis(name: string | undefined) {
  return { type: 'value', ...(name && { name }) };
}

function axisSeries(dataset: ChartDataset, spec: ChartSpec, series: ChartSeries): ChartOptionSeries {
  // A series' own kind counts only in a combo chart, where it defaults to "column".
  const kind = spec.kind === 'combo' ? (series.kind ?? 'column') : spec.kind;
  const isSecondary = isOnSecondAxis(series);
  // Series pile up if their stack names are equal. In a combo chart, columns on the second axis
  // get `total-column-secondary`, so they mix neither with lines nor with the first axis; in a
  // plain stacked chart the name is `total`.
  return {
    id: series.id,
    name: series.label,
    type: kind === 'line' || kind === 'area' ? 'line' : 'bar',
    data: dataset.categories.map((_, row) => axisPoint(dataset, spec, series, row)),
    ...(kind === 'area' && { areaStyle: {} }),
    ...(spec.stacked === true && {
      stack: `total${spec.kind === 'combo' ? `-${kind}` : ''}${isSecondary ? '-secondary' : ''}`,
    }),
    ...(isSecondary && (spec.kind === 'bar' ? { xAxisIndex: 1 } : { yAxisIndex: 1 })),
  };
}

function axisPoint(dataset: ChartDataset, spec: ChartSpec, series: ChartSeries, row: number) {
  const value = chartValueAt(series.values, row);
  if (spec.axisType !== 'time') return value;
  const timestamp = dataset.timestamps?.[row];
  // A row without a usable time stays in the data with null, so a point's index remains its row
  // number.
  const time = isChartTimestamp(timestamp) ? timestamp : null;
  return spec.kind === 'bar' ? [value, time] : [time, value];
}
