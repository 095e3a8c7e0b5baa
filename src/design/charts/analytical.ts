/*
 * Maps each plain BI chart kind to a pair of functions, one that builds the option series and one
 * that supplies the axes, coordinate system and colour scale. `buildBiChartOption` looks up the
 * pair and lets `analyticalOption` merge both results into one option. A kind without an entry
 * goes to the advanced builder with the same arguments. Factories such as `valueTuples` run once,
 * when the module loads; the functions they return run for every chart, so they must not keep data
 * between calls.
 */
import { buildAdvancedChartOption } from './advanced';
import {
  analyticalOption,
  ownValue,
  singleValues,
  valueTuples,
  type AnalyticalChart,
} from './analyticalChart';
import {
  bulletFrame,
  calendarFrame,
  categoryFrame,
  heatmapFrame,
  noFrame,
  paretoFrame,
  polarFrame,
  radarFrame,
  twoAxisFrame,
  valueFrame,
} from './analyticalFrames';
import type { ADVANCED_CHART_KINDS } from './analyticalKinds';
import {
  axisValues,
  bulletSeries,
  calendarSeries,
  flowSeries,
  gaugeSeries,
  hierarchySeries,
  paretoSeries,
  radarSeries,
  rangeAreaSeries,
  sankeySeries,
  treeSeries,
  waterfallSeries,
} from './analyticalSeries';
import type { BiChartKind, ChartDataset, ChartOption, ChartSpec } from './model';

/**
 * The kinds that the table must cover. A BI kind that is neither listed as advanced nor given an
 * entry fails to compile at the `satisfies` check.
 */
type PlainKind = Exclude<BiChartKind, (typeof ADVANCED_CHART_KINDS)[number]>;

/**
 * Each point is the tuple [x, y, value]. The value must stay at index 2, because `heatmapFrame`
 * colours by `dimension: 2`.
 */
const heatmapSeries = valueTuples('heatmap', 'x', 'y', ownValue);

/**
 * The declared type makes a lookup by string possibly undefined, which the fallback below depends
 * on, while `satisfies` still demands an entry for each plain kind.
 */
const CHARTS: Partial<Record<string, AnalyticalChart>> = {
  cohort: { series: heatmapSeries, frame: heatmapFrame([0, 100]) },
  correlation: { series: heatmapSeries, frame: heatmapFrame([-1, 1]) },
  heatmap: { series: heatmapSeries, frame: heatmapFrame() },
  'calendar-heatmap': { series: calendarSeries, frame: calendarFrame },

  scatter: { series: valueTuples('scatter', 'x', ownValue), frame: valueFrame },
  bubble: { series: valueTuples('scatter', 'x', ownValue, 'size'), frame: valueFrame },

  boxplot: { series: valueTuples('boxplot', 'low', 'q1', 'median', 'q3', 'high'), frame: categoryFrame },
  candlestick: { series: valueTuples('candlestick', 'open', 'close', 'low', 'high'), frame: categoryFrame },
  waterfall: { series: waterfallSeries, frame: categoryFrame },
  'range-area': { series: rangeAreaSeries, frame: categoryFrame },
  bullet: { series: bulletSeries, frame: bulletFrame },

  pareto: { series: paretoSeries, frame: paretoFrame },
  histogram: { series: axisValues('bar', { barCategoryGap: '0%', barGap: '0%' }), frame: twoAxisFrame },
  'step-line': { series: axisValues('line', { step: 'end' }), frame: twoAxisFrame },
  'smooth-line': { series: axisValues('line', { smooth: true }), frame: twoAxisFrame },
  sparkline: { series: axisValues('line'), frame: twoAxisFrame },
  'polar-bar': { series: axisValues('bar', { coordinateSystem: 'polar' }), frame: polarFrame },

  radar: { series: radarSeries, frame: radarFrame },
  gauge: { series: gaugeSeries, frame: noFrame },
  funnel: { series: singleValues('funnel'), frame: noFrame },
  treemap: { series: hierarchySeries('treemap'), frame: noFrame },
  sunburst: { series: hierarchySeries('sunburst'), frame: noFrame },
  tree: { series: treeSeries, frame: noFrame },
  sankey: { series: sankeySeries, frame: noFrame },
  graph: { series: flowSeries, frame: noFrame },
} satisfies Record<PlainKind, AnalyticalChart>;

/** The chart engine's option for a kind that `isBiChartKind` accepts. */
export function buildBiChartOption(
  dataset: ChartDataset,
  spec: ChartSpec,
  reducedMotion: boolean,
): ChartOption {
  const chart = CHARTS[spec.kind];
  return chart
    ? analyticalOption(chart, dataset, spec, reducedMotion)
    : buildAdvancedChartOption(dataset, spec, reducedMotion);
}
