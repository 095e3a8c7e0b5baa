/*
 * Tests the option builder for the analytical chart kinds through its one public function. Small
 * helpers make a dataset with a single series and take the plain values out of the built points.
 * The tables of cases then compare numbers, while the later tests cover structures: hierarchies,
 * flows, maps, calendars and colour ranges. No chart is drawn; only the option objects are
 * checked.
 */
import { buildBiChartOption } from './analytical';
import { BI_CHART_KINDS } from './analyticalKinds';
import type { ChartDataset, ChartOptionSeries, ChartSeries, ChartSpec } from './model';

const empty: ChartDataset = { categories: [], series: [] };

function datasetOf(series: Partial<ChartSeries>, rows: Partial<ChartDataset> = {}): ChartDataset {
  // One category for each value unless `rows` brings its own, so most cases need to state only the
  // values.
  const categories = series.values?.map((_, row) => `row ${row}`) ?? [];
  return { categories, ...rows, series: [{ id: 's', label: 'Sales', values: [], ...series }] };
}

/**
 * Each role becomes one dimension. An object can't hold a role twice, so the parallel case joins
 * two calls to get two metrics.
 */
function dimensions(byRole: Record<string, (number | null)[]>) {
  return Object.entries(byRole).map(([role, values]) => ({ role, label: `the ${role}`, values }));
}

function build(kind: string, dataset: ChartDataset, spec: Partial<ChartSpec> = {}) {
  return buildBiChartOption(dataset, { ...spec, kind }, false);
}

/**
 * Some points are bare values and some are objects with more fields beside `value`; this makes
 * both comparable.
 */
function valuesOf({ data }: ChartOptionSeries): unknown[] {
  return (data as unknown[]).map(point =>
    typeof point === 'object' && point && 'value' in point ? point.value : point,
  );
}

test.each(BI_CHART_KINDS)('%s does not fail on a dataset that lacks everything it needs', kind => {
  // Has a missing value, a NaN, a parent that doesn't exist and no links, with none of the
  // dimensions that some kinds read.
  const bare = datasetOf({ values: [null, Number.NaN, 3] }, { parentIds: ['nobody'], links: [] });
  // Without series in the dataset, no kind may add one of its own.
  expect(build(kind, empty).series).toEqual([]);
  expect(() => build(kind, bare)).not.toThrow();
});

// Each case lists the id, type and values of all series in drawing order. In the waterfall the
// running total is 100, 70, 70, 120, -80. A bar has the size of its change and stands on the lower
// end of it: -30 gives a bar of 30 on 70, and -200 a bar of 200 on -80. In the range area the band
// is high minus low, so 1 to 4 gives 3, and the reversed 5 to 2 gives null.
test.each<[string, Partial<ChartSeries>, [id: string, type: string, values: unknown[]][]]>([
  [
    'waterfall',
    { values: [100, -30, null, 50, -200] },
    [
      ['s:baseline', 'bar', [0, 70, 70, 70, -80]],
      ['s', 'bar', [100, 30, null, 50, 200]],
    ],
  ],
  [
    'range-area',
    { values: [3, 4], dimensions: dimensions({ low: [1, 5], high: [4, 2] }) },
    [
      ['s:baseline', 'line', [1, 5]],
      ['s', 'line', [3, null]],
      ['s:estimate', 'line', [3, 4]],
    ],
  ],
  [
    'bullet',
    { values: [8, 9], dimensions: dimensions({ target: [10] }) },
    [
      ['s', 'bar', [8, 9]],
      [
        's:target',
        'scatter',
        [
          [10, 0],
          [null, 1],
        ],
      ],
    ],
  ],
  [
    'control',
    { values: [5], dimensions: dimensions({ low: [1], target: [4] }) },
    [
      ['s', 'line', [5]],
      ['s:low', 'line', [1]],
      ['s:target', 'line', [4]],
      ['s:high', 'line', [null]],
    ],
  ],
  [
    'deviation',
    { values: [5, 6], dimensions: dimensions({ target: [7, null] }) },
    [['s', 'bar', [-2, null]]],
  ],
  ['dumbbell', { values: [5], dimensions: dimensions({ target: [7] }) }, [['s', 'custom', [[0, 7, 5]]]]],
  ['bubble', { values: [5], dimensions: dimensions({ size: [2], x: [7] }) }, [['s', 'scatter', [[7, 5, 2]]]]],
  [
    'violin',
    { values: [5, 5], samples: [[5], []] },
    [['s', 'custom', [[0, expect.closeTo(1.82), 8.18], null]]],
  ],
  [
    'parallel',
    { values: [1], dimensions: [...dimensions({ metric: [2] }), ...dimensions({ metric: [] })] },
    [['s', 'parallel', [[1, 2, null]]]],
  ],
])('%s', (kind, series, expected) => {
  const built = build(kind, datasetOf(series)).series;
  // Compares whole lists, so an extra, missing or reordered series fails too.
  expect(built.map(option => [option.id, option.type, valuesOf(option)])).toEqual(expected);
});

