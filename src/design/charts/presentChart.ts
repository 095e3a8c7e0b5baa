/*
 * Turns a chart request into the option object for the chart engine, laying colours, fonts, axes,
 * tooltip and reading direction over a base option. The request is first completed with defaults
 * and put through the percent conversion, then packed into one Look that the helpers read, so
 * axes, tooltip and series work from the same converted data. Pie kinds get no axes and take one
 * slice per category; other kinds get a category axis, one or two value axes and series coloured
 * by id.
 */
import { axesOf, buildChartOption, isPieKind, percentChart } from './basicOption';
import {
  chartPointId,
  chartValueAt,
  type ChartDataset,
  type ChartOption,
  type ChartOptionSeries,
  type ChartSpec,
} from './model';
import {
  chartSeriesColor,
  chartSeriesFill,
  scaledTick,
  valueAxisScales,
  type AxisScale,
  type ChartPresentation,
} from './presentation';
import { chartTooltipShared } from './specReaders';

export interface ChartRequest {
  dataset: ChartDataset;
  spec: ChartSpec;
  presentation: ChartPresentation;
  /** Whether the layout around the chart runs right to left. */
  rtl: boolean;
  /**
   * Formats the value axis ticks while words are in the chart, and the numbers in the tooltip.
   */
  formatValue: (value: number) => string;
  reducedMotion?: boolean;
  /** If false, the drawing has only lines, shapes and scaled numbers, and the caller shows the texts. */
  wordsInChart?: boolean;
}

/**
 * The request with both flags filled in. Its dataset and spec are those that came out of
 * percentChart, not the caller's own.
 */
type Look = Required<ChartRequest>;

/** The chart engine's option, with the app's colours, fonts and direction. */
export function presentChart({
  reducedMotion = false,
  wordsInChart = true,
  ...request
}: ChartRequest): ChartOption {
  // The rows keep their order and their labels: a time axis would write its own.
  const { dataset, spec } = percentChart(request.dataset, { ...request.spec, axisType: 'category' });
  const look: Look = { ...request, reducedMotion, wordsInChart, dataset, spec };
  // Title and legend are taken out here so that spreading the base doesn't carry them into the
  // result.
  const { title, legend, ...base } = buildChartOption(dataset, spec, { reducedMotion });
  const { font, size, text, space, colors } = request.presentation;
  const duration = reducedMotion ? 0 : request.presentation.duration;
  return {
    ...base,
    color: colors,
    backgroundColor: 'transparent',
    textStyle: { fontFamily: font, fontSize: size, color: text },
    animationDuration: duration,
    animationDurationUpdate: duration,
    grid: { containLabel: true, top: space, bottom: space / 2, left: space / 2, right: space / 2 },
    tooltip: tooltipOf(look),
    ...(!isPieKind(spec.kind) && axesOf(spec, categoryAxis(look), valueAxes(look))),
    series: base.series.map(series =>
      isPieKind(spec.kind) ? presentedPie(series, look) : presentedSeries(series, look),
    ),
  };
}

function valueAxes(look: Look): object | object[] {
  const [scale, secondScale] = valueAxisScales(look.dataset, look.spec);
  const axis = valueAxis(look, scale);
  // Without a series on the second axis there is no second scale, and a single axis object is
  // returned instead of a list.
  if (!secondScale) return axis;
  // One set of grid lines is enough.
  return [axis, { ...valueAxis(look, secondScale, true), splitLine: { show: false } }];
}

function valueAxis(look: Look, { divisor }: AxisScale, isSecond = false) {
  const { spec, rtl, presentation, wordsInChart, formatValue } = look;
  const line = { color: presentation.border };
  // With kind 'bar' the values run horizontally, so right to left reverses the axis. Otherwise the
  // axis stands at a side: the first one left and the second one right, swapped when rtl is true,
  // because rtl === isSecond then holds for the second.
  return {
    type: 'value',
    ...(spec.kind === 'bar'
      ? { position: isSecond ? 'top' : 'bottom', ...(rtl && { inverse: true }) }
      : { position: rtl === isSecond ? 'left' : 'right' }),
    axisLabel: {
      ...labelStyle(presentation),
      // Without words a tick is only divided: 2,500,000 with the divisor 1,000,000 is shown from
      // the quotient 2.5. The word for the divisor isn't drawn here, so the caller has to show it.
      formatter: (value: number) => (wordsInChart ? formatValue(value) : scaledTick(value, divisor)),
    },
    splitLine: { show: true, lineStyle: line },
    axisLine: { lineStyle: line },
  };
}

