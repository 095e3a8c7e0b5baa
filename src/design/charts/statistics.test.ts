/*
 * Checks the functions that turn samples, cohorts and series into chart datasets, mostly with
 * small inputs whose results can be worked out by hand. The cases lean on the edges: missing and
 * non-finite values, empty groups, equal numbers and very long input.
 */
import type { ChartDataset } from './model';
import { createCohortDataset } from './statisticsCohort';
import {
  createBoxplotDataset,
  createHistogramDataset,
  createViolinDataset,
  estimateChartDensity,
} from './statisticsSamples';
import { createCorrelationDataset, createParetoDataset, normalizeStackDataset } from './statisticsSeries';

const labels = { value: 'value', x: 'x', y: 'y', count: 'count' };

/**
 * Each argument becomes a series: s0, s1 and so on. The first one sets the number of rows, so at
 * least one is needed. There are no category ids, which is why the pareto test expects row numbers
 * as ids.
 */
function datasetOf(...columns: (number | null)[][]): ChartDataset {
  const series = columns.map((values, index) => ({ id: `s${index}`, label: `S${index}`, values }));
  return { categories: columns[0].map((_, row) => `row ${row}`), series };
}

test('a density encloses an area of one', () => {
  const curve = estimateChartDensity([3, 4, 4, 9, Number.NaN], 200);
  // Positions are evenly spaced, so the first step serves for the whole sum. NaN must be dropped,
  // or the area would be NaN too.
  const step = curve[1][0] - curve[0][0];
  expect(curve.reduce((area, [, density]) => area + density * step, 0)).toBeCloseTo(1, 2);
});

test.each<[number[], number | undefined, number, number]>([
  [[5], undefined, 48, 1.82],
  [[5], 3, 8, 1.82],
  [[5], 20.7, 20, 1.82],
  [[0.1, 0.1, 0.1], 500, 200, -2.4527],
])('the density of %p with %p points', (samples, requested, count, start) => {
  const curve = estimateChartDensity(samples, requested);
  expect(curve).toHaveLength(count);
  expect(curve[0][0]).toBeCloseTo(start, 3);
});

test('whiskers end at samples, and a group without samples keeps its row', () => {
  // Without Infinity the sorted samples are 1, 2, 3, 4, 100. The quartiles 2 and 4 give a reach of
  // 3, so the upper limit is 7 and the whisker ends at 4. The 100 stays among the violin's
  // samples.
  const groups = [
    { id: 'a', label: 'A', values: [100, 3, 1, 4, 2, Infinity] },
    { id: 'b', label: 'B', values: [] },
  ];
  const [series] = createBoxplotDataset(groups, 'Days').series;
  expect(series.dimensions?.map(({ role, values }) => [role, ...values])).toEqual([
    ['low', 1, null],
    ['q1', 2, null],
    ['median', 3, null],
    ['q3', 4, null],
    ['high', 4, null],
  ]);
  expect(createViolinDataset(groups, 'Days').series[0]).toEqual({
    ...series,
    sampleLabel: 'Days',
    samples: [[100, 3, 1, 4, 2], []],
  });
});

// For 1 to 4 in two bins the width is 1.5. The greatest value would fall just past the end and is
// counted in the last bin, hence its closing bracket. Equal values get a single bin of width 1,
// and a request for 0 bins gives one.
test.each<[number[], number, Record<string, number>]>([
  [[1, 2, 3, 4], 2, { '[1, 2.5)': 2, '[2.5, 4]': 2 }],
  [[5, 5, 5, Number.NaN], 10, { '[5, 6]': 3 }],
  [[-1, 7], 0, { '[-1, 7]': 2 }],
])('the histogram of %p in %p bins', (values, bins, counts) => {
  const { categories, series } = createHistogramDataset(values, 'n', bins);
  expect(Object.fromEntries(categories.map((bin, row) => [bin, series[0].values[row]]))).toEqual(counts);
});

test('a series of any length is counted', () => {
  // Spreading this many numbers into one call, as in Math.min(...many), can exceed the engine's
  // limit for arguments.
  const many = Array.from({ length: 300_000 }, (_, index) => index);
  expect(createHistogramDataset(many, 'n', 2).series[0].values).toEqual([150_000, 150_000]);
});

test('pareto rows start with the largest, and have a cumulative share', () => {
  // Rows without a value go last in their old order, and add nothing to the share.
  const { categoryIds, series } = createParetoDataset(datasetOf([10, 40, null, 50, null]), 'so far');
  expect(categoryIds).toEqual(['3', '1', '0', '2', '4']);
  expect(series.map(({ id, values }) => [id, ...values])).toEqual([
    ['s0', 50, 40, 10, null, null],
    ['s0:cumulative', 50, 90, 100, 100, 100],
  ]);
});

test('a cohort keeps the counts behind its percentages', () => {
  // The second group has size 0, so it has no percentages, yet its count of 3 is kept. Its second
  // period has no count at all and becomes null.
  const groups = [
    { id: 'mehr', label: 'مهر', size: 40, retained: [40, 10] },
    { id: 'aban', label: 'آبان', size: 0, retained: [3] },
  ];
  const { categories, categoryIds, series } = createCohortDataset(groups, ['1', '2'], labels);
  expect(categories[1]).toBe('مهر · 2');
  expect(categoryIds).toEqual(['mehr:0', 'mehr:1', 'aban:0', 'aban:1']);
  expect(series[0].values).toEqual([100, 25, null, null]);
  expect(series[0].dimensions?.map(({ role, values }) => [role, ...values])).toEqual([
    ['x', 0, 1, 0, 1],
    ['y', 0, 0, 1, 1],
    ['raw', 40, 10, 3, null],
    ['target', 40, 40, 0, 0],
  ]);
});

test('a series of equal values has no correlations', () => {
  // The second series falls as the first one rises, which gives -1. Pairs with the first series
  // count 3 rows because its last value is missing; the others count 4.
  const dataset = datasetOf([1, 2, 3, null], [6, 4, 2, 9], [0.1, 0.1, 0.1, 0.1]);
  const [{ values, dimensions }] = createCorrelationDataset(dataset, labels).series;
  const one = expect.closeTo(1);
  expect(values).toEqual([one, expect.closeTo(-1), null, expect.closeTo(-1), one, null, null, null, null]);
  expect(dimensions?.[2].values).toEqual([3, 3, 3, 3, 4, 4, 3, 4, 4]);
});

test('a percent stack has a total on each side of zero, and is never normalised twice', () => {
  // In the first row the totals are 40 above zero and 25 below, so 30 becomes 75 and -20 becomes
  // -80. In the second row zeros stay 0 and the missing value stays null.
  const dataset = datasetOf([30, 0], [10, 0], [-20, null], [-5, 0]);
  const normalized = normalizeStackDataset(dataset, 'source');
  expect(normalized.series.map(series => series.values)).toEqual([
    [75, 0],
    [25, 0],
    [-80, null],
    [-20, 0],
  ]);
  expect(normalizeStackDataset(normalized, 'source')).toEqual(normalized);
});
