/*
 * Checks how a search becomes a grid request and where the next page of the staff list starts.
 */
import { buildPersonnelListRequest, nextStartRow } from './rules';

test('a search filters the chosen column in Latin digits, and a blank one filters nothing', () => {
  expect(buildPersonnelListRequest({ column: 'nationalCode', search: ' ۰۰۱۲ ', startRow: 20 })).toMatchObject(
    {
      startRow: 20,
      endRow: 40,
      filterModel: { nationalCode: { filterType: 'text', type: 'contains', filter: '0012' } },
    },
  );
  expect(buildPersonnelListRequest({ column: 'lastName', search: ' ', startRow: 0 }).filterModel).toEqual({});
});

// The first two cases differ by one row: 20 of 20 ends the list, 20 of 21 goes on. In the last, an
// empty page ends it although 60 rows were announced.
test.each([
  [[20], 20, undefined],
  [[20], 21, 20],
  [[20, 17], 60, 40],
  [[20, 0], 60, undefined],
])('after pages of %j rows out of %i, the next starts at %s', (sizes, totalRows, start) => {
  const pages = sizes.map(size => ({ rows: Array(size).fill({ employeeId: 'e' }), totalRows }));
  expect(nextStartRow(pages[pages.length - 1], pages)).toBe(start);
});
