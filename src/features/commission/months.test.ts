/*
 * Checks the bounds of Shamsi months and the step back over a new year.
 */
import { previousShamsiYearMonth, shamsiMonthRange } from './months';

// Esfand has 30 days in the leap year 1403, but 29 in 1404.
test.each([
  [1405, 6, '2026-08-23', '2026-09-22'],
  [1403, 12, '2025-02-19', '2025-03-20'],
  [1404, 12, '2026-02-20', '2026-03-20'],
])('%i/%i runs from %s to %s', (year, month, from, to) => {
  expect(shamsiMonthRange({ year, month })).toEqual({
    fromDate: `${from}T00:00:00`,
    toDate: `${to}T00:00:00`,
  });
});

// The date is 20 April 2026, as JavaScript counts months from 0. Esfand 1404 has no 31st day, so
// the step back must not spill over into Farvardin.
test('the month before 31 Farvardin is the last of the year before', () => {
  expect(previousShamsiYearMonth(new Date(2026, 3, 20))).toEqual({ year: 1404, month: 12 });
});
