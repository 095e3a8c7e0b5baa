import { nextStartRowOf } from './rowPages';

test.each([
  [[19], 45, 19],
  [[20, 20], 45, 40],
  [[20, 20], 40, undefined],
  [[20, 0], 45, undefined],
])('after pages of %j rows out of %i', (sizes, totalRows, next) => {
  const pages = sizes.map(length => ({ rows: Array.from({ length }), totalRows }));
  expect(nextStartRowOf(pages[pages.length - 1], pages)).toBe(next);
});
