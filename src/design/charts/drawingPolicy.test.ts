/*
 * Checks the drawing policy on both sides of its limits, then the key that joins the settings of
 * all series, and the plot chosen for a kind.
 */
import { chartDrawingKey, chartSeriesDrawing, chartSeriesPlot, type ChartPlot } from './drawingPolicy';
import type { ChartSpec } from './model';

type Sampling = NonNullable<ChartSpec['performance']>['sampling'];

// A line is sampled above the larger of 1000 points and twice the width: at width 600, 1200 points
// are drawn in full and 1201 are not. A width of NaN counts as 0, which leaves the limit at 1000.
it.each<[ChartPlot, number, number, Sampling, object]>([
  ['line', 1000, 0, undefined, {}],
  ['line', 1001, NaN, 'auto', { sampling: 'lttb' }],
  ['line', 1200, 600, undefined, {}],
  ['line', 1201, 600, undefined, { sampling: 'lttb' }],
  ['line', 1_000_000, 360, 'none', {}],
  ['line', 5, 360, 'average', { sampling: 'average' }],
  ['bar', 2000, 360, undefined, {}],
  ['bar', 2001, 360, 'lttb', { large: true }],
  ['scatter', 2001, 360, undefined, { large: true }],
  ['other', 9999, 360, 'lttb', {}],
])('draws a %s of %d points at width %d under %s', (plot, points, width, sampling, drawing) => {
  const spec: ChartSpec = { kind: 'line', performance: { sampling } };
  expect(chartSeriesDrawing(spec, plot, points, width)).toEqual(drawing);
});

it('makes one key of the settings of all series', () => {
  const entries = (['line', 'line', 'bar'] as const).map(plot => ({ plot, points: 5000 }));
  expect(chartDrawingKey({ kind: 'combo' }, entries, 360)).toBe('lttb|lttb|L');
});

it('plots a combo series by its own kind', () => {
  const plotOf = (kind: string, seriesKind?: string) =>
    chartSeriesPlot({ kind }, { id: 's', label: 'S', values: [], kind: seriesKind });
  // Plain objects inherit a member called "constructor", so the last case fails if the lookup
  // accepts more than the table's own keys.
  expect([
    plotOf('combo', 'area'),
    plotOf('combo'),
    plotOf('sparkline', 'column'),
    plotOf('constructor'),
  ]).toEqual(['line', 'bar', 'line', 'other']);
});