function categoryAxis({ dataset, spec, rtl, presentation, wordsInChart }: Look) {
  // Bars list their categories down a side, which right to left moves to the right; for other
  // kinds it reverses the axis. Without words, one label with letters is enough to hide all labels
  // of the axis.
  return {
    type: 'category',
    data: [...dataset.categories],
    ...(spec.kind === 'bar' ? { position: rtl ? 'right' : 'left' } : { inverse: rtl }),
    axisLabel: {
      ...labelStyle(presentation),
      hideOverlap: true,
      show: wordsInChart || !dataset.categories.some(hasLetters),
    },
    axisLine: { lineStyle: { color: presentation.border } },
    axisTick: { show: false },
    splitLine: { show: false },
  };
}

function labelStyle({ muted, font, size }: ChartPresentation) {
  return { color: muted, fontFamily: font, fontSize: size };
}

/** Latin letters, or any characters of the Arabic script, digits included. */
function hasLetters(label: string): boolean {
  // 'Q1' matches and '2024' doesn't, so plain years stay on the axis when words are left out.
  return /[A-Za-z\u0600-\u06FF]/.test(label);
}

function tooltipOf({ spec, presentation, formatValue, wordsInChart }: Look) {
  const { background, border, text, muted, font, size } = presentation;
  const isPie = isPieKind(spec.kind);
  // A pie has no axis to trigger on, so its tooltip belongs to the single slice. Without words the
  // tooltip box is hidden, but in the other kinds a dashed line still marks the touched place.
  return {
    trigger: isPie || !chartTooltipShared(spec) ? 'item' : 'axis',
    renderMode: 'richText',
    confine: true,
    backgroundColor: background,
    borderColor: border,
    textStyle: { color: text, fontFamily: font, fontSize: size },
    // A missing value gives an empty text, since formatValue takes only numbers.
    valueFormatter: (value: unknown) => (typeof value === 'number' ? formatValue(value) : ''),
    ...(!wordsInChart && { showContent: false }),
    ...(!wordsInChart &&
      !isPie && {
        axisPointer: {
          type: 'line',
          lineStyle: { color: muted, type: 'dashed' },
          label: { show: false },
        },
      }),
  };
}

function presentedPie(base: ChartOptionSeries, { dataset, spec, presentation }: Look): ChartOptionSeries {
  const { categories, series } = dataset;
  const values = series.find(({ id }) => id === base.id)?.values;
  // Slices are coloured by row, so the point ids take the place that series ids have in other
  // charts.
  const rowIds = categories.map((_, row) => chartPointId(dataset, row));
  // Only 'pie' is filled to the centre; the other pie kinds leave a hole of 62%. The border in the
  // background colour looks like a gap between slices.
  return {
    ...base,
    radius: spec.kind === 'pie' ? '88%' : ['62%', '88%'],
    label: { show: false },
    labelLine: { show: false },
    itemStyle: { borderColor: presentation.background, borderWidth: 2 },
    data: categories.map((name, row) => ({
      name,
      value: chartValueAt(values, row),
      itemStyle: { color: chartSeriesColor(rowIds[row], presentation.colors, rowIds) },
    })),
  };
}

function presentedSeries(base: ChartOptionSeries, { dataset, spec, presentation }: Look): ChartOptionSeries {
  const { categories, series } = dataset;
  const seriesIds = series.map(({ id }) => id);
  // The base series can have an id that the dataset doesn't contain. It then has no appearance to
  // read, and its colour comes from its id alone.
  const source = series.find(({ id }) => id === base.id);
  const color = source
    ? chartSeriesFill(source, seriesIds, presentation)
    : chartSeriesColor(base.id, presentation.colors, seriesIds);
  // The keys after the base override it, so their order matters. A line with a single category has
  // no segment to draw, and only its symbol makes the point visible. The area fill is replaced
  // only where the base already has one.
  return {
    ...base,
    itemStyle: { color },
    lineStyle: { color, width: 2 },
    ...(base.type === 'line' && {
      showSymbol: categories.length <= 1,
      symbol: 'circle',
      smooth: spec.kind === 'smooth-line',
    }),
    ...(base.areaStyle !== undefined && { areaStyle: { color, opacity: 0.08 } }),
    ...(base.type === 'bar' && { barMaxWidth: 1.5 * presentation.space }),
  };
}
