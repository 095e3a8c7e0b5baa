import { isFiniteNumber, type ChartSeries, type ChartSpec } from './model';

/** Up to this many points, a line is drawn in full, however narrow the chart is. */
export const CHART_SAMPLING_FLOOR = 1000;

/** Above this many points, bars and scatter points are drawn in the engine's faster mode. */
export const CHART_LARGE_THRESHOLD = 2000;

export type ChartPlot = 'line' | 'bar' | 'scatter' | 'other';

/** The settings to add to an option series; none if it is drawn in full. */
export interface ChartDrawing {
  sampling?: 'lttb' | 'average';
  large?: true;
}

const PLOTS: Readonly<Record<string, ChartPlot>> = {
  line: 'line',
  area: 'line',
  'step-line': 'line',
  'smooth-line': 'line',
  sparkline: 'line',
  'range-area': 'line',
  column: 'bar',
  bar: 'bar',
  scatter: 'scatter',
  bubble: 'scatter',
};

export function chartSeriesPlot(spec: ChartSpec, series: ChartSeries): ChartPlot {
  if (spec.kind === 'combo') return series.kind === 'line' || series.kind === 'area' ? 'line' : 'bar';
  return Object.hasOwn(PLOTS, spec.kind) ? PLOTS[spec.kind] : 'other';
}

export function chartSeriesDrawing(
  spec: ChartSpec,
  plot: ChartPlot,
  points: number,
  width: number,
): ChartDrawing {
  const sampling = spec.performance?.sampling;
  if (sampling === 'none' || plot === 'other') return {};
  if (plot !== 'line') return points > CHART_LARGE_THRESHOLD ? { large: true } : {};
  if (sampling === 'lttb' || sampling === 'average') return { sampling };

  const pixels = isFiniteNumber(width) ? width : 0;
  return points > Math.max(CHART_SAMPLING_FLOOR, 2 * pixels) ? { sampling: 'lttb' } : {};
}

/** Changes exactly when the `ChartDrawing` of a series does, which means that the chart has to be drawn again. */
export function chartDrawingKey(
  spec: ChartSpec,
  entries: readonly { plot: ChartPlot; points: number }[],
  width: number,
): string {
  return entries
    .map(({ plot, points }) => {
      const { sampling = '', large } = chartSeriesDrawing(spec, plot, points, width);
      return large ? `${sampling}L` : sampling;
    })
    .join('|');
}
