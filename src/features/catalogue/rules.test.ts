/*
 * Checks two selection rules of the catalogue filters: which of the chosen categories are kept,
 * and which brand card counts as chosen.
 */
import { type BrandChoice, chosenBrandKey, topMostCategories } from './rules';

test('a chosen category includes those below it, and the tree gives the order', () => {
  const tree = [
    { id: 'brakes', title: '', children: [{ id: 'pads', title: '' }] },
    { id: 'engine', title: '', children: [{ id: 'belts', title: '' }] },
  ];
  // 'pads' goes because its parent 'brakes' is chosen, 'belts' stays because 'engine' isn't, and
  // 'gone' isn't in the tree.
  expect(topMostCategories(tree, new Set(['belts', 'pads', 'brakes', 'gone']))).toEqual(['brakes', 'belts']);
});

test.each([
  [['b', 'a'], false, 'two'],
  [['a'], false, 'one'],
  [['a', 'c'], false, null],
  [[], true, 'others'],
])('for the brands %o (others only: %s), the strip highlights %s', (sources, isOthersOnly, key) => {
  const brand = (name: string, sourceIds: string[]): BrandChoice => ({
    key: name,
    title: name,
    logoPath: `${name}.png`,
    sourceIds,
    galleryOthersOnly: name === 'others',
  });
  // 'one' and 'two' share the source 'a', so only a match of the whole set, in any order, tells
  // them apart.
  const brands = [brand('others', []), brand('one', ['a']), brand('two', ['a', 'b'])];
  expect(chosenBrandKey(brands, sources, isOthersOnly)).toBe(key);
});
