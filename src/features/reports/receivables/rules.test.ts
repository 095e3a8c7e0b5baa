/*
 * Pins the rules of the receivables report that are easy to break: search folding, bar shares, the
 * request code for a kind and the Persian rate text.
 */
import {
  agingSlicesOf,
  followupRequestOf,
  formatPenaltyRate,
  INITIAL_FILTERS,
  rowsMatchingLabel,
} from './rules';

/**
 * The second row has an empty label, so it is found under the fallback name.
 */
const ROWS = [
  { groupKey: 'a', groupLabel: 'یدکی کریمی 24', detailCode: 1007 },
  { groupKey: 'b', groupLabel: '', detailCode: 1024 },
];

// The expected keys are written as one string and spread into letters. The digits ۲۴ find `a` by
// its label and `b` by its code 1024, while a word with digits isn't looked up among the codes.
test.each([
  [' ', 'ab'],
  ['كريمي', 'a'],
  ['کریمی یدکی', ''],
  ['۲۴', 'ab'],
  ['یدکی 1007', ''],
  ['نامشخص', 'b'],
])('the search %p', (query, keys) => {
  expect(rowsMatchingLabel(ROWS, query).map(({ groupKey }) => groupKey)).toEqual([...keys]);
});

// The negative week is cut to 0 before adding, so the total is 40 and the shares are 30/40 and
// 10/40.
test.each([
  [{ notDueAmount: 30, week1Amount: -50, bucket60Plus: 10 }, [0.75, 0, 0, 0, 0, 0, 0.25]],
  [{ week2Amount: -1, week3Amount: null }, [0, 0, 0, 0, 0, 0, 0]],
])('the shares of %j', (row, shares) => {
  expect(agingSlicesOf(row).map(({ share }) => share)).toEqual(shares);
});

test('credit sales are requested with the code zero, all kinds with null', () => {
  expect(followupRequestOf({ ...INITIAL_FILTERS, kind: 'nesiyeh' }).kind).toBe(0);
  expect(followupRequestOf(INITIAL_FILTERS).kind).toBeNull();
});

test('a rate is written with the Persian decimal mark', () => {
  expect(formatPenaltyRate(1.5)).toBe('۱٫۵٪');
});