test('a hierarchy becomes a forest, or nothing if a parent is missing', () => {
  const rows = { categories: ['All', 'North', 'South'], categoryIds: ['all', 'n', 's'] };
  const forest = (parentIds: (string | null)[]) =>
    build('treemap', datasetOf({ values: [9, 5, 4] }, { ...rows, parentIds })).series[0].data;
  // Children are nested under their parent but keep the index of their row in the dataset. The
  // parent keeps its own 9.
  expect(forest([null, 'all', 'all'])).toEqual([
    {
      ...{ id: 'all', name: 'All', qdCategoryIndex: 0, value: 9 },
      children: [
        { id: 'n', name: 'North', qdCategoryIndex: 1, value: 5 },
        { id: 's', name: 'South', qdCategoryIndex: 2, value: 4 },
      ],
    },
  ]);
  // One unknown parent empties the whole forest, not just the branch of that row.
  expect(forest([null, 'all', 'west'])).toEqual([]);
});

test('flows that run in a circle make a graph, but no sankey', () => {
  // The two links lead from a to b and back, the smallest circle between two nodes.
  const links = [
    { source: 'a', target: 'b' },
    { source: 'b', target: 'a' },
  ];
  const circle = datasetOf({ values: [1, 2] }, { links });
  // A sankey needs flows without circles, so its nodes and links are both left empty.
  expect(build('sankey', circle).series[0]).toMatchObject({ data: [], links: [] });
  expect(build('graph', circle).series[0]).toMatchObject({
    data: [
      { id: 'a', name: 'a' },
      { id: 'b', name: 'b' },
    ],
    links: [
      { source: 'a', target: 'b', value: 1, qdCategoryIndex: 0 },
      { source: 'b', target: 'a', value: 2, qdCategoryIndex: 1 },
    ],
  });
});

test('places are only drawn on a valid map', () => {
  // The ring is closed: its last point repeats the first, as GeoJSON requires.
  const border = [
    [50, 30],
    [52, 30],
    [52, 33],
    [50, 30],
  ];
  // Only the first row can be drawn. The second has a negative weight, and the third a longitude
  // beyond 180.
  const places = datasetOf({
    values: [1, -1, 2],
    dimensions: dimensions({ x: [51, 51, 181], y: [32, 32, 32] }),
  });
  const onMap = (ring: number[][]) =>
    build('geo-bubble', {
      ...places,
      geoMap: { features: [{ geometry: { type: 'Polygon', coordinates: [ring] } }] },
    });
  // The rows that can't be drawn stay as null, so the others keep their index.
  expect(valuesOf(onMap(border).series[0])).toEqual([[51, 32, 1], null, null]);
  expect(onMap(border).geo).toEqual({ map: expect.stringMatching(/^qandor-geo-[0-9a-f]+$/), roam: false });
  // Without its last point the ring is open, which makes the map invalid: both the `geo` part and
  // the series disappear.
  expect(onMap(border.slice(0, 3))).toEqual({ animation: true, tooltip: { trigger: 'item' }, series: [] });
});

// The heatmap range includes 0 and reaches at least 1: values of 5 and 40 give 0 to 40, and -3 and
// 0 give -3 to 1. The cohort and correlation ranges stay fixed, even for values outside them.
test.each<[string, number[], [number, number]]>([
  ['heatmap', [5, 40], [0, 40]],
  ['heatmap', [0.2, 0.7], [0, 1]],
  ['heatmap', [-3, 0], [-3, 1]],
  ['cohort', [5, 400], [0, 100]],
  ['correlation', [5, 40], [-1, 1]],
])('%s colours the values %p over the range %p', (kind, values, [min, max]) => {
  expect(build(kind, datasetOf({ values })).visualMap).toMatchObject({ min, max });
});

test('a calendar runs from the first known day to the last', () => {
  // Months count from zero in `Date.UTC`, so 4 is May and 2 is March. The days are out of order
  // and one is missing, so the range can't simply come from the first and last rows.
  const timestamps = [Date.UTC(2026, 4, 2), null, Date.UTC(2026, 2, 9)];
  const option = build('calendar-heatmap', datasetOf({ values: [1, 2, 3] }, { timestamps }));
  expect(option.calendar).toMatchObject({ range: ['2026-03-09', '2026-05-02'] });
  // The row without a day keeps its place and value, with an empty date.
  expect(valuesOf(option.series[0])).toEqual([
    ['2026-05-02', 1],
    ['', 2],
    ['2026-03-09', 3],
  ]);
});

test('ranks start at one whatever the chart asks for', () => {
  // The requested minimum of 5 is ignored, but the maximum of 9 is kept.
  expect(build('bump', empty, { min: 5, max: 9 }).yAxis).toMatchObject({ inverse: true, min: 1, max: 9 });
});
