/*
 * Pins down three basket rules: the change that a chosen quantity leads to, when a line's price
 * counts as withheld, and which query fields are sent and counted.
 */
import {
  EMPTY_LINE_QUERY,
  galleryCommit,
  isSalePolicyLine,
  lineQueryCount,
  lineQueryParams,
  type OrderLine,
} from './rules';

// The basket holds 2 of 'held', so choosing 2 again changes nothing, while 'new' has no line that
// a 0 could remove.
test.each([
  ['new', 3, { kind: 'add', marketSourceBaseItemId: 'new', qty: 3 }],
  ['new', 0, null],
  ['held', 5, { kind: 'update', orderDetailId: 'line', qty: 5 }],
  ['held', 2, null],
  ['held', 0, { kind: 'remove', orderDetailId: 'line' }],
  [null, 4, null],
])('for %s a quantity of %s means %o', (itemId, qty, change) => {
  const lines = new Map([['held', { orderDetailId: 'line', msbiId: 'held', qty: 2 }]]);
  expect(galleryCommit(itemId, qty, lines)).toEqual(change);
});

// Persian digits must count as digits, and `redFlag` wins even over a readable price.
test.each<[boolean, Partial<OrderLine>]>([
  [false, { priceStr: '۴٬۸۵۰٬۰۰۰ ریال' }],
  [true, { priceStr: 'سیاست فروش' }],
  [true, { priceStr: null }],
  [true, { priceStr: '۴٬۸۵۰٬۰۰۰ ریال', redFlag: true }],
])('a line is under the sale policy: %s for %o', (isWithheld, line) => {
  expect(isSalePolicyLine({ orderDetailId: 'line', ...line })).toBe(isWithheld);
});

test('only the filled fields of a line query are sent and counted', () => {
  expect(lineQueryParams({ ...EMPTY_LINE_QUERY, partNumber: '  ' })).toEqual({});
  // The direction goes along with the sort field but isn't counted: producer and sorting make 2.
  const query = { ...EMPTY_LINE_QUERY, producer: ' توکا ', sortField: 'price' as const };
  expect(lineQueryParams(query)).toEqual({ producer: 'توکا', sortField: 'price', sortDir: 'asc' });
  expect(lineQueryCount(query)).toBe(2);
});
