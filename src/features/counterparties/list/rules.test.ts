/*
 * Checks the pure rules of the list without drawing anything: building the request, parsing the
 * answer, and choosing the text and look of a value. Each table lists inputs with their expected
 * results, and one short test body runs them all.
 */
import { buildCustomerCardRequest, EMPTY_FILTERS } from './filters';
import { parseCustomerCardPage } from './page';
import { columnLookOf, displayValueOf } from './rowTexts';

test.each([
  [{}, {}],
  [{ search: '۱۰۰۳' }, { searchText: '۱۰۰۳' }],
  [
    { fromDate: '2026-05-01', partyTypeIds: ['a'] },
    { filters: { fromDate: '2026-05-01', partyTypeIds: ['a'] } },
  ],
])('only the filters that are set are sent: %j', (set, sent) => {
  // Each case overrides only the filters it names, on top of the empty ones. The row range is
  // taken out and checked separately: a start at 40 with 20 rows a page ends at 60.
  const { agGridRequest, ...rest } = buildCustomerCardRequest({ search: null, ...EMPTY_FILTERS, ...set }, 40);
  expect(agGridRequest).toMatchObject({ startRow: 40, endRow: 60 });
  // The strict comparison also fails on keys that are present but undefined, which proves that
  // unset filters are really absent.
  expect(rest).toStrictEqual(sent);
});

test.each([
  [null, { rows: [], meta: [], totalRows: 0, summary: null, filterOptions: null }],
  [{ summary: { counterpartyCount: '3' } }, { summary: null }],
  [
    { summary: { counterpartyCount: 0, debtorTotalStr: 5, netBalanceStr: '-5' } },
    { summary: { counterpartyCount: 0, debtorTotalStr: '0', netBalanceStr: '-5' } },
  ],
  [{ filterOptions: { supported: ['colour'] } }, { filterOptions: null }],
  [
    { filterOptions: { supported: ['partyType', 'colour', 'dateRange'], locations: 'none' } },
    { filterOptions: { supported: ['partyType', 'dateRange'], locations: [] } },
  ],
])('the answer %j', (answer, page) => {
  // Only the fields named in the case are compared, so the cases can leave out the rest of the
  // page.
  expect(parseCustomerCardPage(answer)).toMatchObject(page);
});

// The cases follow the branches of displayValueOf: plain number, ready text, number as money, text
// with digits, date without its time, and an object that has no text.
test.each([
  [{ maxOverdueDays: 1500 }, 'maxOverdueDays', '۱۵۰۰'],
  [{ maxOverdueDays: 45, maxOverdueDaysStr: ' 45 روز ' }, 'maxOverdueDays', '۴۵ روز'],
  [{ debitStr: 1500 }, 'debitStr', '۱٬۵۰۰'],
  [{ debitStr: 'بیش از 9' }, 'debitStr', 'بیش از ۹'],
  [{ debitStr: '2026-03-21T10:00:00' }, 'debitStr', '۱۴۰۵/۰۱/۰۱'],
  [{ debitStr: {} }, 'debitStr', '—'],
])('the value of %j', (row, field, text) => {
  expect(displayValueOf(row, field)).toBe(text);
});

// Several headers contain two of the known words, so these cases fix the order of the tests in
// columnLookOf.
test.each([
  ['مانده اعتبار', 'coins', 'info'],
  ['مانده · بستانکار', 'wallet', 'success'],
  ['مانده · بدهکار', 'wallet', 'danger'],
  ['گردش · بستانکار', 'arrowDown', 'success'],
])('the look of the column %p', (header, icon, tone) => {
  expect(columnLookOf(header)).toEqual({ icon, tone });
});
