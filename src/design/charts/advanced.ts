/*
 * Builds the engine's options for the advanced chart kinds. A table pairs each kind with a builder
 * for its series and a frame for its axes or map, and the shared `analyticalOption` gets that pair
 * with the dataset and the spec. The builders go through the dataset by category row, and a value
 * that can't be computed becomes null instead of a made-up number. Kinds whose points are tuples
 * rely on a fixed order of the numbers in them.
 */
import { geoBubbleSeries, geoFlowSeries, geoFrame } from './advancedGeo';
import {
  analyticalOption,
  categoryAxis,
  chartPoint,
  chartPoints,
  derivedSeries,
  dimensionPoints,
  optionSeries,
  ownValue,
  rowIndex,
  singleValues,
  valuePoints,
  valueTuples,
  type AnalyticalChart,
  type Frame,
  type SeriesBuilder,
} from './analyticalChart';
import type { ADVANCED_CHART_KINDS } from './analyticalKinds';
import {
  chartDimensionValue,
  chartValueAt,
  dimensionOf,
  type ChartDataset,
  type ChartOption,
  type ChartSeries,
  type ChartSpec,
} from './model';
import { estimateChartDensity } from './statisticsSamples';

/** Bars for the difference between each value and its target. */
const deviationSeries: SeriesBuilder = (series, dataset) => {
  // A value of 5 with a target of 7 gives a bar of -2. If either is missing, the row has null,
  // because a difference from an assumed zero would look like a real one.
  const data = chartPoints(dataset, row => {
    const value = chartValueAt(series.values, row);
    const target = chartDimensionValue(series, 'target', row);
    return value === null || target === null ? null : value - target;
  });
  return [optionSeries(series, 'bar', { data })];
};

/** The values, with lines for their lower limit, their target and their upper limit. */
const controlSeries: SeriesBuilder = (series, dataset) => [
  optionSeries(series, 'line', { data: valuePoints(dataset, series) }),
  ...['low', 'target', 'high'].map(role =>
    derivedSeries(series, role, {
      name: dimensionOf(series, role)?.label ?? role,
      type: 'line',
      silent: true,
      reference: true,
      data: dimensionPoints(dataset, series, role),
    }),
  ),
];

/** Each point has its outline in `density`. Its value has the row, and the start and the end of the outline. */
const violinSeries: SeriesBuilder = (series, dataset) => {
  // One sample of 5 gives an outline from about 1.82 to 8.18, so row 0 has the value [0, 1.82,
  // 8.18].
  const data = dataset.categories.map((_, row) => {
    const density = estimateChartDensity(series.samples?.[row] ?? []);
    // Takes the ends from the first and last outline points. Without samples there is no outline,
    // and the value is null.
    const span = density.length > 0 ? [row, density[0][0], density[density.length - 1][0]] : null;
    return { ...chartPoint(dataset, row, span), density };
  });
  return [optionSeries(series, 'custom', { data })];
};

/**
 * Each category becomes one line across all axes: first the series' own value, then its metrics in
 * order. A value of 1 with the metrics [2] and [] gives [1, 2, null], so a metric that is too
 * short still keeps its place.
 */
const parallelSeries: SeriesBuilder = (series, dataset) => {
  const metrics = metricsOf(series);
  const data = chartPoints(dataset, row => [
    chartValueAt(series.values, row),
    ...metrics.map(metric => metric.values[row] ?? null),
  ]);
  return [optionSeries(series, 'parallel', { data })];
};

/**
 * The axes must follow the order of the tuples in `parallelSeries`: the own value is dimension 0,
 * the first metric is dimension 1. Their names come from the first series alone.
 */
const parallelFrame: Frame = ({ series: [first] }) => ({
  parallel: { layout: 'horizontal' },
  parallelAxis: [first?.label ?? '', ...metricsOf(first).map(metric => metric.label)].map((name, dim) => ({
    name,
    dim,
  })),
});

/**
 * Accepts undefined because a frame is also built for a dataset without series.
 */
function metricsOf(series: ChartSeries | undefined) {
  return series?.dimensions?.filter(dimension => dimension.role === 'metric') ?? [];
}

const uprightFrame: Frame = ({ categories }, spec) => ({
  xAxis: categoryAxis(categories),
  yAxis: boundedAxis(spec),
});

/**
 * The categories stand on the vertical axis, though the tuples of these kinds still start with the
 * row index.
 */
const sidewaysFrame: Frame = ({ categories }, spec) => ({
  xAxis: boundedAxis(spec),
  yAxis: categoryAxis(categories),
});

/** Rank 1 is at the top. */
const rankFrame: Frame = ({ categories }, { max }) => ({
  xAxis: categoryAxis(categories),
  yAxis: { ...boundedAxis({ max }), inverse: true, min: 1, minInterval: 1 },
});

/**
 * A limit that isn't set is left out, so the engine chooses it from the data. The test is for
 * undefined, because a limit of 0 is a real one.
 */
function boundedAxis({ min, max }: Pick<ChartSpec, 'min' | 'max'>) {
  return { type: 'value', ...(min !== undefined && { min }), ...(max !== undefined && { max }) };
}

/**
 * `satisfies` makes the compiler demand an entry for each kind in `ADVANCED_CHART_KINDS`, while
 * the wider type allows the lookup by any string.
 */
const CHARTS: Readonly<Record<string, AnalyticalChart>> = {
  bump: { series: singleValues('line'), frame: rankFrame },
  slope: { series: singleValues('line'), frame: uprightFrame },
  deviation: { series: deviationSeries, frame: uprightFrame },
  control: { series: controlSeries, frame: uprightFrame },
  violin: { series: violinSeries, frame: uprightFrame },
  dumbbell: { series: valueTuples('custom', rowIndex, 'target', ownValue), frame: sidewaysFrame },
  'range-bar': { series: valueTuples('custom', rowIndex, 'low', 'high'), frame: sidewaysFrame },
  parallel: { series: parallelSeries, frame: parallelFrame },
  'geo-bubble': { series: geoBubbleSeries, frame: geoFrame },
  'geo-flow': { series: geoFlowSeries, frame: geoFrame },
} satisfies Record<(typeof ADVANCED_CHART_KINDS)[number], AnalyticalChart>;

/** The chart engine's option for a kind in `ADVANCED_CHART_KINDS`. */
export function buildAdvancedChartOption(
  dataset: ChartDataset,
  spec: ChartSpec,
  reducedMotion: boolean,
): ChartOption {
  // The lookup isn't checked, so the kind has to be one of the table above.
  return analyticalOption(CHARTS[spec.kind], dataset, spec, reducedMotion);
}
