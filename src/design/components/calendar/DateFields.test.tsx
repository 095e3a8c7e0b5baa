/*
 * Runs both date fields through whole user journeys: open the sheet, move through the calendar,
 * press days, then confirm, clear or leave. Elements are pressed by the test ids that the field,
 * sheet and calendar build from the field's own id. Results are read from onChange or from the
 * spoken labels of the boxes. One test calls nextRange directly, for a case that pressing days
 * cannot produce.
 */
import { render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';

import { parseJalaliInput } from '@/core/format/dates';

import { press as pressOne, TestProviders } from '../../testProviders';
import { DateField } from './DateField';
import { DateRangeField } from './DateRangeField';
import { type DateRange, nextRange, NO_RANGE } from './ranges';

const show = (element: ReactElement) => render(element, { wrapper: TestProviders });

/**
 * Presses one after the other, so each id may belong to something that the press before it brought
 * up.
 */
const press = (...ids: string[]) => ids.forEach(pressOne);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('picks 30 Esfand of a leap year by way of the month picker', () => {
  const onChange = jest.fn();
  show(<DateField label="تاریخ" value={parseJalaliInput('1404/12/29')} onChange={onChange} testID="date" />);
  // Opens on Esfand 1404, goes back one year in the picker and chooses month 12. Esfand 1403 has a
  // 30th day, which is 20 March 2025; the month index 2 below means March.
  press('date', 'date-calendar-title', 'date-calendar-year-prev', 'date-calendar-month-12');
  press('date-calendar-day-1403-12-30', 'date-confirm');
  expect(onChange).toHaveBeenCalledWith(new Date(2025, 2, 20));
});

test('crosses the end of the year in both directions', () => {
  show(<DateField label="تاریخ" value={parseJalaliInput('1404/12/29')} onChange={jest.fn()} testID="date" />);
  press('date', 'date-calendar-next-month');
  expect(screen.getByText('فروردین ۱۴۰۵')).toBeOnTheScreen();
  press('date-calendar-prev-month');
  expect(screen.getByText('اسفند ۱۴۰۴')).toBeOnTheScreen();
});

test('an empty date can be cleared but not confirmed, and leaving the sheet changes nothing', () => {
  const onChange = jest.fn();
  show(<DateField label="تاریخ" value={null} onChange={onChange} testID="date" />);
  // The confirm button is disabled here, so pressing it must do nothing.
  press('date', 'date-confirm', 'date-sheet-close');
  expect(onChange).not.toHaveBeenCalled();
  press('date', 'date-clear');
  expect(onChange).toHaveBeenCalledWith(null);
});

/**
 * Keeps the range in state as a real parent would, so that the boxes show what was submitted.
 */
function RangeField({ initial = NO_RANGE }: { initial?: DateRange }) {
  const [range, setRange] = useState(initial);
  return <DateRangeField value={range} onChange={setRange} testID="range" />;
}

// The third column lists the days pressed in Aban 1405. With 10, 5, 12 the 5th lies before the
// start and becomes the new start, and the 12th ends the range. With 5, 12, 20 the range is
// already complete at the 12th, so the 20th starts another with no end.
test.each([
  ['from the earlier day to the later', [5, 12], '۱۴۰۵/۰۸/۰۵', '۱۴۰۵/۰۸/۱۲'],
  ['starting over with an earlier day', [10, 5, 12], '۱۴۰۵/۰۸/۰۵', '۱۴۰۵/۰۸/۱۲'],
  ['starting over after a complete range', [5, 12, 20], '۱۴۰۵/۰۸/۲۰', undefined],
  ['of one day', [5, 5], '۱۴۰۵/۰۸/۰۵', '۱۴۰۵/۰۸/۰۵'],
])('picks a range %s', (_, days, from, to) => {
  // Starts from a complete range of one day, so the first press has to begin a new one.
  const aban = parseJalaliInput('1405/08/01');
  show(<RangeField initial={{ from: aban, to: aban }} />);
  press('range-to', ...days.map(day => `range-calendar-day-1405-08-${String(day).padStart(2, '0')}`));
  press('range-confirm');
  expect(screen.getByLabelText(`از تاریخ: ${from}`)).toBeOnTheScreen();
  expect(screen.getByLabelText(to ? `تا تاریخ: ${to}` : 'تا تاریخ')).toBeOnTheScreen();
});

// The start is at noon and the pressed day at midnight. Comparing the bare times would put the end
// before the start, so the two have to be compared as days.
test('a range can end on its start day, even if the stored start has a time', () => {
  const day = new Date(2026, 9, 27);
  const from = new Date(2026, 9, 27, 12);
  expect(nextRange({ from, to: null }, day)).toEqual({ from, to: day });
});

// 1 Aban 1405 is a Friday. The 3rd is not a holiday, and is announced as selected because the
// range starts there.
test('says which days are holidays', () => {
  show(<RangeField initial={{ from: parseJalaliInput('1405/08/03'), to: null }} />);
  press('range-from');
  expect(screen.getByLabelText('۱ آبان ۱۴۰۵، تعطیل')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '۳ آبان ۱۴۰۵', selected: true })).toBeOnTheScreen();
});
