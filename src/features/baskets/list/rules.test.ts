/*
 * Checks how baskets are filtered by view and by search text.
 */
import type { BasketRow } from '../rules';
import { basketsOfView, findBaskets } from './rules';

/**
 * The first row has no isRejected flag and the second has no title, so the missing values are
 * covered too.
 */
const rows: BasketRow[] = [
  { orderHeaderId: 'monthly', storeId: 's', storeName: 'یدک‌گستر البرز', title: 'خرید ۱۴۰۵' },
  { orderHeaderId: 'returned', storeId: 's', storeName: 'کارمانی', isRejected: true },
];
const idsOf = (baskets: BasketRow[]) => baskets.map(({ orderHeaderId }) => orderHeaderId);

test('among the returned baskets, only those with the flag are shown', () => {
  expect(idsOf(basketsOfView('rejected', rows))).toEqual(['returned']);
  expect(idsOf(basketsOfView('draft', rows))).toEqual(['monthly', 'returned']);
});

// The first case spans seller and title and finds Persian digits by Latin ones. The second finds
// Persian letters by their Arabic forms, and a blank search keeps every row.
test.each([
  ['البرز خرید 1405', ['monthly']],
  ['كارماني', ['returned']],
  ['  ', ['monthly', 'returned']],
  ['تهران', []],
])('"%s" finds %j', (search, found) => {
  expect(idsOf(findBaskets(rows, search))).toEqual(found);
});
