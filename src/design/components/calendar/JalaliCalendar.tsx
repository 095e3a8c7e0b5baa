/*
 * Shows one Jalali month at a time, or a picker for jumping to another month and year. Its state
 * is the month on view and the picker's year. The marked days belong to the caller: a pressed day
 * goes out through onPick and comes back as from or to.
 */
import { addDays, getDaysInMonth, getYear, startOfMonth } from 'date-fns-jalali';
import { useState } from 'react';
import { View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { CalendarHeader } from './CalendarHeader';
import { DAY_HEIGHT } from './DayCell';
import { MonthGrid } from './MonthGrid';
import { MonthPicker } from './MonthPicker';

/**
 * A month of 31 days that begins in the last column of its first week fills 6 + 31 = 37 places,
 * which takes six rows of seven.
 */
const MOST_WEEKS = 6;

interface JalaliCalendarProps {
  mode: 'single' | 'range';
  from: Date | null;
  to: Date | null;
  onPick: (day: Date) => void;
  testID: string;
}

/** Marks the given days, and reports the day that is pressed. */
export function JalaliCalendar({ mode, from, to, onPick, testID }: JalaliCalendarProps) {
  const { space, text } = useTheme();
  // Must hold the first day of a month, because the step to the next month counts from it. The
  // dates are read on the first render only, so picking a day later does not turn the page.
  const [month, setMonth] = useState(() => startOfMonth(from ?? to ?? new Date()));
  // Null shows the days. A number opens the picker at that year.
  const [pickerYear, setPickerYear] = useState<number | null>(null);
  const picking = pickerYear !== null;

  function showMonth(firstDay: Date) {
    setMonth(firstDay);
    setPickerYear(null);
  }

  // Going forward adds the length of the month to its first day: 1 Esfand 1404 plus 29 days is 1
  // Farvardin 1405. Going back takes one day off, which lands on the last day of the month before,
  // and then finds the start of that month. In single mode any end date is dropped, so no range is
  // drawn.
  return (
    <View testID={testID} style={{ gap: space[2] }}>
      <CalendarHeader
        month={month}
        picking={picking}
        onTogglePicker={() => setPickerYear(picking ? null : getYear(month))}
        onNext={() => setMonth(addDays(month, getDaysInMonth(month)))}
        onPrevious={() => setMonth(startOfMonth(addDays(month, -1)))}
        testID={testID}
      />
      {/* As tall as the longest month, so that the arrows stay under the finger. */}
      <View style={{ minHeight: text.caption.lineHeight + space[1] + MOST_WEEKS * DAY_HEIGHT }}>
        {picking ? (
          <MonthPicker
            year={pickerYear}
            shownMonth={month}
            onYearChange={setPickerYear}
            onPick={showMonth}
            testID={testID}
          />
        ) : (
          <MonthGrid
            month={month}
            marked={{ from, to: mode === 'range' ? to : null }}
            onPick={onPick}
            testID={testID}
          />
        )}
      </View>
    </View>
  );
}
