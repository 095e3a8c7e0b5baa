/*
 * Tests the way from typed filters to the server's request, and from a debt row to its card's
 * view. Only exported functions are called, so the model, range and deadline helpers are covered
 * through them. The cases concentrate on Persian digits, blank input and codes of zero.
 */
import { activeFilterCount, ALL, debtListFiltersOf, debtListRequest, EMPTY_SHEET_FILTERS } from './filters';
import { debtViewOf } from './rules';

/**
 * The month counts from 0, so this is 1 May 2026 at 15:00 local time. The afternoon hour shows
 * that the time of day is replaced by the start or end of the day.
 */
const DAY = new Date(2026, 4, 1, 15);

// In the first case "12a" is no number and the amount is blank, so the model must stay empty.
test.each([
  [{ buyerDetailCode: '12a', amountFrom: ' ' }, {}],
  [{ buyerDetailCode: '۲۰۰۱' }, { buyerDetailCode: { filterType: 'number', type: 'equals', filter: 2001 } }],
  [{ description: ' ۱۲ ' }, { description: { filterType: 'text', type: 'contains', filter: '12' } }],
  [{ salesInvoiceNo: ' ۱۲ ' }, { salesInvoiceNo: { filterType: 'text', type: 'contains', filter: '12' } }],
  [
    { amountFrom: '۱٬۵۰۰ ۰۰۰', amountTo: '9' },
    { amountStr: { filterType: 'number', type: 'inRange', filter: 1_500_000, filterTo: 9 } },
  ],
  [{ overdueTo: '0' }, { overdueDays: { filterType: 'number', type: 'lessThanOrEqual', filter: 0 } }],
  [
    { dueFrom: DAY },
    { paymentDate: { filterType: 'date', type: 'greaterThanOrEqual', filter: '2026-05-01T00:00:00' } },
  ],
  [
    { dueTo: DAY },
    { paymentDate: { filterType: 'date', type: 'lessThanOrEqual', filter: '2026-05-01T23:59:59' } },
  ],
])('the typed filters %j', (typed, filterModel) => {
  // Each case changes only its own fields of the empty sheet, so a filter from any other field
  // would fail the comparison.
  const filters = debtListFiltersOf('', ALL, { ...EMPTY_SHEET_FILTERS, ...typed });
  expect(debtListRequest(filters, 0).agGridRequest.filterModel).toEqual(filterModel);
});

// Zero is falsy, so a check for truth anywhere on the way would lose one of these filters and
// lower the count.
test('"today" and "not yet due" are filters although their codes are zero', () => {
  const filters = debtListFiltersOf('  ', 'today', { ...EMPTY_SHEET_FILTERS, aging: '0' });
  expect(activeFilterCount(filters)).toBe(2);
  // The end row is 19 + 20 = 39, and the set filter carries the flag as the text "0".
  expect(debtListRequest(filters, 19)).toMatchObject({
    agGridRequest: { startRow: 19, endRow: 39, filterModel: { flag: { filterType: 'set', values: ['0'] } } },
    agingBucket: 0,
    searchText: null,
  });
});

// A flag without a number of days gives no deadline. Bucket 7 has no label, so its aging is
// undefined.
test.each([
  [{ flag: -1, paymentDeadline: -12 }, { deadline: { text: '۱۲ روز تاخیر', tone: 'danger' } }],
  [{ flag: 0, paymentDeadline: 0 }, { deadline: { text: 'امروز', tone: 'warning' } }],
  [{ flag: 1, paymentDeadline: 3 }, { deadline: { text: '۳ روز مانده', tone: 'success' } }],
  [
    { flag: 1, amount: 5 },
    { deadline: null, spoken: '—، ۵ ریال، سررسید —' },
  ],
  [
    { buyerDetailName: '', description: 'خرید' },
    { name: 'خرید', description: null },
  ],
  [{ agingBucketDesc: '', agingBucket: 2 }, { aging: '۸ تا ۱۴ روز' }],
  [{ agingBucket: 7 }, { aging: undefined }],
])('the card of %j', (row, view) => {
  // Compares only the fields listed in the case, so the rest of the view may change freely.
  expect(debtViewOf(row)).toMatchObject(view);
});
