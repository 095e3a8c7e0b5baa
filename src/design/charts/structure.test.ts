/*
 * Pins which hierarchies, flows and maps pass validation, and the exact name that a map gets. The
 * tables turn each case into a minimal dataset or map and compare only the boolean result, so the
 * case title tells which rule broke.
 */
import { acyclicFlow, validHierarchy } from './structure';
import { chartGeoMapName, validChartGeoMap } from './structureGeo';

/**
 * Builds one unbranched line of rows: row 0 is the root, and each later row has the row before it
 * as its parent. For 3 rows the parents are null, id-0 and id-1.
 */
function chainOf(length: number) {
  const categoryIds = Array.from({ length }, (_, row) => `id-${row}`);
  return { categories: categoryIds, categoryIds, parentIds: [null, ...categoryIds.slice(0, -1)], series: [] };
}

test.each<[string, (string | null)[], string[], boolean]>([
  ['sound rows', [null, 'a'], ['a', 'b'], true],
  ['no rows', [], [], true],
  ['a circle', ['b', 'a'], ['a', 'b'], false],
  ['an unknown parent', [null, 'c'], ['a', 'b'], false],
  ['a repeated id', [null, null], ['a', 'a'], false],
  ['a row without its parent entry', [null], ['a', 'b'], false],
])('hierarchy: %s', (_, parentIds, categoryIds, expected) => {
  expect(validHierarchy({ categories: categoryIds, categoryIds, parentIds, series: [] })).toBe(expected);
});

test('a hierarchy is 256 rows deep at most', () => {
  // With 257 rows, the walk up from the last row has already met 256 ids when it comes to the
  // root, so it ends with false.
  expect([256, 257].map(length => validHierarchy(chainOf(length)))).toEqual([true, false]);
});

test.each<[string, boolean]>([
  ['ab bc ac', true],
  ['', true],
  ['ab ba', false],
  ['aa', false],
  ['ab bc cb', false],
])('flow: "%s"', (flows, expected) => {
  // The first letter of a word is the source and the second the target. Splitting '' yields one
  // empty word, which has to be dropped to get a dataset without flows.
  const links = flows
    .split(' ')
    .filter(Boolean)
    .map(([source, target]) => ({ source, target }));
  expect(acyclicFlow({ categories: flows.split(' ').filter(Boolean), links, series: [] })).toBe(expected);
});

const triangle = [
  [50, 30],
  [52, 30],
  [52, 33],
  [50, 30],
];

// Adding 130 to the longitudes moves two corners of the triangle to 182, beyond the limit of 180.
test.each<[string, string, unknown, boolean]>([
  ['a polygon', 'Polygon', [triangle], true],
  ['several polygons', 'MultiPolygon', [[triangle], [triangle]], true],
  ['an open ring', 'Polygon', [[...triangle.slice(0, 3), [50, 31]]], false],
  ['a place off the globe', 'Polygon', [triangle.map(([x, y]) => [x + 130, y])], false],
  ['no polygons', 'MultiPolygon', [], false],
  ['a point', 'Point', [50, 30], false],
  ['a shape without coordinates', 'GeometryCollection', undefined, false],
])('map: %s', (_, type, coordinates, expected) => {
  expect(validChartGeoMap({ features: [{ geometry: { type, coordinates: coordinates as [] } }] })).toBe(
    expected,
  );
});

test('the name of a map depends on its content', () => {
  // FNV-1a of {"features":[]}
  expect(chartGeoMapName({ features: [] })).toBe('qandor-geo-de6ba152');
});
