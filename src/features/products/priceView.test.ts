/*
 * Checks how a product query becomes a request body, how filters and sorts depend on the kind of
 * item, and when paging stops.
 */
import { itemTypeFor } from '@/core/server/itemKinds';

import {
  activeFilterCount,
  EMPTY_FILTERS,
  filterModelFor,
  priceRangeErrors,
  type ProductFilters,
} from './filters';
import { effectiveSort, nextPageOf, normalizeSearch, priceViewRequest } from './priceView';

/**
 * The padded brand and the Persian digits with a separator make the filter tests cover trimming
 * and number parsing too.
 */
const GOODS_FILTERS: ProductFilters = {
  ...EMPTY_FILTERS,
  stock: 'outOfStock',
  brand: '  بوش ',
  minPrice: '۱٬۰۰۰',
  belowCost: true,
};

test('the default list needs no grid request', () => {
  expect(priceViewRequest({ kind: 'goods', search: null }, 1)).toEqual({
    itemType: itemTypeFor('goods'),
    searchString: null,
    pageNumber: 1,
    pageSize: 20,
    includeImage: true,
  });
});

test('a sorted or filtered list is requested both by page number and by rows', () => {
  const sorted = priceViewRequest({ kind: 'goods', search: null, sort: 'name' }, 3);
  // Page 3 of 20 rows starts after 2 × 20 = 40 rows and ends before row 60.
  expect(sorted).toMatchObject({
    pageNumber: 3,
    agGridRequest: { startRow: 40, endRow: 60, filterModel: {} },
  });
  // The filters alone cause the grid request here, and it still has to name a sort, so the default
  // one by code appears.
  const filtered = priceViewRequest({ kind: 'goods', search: null, filters: GOODS_FILTERS }, 1);
  expect(filtered.agGridRequest?.sortModel).toEqual([{ colId: 'itemPartNumber', sort: 'asc' }]);
});

test('services ignore the filters and sorts that only goods have', () => {
  // Of these filters, only the minimum price applies to services as well.
  const minimum = { salePrice: { filterType: 'number', type: 'greaterThanOrEqual', filter: 1000 } };
  expect(filterModelFor(GOODS_FILTERS, 'goods')).toEqual({
    stock: { filterType: 'number', type: 'lessThanOrEqual', filter: 0 },
    producer: { filterType: 'text', type: 'contains', filter: 'بوش' },
    ...minimum,
    'averagePrice.profit': { filterType: 'number', type: 'lessThan', filter: 0 },
  });
  expect(filterModelFor(GOODS_FILTERS, 'service')).toEqual(minimum);
  // A brand of blanks counts as no filter.
  expect(activeFilterCount({ ...EMPTY_FILTERS, brand: ' ' }, 'goods')).toBe(0);
  expect([effectiveSort('stockDesc', 'service'), effectiveSort('stockDesc', 'goods')]).toEqual([
    'code',
    'stockDesc',
  ]);
});

// Equal bounds are valid, a reversed range is reported on the maximum, and format errors are
// reported for each field separately.
test.each([
  ['500', '500', {}],
  ['600', '500', { maxPrice: 'حداکثر قیمت باید از حداقل بیشتر باشد.' }],
  ['1.2345', 'x', { minPrice: 'حداکثر 3 رقم اعشار مجاز است.', maxPrice: 'فقط عدد وارد کنید.' }],
])('prices from %p to %p', (minPrice, maxPrice, errors) => {
  expect(priceRangeErrors({ minPrice, maxPrice })).toEqual(errors);
});

test('a search is sent in one spelling, and a blank one as null', () => {
  // Digits become Latin, Arabic kaf and yeh become Persian, and runs of spaces shrink to one.
  expect([normalizeSearch('  ۱۲ ك  ي '), normalizeSearch('   ')]).toEqual(['12 ک ی', null]);
});

test('an empty page ends the list, whatever its count says', () => {
  const page = { list: [{}], totalRecords: 60, totalPages: 3, currentPage: 1 };
  expect([nextPageOf(page, 2), nextPageOf(page, 3), nextPageOf({ ...page, list: [] }, 1)]).toEqual([
    3,
    null,
    null,
  ]);
});
