/*
 * Checks how server dates are shown, typed Jalali dates are read and periods find their first day.
 */
import { formatJalaliDateTime, parseJalaliInput, parseServerDate, toServerDate } from './dates';
import { periodOf } from './periods';

// The row with "Z" expects 22:00 UTC to read 01:30 on the next day, so the tests need a time zone
// of +03:30.
test.each([
  ['2026-10-25T09:12:00', '۱۴۰۵/۰۸/۰۳', '۰۹:۱۲'],
  ['2026-11-05T00:00:45', '۱۴۰۵/۰۸/۱۴', ''],
  ['2026-10-25T22:00:00.1234567Z', '۱۴۰۵/۰۸/۰۴', '۰۱:۳۰'],
  ['abc 1', '—', ''],
  [null, '—', ''],
])('server date %p', (value, date, time) => {
  expect(formatJalaliDateTime(value)).toEqual({ date, time });
});

// 1403 is a leap year and 1404 isn't, so only the first has a 30 Esfand.
test.each([
  ['۱۴۰۳/۱۲/۳۰', '2025-03-20'],
  ['1404/12/30', null],
  [' ۱۴۰۵-۸-۳ ', '2026-10-25'],
  ['1405/13/01', null],
  ['1405/07/31', null],
  ['05/08/03', null],
])('typed date %p', (text, day) => {
  const date = parseJalaliInput(text);
  expect(date && toServerDate(date)).toBe(day);
});

test('periods begin with their Jalali month and quarter', () => {
  // This is 3 Aban 1405: the month began on 23 October, the quarter with 1 Mehr on 23 September.
  const now = parseServerDate('2026-10-25T15:00:00')!;
  const firstDays = (['today', 'last7', 'last30', 'thisMonth', 'thisQuarter'] as const).map(
    preset => periodOf(preset, now).fromDate,
  );
  expect(firstDays).toEqual(['2026-10-25', '2026-10-19', '2026-09-26', '2026-10-23', '2026-09-23']);
});
