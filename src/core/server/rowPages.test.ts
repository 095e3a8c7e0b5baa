/*
 * Checks where a paged list continues: after a short page of 19 out of 45, row 19 and page 2
 * follow, while a complete list or an empty last page ends it.
 */
import { nextPageNumberOf, nextStartRowOf } from './rowPages';

test.each([
  [[19], 45, 19, 2],
  [[20, 20], 45, 40, 3],
  [[20, 20], 40, undefined, undefined],
  [[20, 0], 45, undefined, undefined],
])('after pages of %j rows out of %i', (sizes, totalRows, startRow, pageNumber) => {
  const pages = sizes.map(length => ({ rows: Array.from({ length }), totalRows }));
  const lastPage = pages[pages.length - 1];
  expect(nextStartRowOf(lastPage, pages)).toBe(startRow);
  expect(nextPageNumberOf(lastPage, pages)).toBe(pageNumber);
});
