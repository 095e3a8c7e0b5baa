/*
 * Checks `weeksOf` with months that begin on different weekdays and have 29, 30 or 31 days.
 */
import { format, newDate } from 'date-fns-jalali';

import { weeksOf } from './months';

test.each([
  ['Aban 1405 begins on a Friday', 1405, 8, 6, 30],
  ['Farvardin 1405 begins on a Saturday', 1405, 1, 0, 31],
  ['Esfand 1403, of a leap year', 1403, 12, 4, 30],
  ['Esfand 1404', 1404, 12, 6, 29],
  ['Farvardin 1399, whose second day has no midnight', 1399, 1, 6, 31],
])('%s', (_, year, month, blanks, length) => {
  // The table counts months from 1, `newDate` from 0.
  const cells = weeksOf(newDate(year, month - 1, 1)).flat();
  const days = cells.filter(day => day !== null);
  expect(cells.length % 7).toBe(0);
  expect(cells.findIndex(day => day !== null)).toBe(blanks);
  expect(days.map(day => Number(format(day, 'd')))).toEqual(Array.from({ length }, (__, i) => i + 1));
  // The first two days are exempt, as one may lack a midnight; later days must be back at hour 0.
  expect(days.slice(2).every(day => day.getHours() === 0)).toBe(true);
});
