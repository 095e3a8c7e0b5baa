/*
 * Tests how typed slots become one saved text, what the list request contains and when paging
 * stops.
 */
import { allocateListBody, type AllocationRow, nextPageOf } from './rules';
import { checkSave, emptySlot, LOCATION_INVALID, LOCATION_REQUIRED, LOCATION_UNCHANGED } from './slots';

// Typed slots are split by ";" and their parts by ",". Empty slots vanish, and parts are trimmed
// and joined by "-", slots by "|", so those two signs can't be typed in a part. The third case
// counts as unchanged although the stored text differs in form.
test.each([
  [' ۳ ,,;,,', '', { location: '3--' }],
  ['C,7,;D,2,5', 'C-7', { location: 'C-7-|D-2-5' }],
  [' C,7 ,;,,;D,2,5', 'C-7|D-2-5-9', { error: LOCATION_UNCHANGED }],
  ['C,7,1;A|B,,', '', { error: LOCATION_INVALID }],
  ['-,,', '', { error: LOCATION_INVALID }],
  [' , ,', 'C-7-', { error: LOCATION_REQUIRED }],
])('the typed slots "%s", with "%s" saved before, give %j', (typed, stored, result) => {
  const slots = typed.split(';').map(slot => {
    const [row, column, cell] = slot.split(',');
    return { ...emptySlot(), row, column, cell };
  });
  expect(checkSave(slots, stored)).toEqual(result);
});

test('the server filters and pages the list', () => {
  const filters = {
    warehouseId: 'store',
    search: '12',
    searchColumn: 'partNumber',
    status: 'unallocated',
  } as const;
  // Page 3 of 20 rows starts at (3 - 1) * 20 = 40 and ends before 60.
  expect(allocateListBody(filters, 3).agGridRequest).toMatchObject({
    startRow: 40,
    endRow: 60,
    filterModel: {
      partNumber: { filterType: 'text', type: 'contains', filter: '12' },
      omsbiLocation: { filterType: 'text', type: 'blank' },
    },
  });
});

// The last case stops after 27 of 45 rows, because a page with fewer than 20 rows is the last one
// whatever the total says.
test.each([
  [[20], 45, 2],
  [[20, 20], 40, undefined],
  [[20, 7], 45, undefined],
])('pages of %j rows, of %i in all, are followed by page %p', (sizes, totalRows, next) => {
  // The arrays have a length but no elements, as only the sizes matter.
  const pages = sizes.map(size => ({ rows: new Array<AllocationRow>(size), totalRows }));
  expect(nextPageOf(pages[pages.length - 1], pages)).toBe(next);
});
