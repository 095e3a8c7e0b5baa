/*
 * Checks how the choices of the order list become a request: the search, the dates, the filters
 * and the paging. Requests are built from `QUERY` with one field changed and with the fixed `NOW`,
 * so the results don't depend on the day of the run.
 */
import { activeFilterCount, EMPTY_FILTERS, filterModelFor, type OrderFilters } from './filters';
import { nextPageOf, type OrderListQuery, orderListRequest } from './listRequest';

const QUERY: OrderListQuery = {
  kind: 'sale',
  range: 'last7',
  search: null,
  sort: 'newest',
  filters: EMPTY_FILTERS,
};
/** 31 Shahrivar 1405. */
const NOW = new Date(2026, 8, 22, 23, 30);

test.each([
  ['so-12', { poNoStr: 'SO-12' }, null],
  [' ۱۲۳۴ ', { poNoStr: '1234' }, null],
  ['in', { invoiceNoStr: 'IN' }, null],
  ['IN ۱۲', {}, 'IN ۱۲'],
  [' یدکی نوری ', {}, 'یدکی نوری'],
  ['  ', {}, null],
])('a search for "%s"', (search, columns, searchText) => {
  // Text that looks like a number filters one column and leaves `searchText` null, while other
  // text does the reverse. `IN ۱۲` is free text because of its space.
  const request = orderListRequest({ ...QUERY, search }, 1, NOW);
  const filters = Object.entries(columns).map(([column, filter]) => [
    column,
    { filterType: 'text', type: 'contains', filter },
  ]);
  expect(request.agGridRequest.filterModel).toEqual(Object.fromEntries(filters));
  expect(request.searchText).toBe(searchText);
});

// Today counts as a day of the range, so seven days up to 22 September begin on the 16th. The
// longer ranges go back by Jalali months: three months before 31 Shahrivar is 31 Khordad, which is
// 21 June.
test.each([
  ['last7', '2026-09-16'],
  ['last30', '2026-08-24'],
  ['last3m', '2026-06-21'],
  // Esfand 1404 has 29 days.
  ['last6m', '2026-03-20'],
] as const)('%s begins on %s', (range, fromDate) => {
  // The second page of 20 rows begins at row 20, and `endRow` is the first row after it.
  expect(orderListRequest({ ...QUERY, range }, 2, NOW)).toMatchObject({
    fromDate,
    toDate: '2026-09-22',
    agGridRequest: { startRow: 20, endRow: 40 },
  });
});

/**
 * The values of a set filter are strings, even for a boolean column.
 */
const set = (value: string) => ({ filterType: 'set', values: [value] });

// The last number is the expected count of active filters. `over5` makes two columns but counts
// once, and the purchase case sets three filters of which only the origin remains.
test.each<[Partial<OrderFilters>, 'sale' | 'purchase', object, number]>([
  [{ status: 'فاکتور' }, 'sale', { orderStateStr: set('فاکتور') }, 0],
  [{ days: 'closed' }, 'sale', { isOpen: set('false') }, 1],
  [
    { days: 'over5' },
    'sale',
    { daysInCurrentState: { filterType: 'number', type: 'greaterThan', filter: 5 }, isOpen: set('true') },
    1,
  ],
  [{ faceToFace: true, province: 'یزد' }, 'sale', { isFaceToFace: set('true'), prev: set('یزد') }, 2],
  [{ faceToFace: true, province: 'یزد', origin: 'Pull' }, 'purchase', { orderOriginType: set('Pull') }, 1],
])('the filters %j of a %s list', (change, kind, model, count) => {
  const filters = { ...EMPTY_FILTERS, ...change };
  expect(filterModelFor(filters, kind)).toEqual(model);
  expect(activeFilterCount(filters, kind)).toBe(count);
});

// A page of 19 rows ends the list, even if the total promises 60.
test.each([
  [20, 20, undefined],
  [20, 21, 2],
  [19, 60, undefined],
])('after %i rows out of %i comes page %s', (size, totalRecords, next) => {
  const page = {
    list: Array(size).fill({}),
    totalRecords,
    summary: null,
    statusOptions: [],
    prevOptions: [],
  };
  expect(nextPageOf(page, 1)).toBe(next);
});
