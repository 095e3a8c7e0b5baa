/*
 * Checks the path from table rows to shapes: which numbers and modes a chart gets, and where the
 * layouts put points, bars, wedges and axes. The expected coordinates follow from the constants in
 * the geometry and a width chosen per test, so changing a margin or height breaks them.
 */
import { chartDataOf, chartModesOf } from './chartData';
import { barLayout, lineLayout, pieLayout, radarLayout } from './geometry';

/**
 * The first series also supplies the categories, so its length sets their count.
 */
const dataOf = (...series: number[][]) => ({
  categories: series[0].map(String),
  series: series.map(values => ({ key: '', label: '', values })),
});

test('a number has the same value, however it is written', () => {
  const rows = ['۱٬۲۵۰٬۰۰۰', '1,250,000 ریال', ' -1e3 ', 'هیچ', null].map(v => ({ v }));
  const { series } = chartDataOf(rows, { type: 'bar', x: 'v', series: [{ key: 'v', label: '' }] });
  expect(series[0].values).toEqual([1_250_000, 1_250_000, -1000, 0, 0]);
});

test.each([
  ['one series of three', dataOf([1, 2, 3]), ['pie', 'radar', 'bar']],
  ['two series of two', dataOf([1, 2], [3, 4]), ['stacked_bar', 'bar']],
  ['a negative value', dataOf([1, -2]), ['bar']],
  ['thirteen categories', dataOf(Array(13).fill(1)), ['bar']],
])('the modes for %s', (_, data, modes) => {
  // Plain objects inherit a member called 'constructor', so a lookup that accepted more than a
  // strict true would let this name through.
  const types = ['radar', 'pie', 'constructor', 'stacked_bar', 'bar'];
  expect(chartModesOf({ type: 'pie', types, x: '', series: [] }, data)).toEqual(modes);
});

test('a line runs from margin to margin, and from its lowest value to its highest', () => {
  expect(lineLayout(dataOf([-50, 100]), 224).lines).toEqual([
    [
      { x: 12, y: 192 },
      { x: 212, y: 12 },
    ],
  ]);
  expect(lineLayout(dataOf([0.5]), 224).lines).toEqual([[{ x: 12, y: 102 }]]);
});

test('bars stand side by side or on each other, and a negative one has no height', () => {
  const boxesOf = (isStacked: boolean) =>
    barLayout(dataOf([1], [-5], [3]), 324, isStacked).bars.map(({ box }) => Object.values(box));
  // Width 324 leaves a slot of 300 and three bars of 70. The top is 3, so the value 1 is 60 high.
  expect(boxesOf(false)).toEqual([
    [57, 132, 70, 60],
    [127, 192, 70, 0],
    [197, 12, 70, 180],
  ]);
  // Stacked, the top is 1 + 0 + 3 = 4, so the value 1 is 45 high.
  expect(boxesOf(true)).toEqual([
    [57, 147, 210, 45],
    [57, 147, 210, 0],
    [57, 12, 210, 135],
  ]);
});

test('a wedge of more than half has the long arc, and a single value fills the disc', () => {
  expect(pieLayout(dataOf([3, 1]), 220).wedges[0].path).toMatch(/^M110 110 L110 12 A98 98 0 1 1 12 110/);
  expect(pieLayout(dataOf([0, 4, 0]), 220).wedges).toEqual([{ category: 1, path: null }]);
  expect(pieLayout(dataOf([0, 0]), 220).wedges).toEqual([]);
});

test('a radar begins at the top and runs clockwise', () => {
  // The radius is 86: 2 of 2 reaches y 24, and 1 of 2 ends 43 from the centre.
  const [shape] = radarLayout(dataOf([2, 1, -1, 2]), 220).shapes;
  expect(shape.map(({ x, y }) => [x, y].map(Math.round))).toEqual([
    [110, 24],
    [153, 110],
    [110, 110],
    [24, 110],
  ]);
});
