/*
 * Lays out a month as a row of weekday letters above its weeks. weeksOf supplies the days in
 * columns, and each is compared with the marked range to tell its cell whether it is an end of the
 * range or lies inside it. A press passes the day itself to the caller.
 */
import { format } from 'date-fns-jalali';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { toneColors } from '../../theme/tones';
import { DAY_HEIGHT, DayCell } from './DayCell';
import { HOLIDAY_COLUMN, WEEKDAY_LETTERS, weeksOf } from './months';
import { type DateRange, isEndOf, isInside } from './ranges';

interface MonthGridProps {
  month: Date;
  /**
   * For a single date the calendar passes a range without an end.
   */
  marked: DateRange;
  onPick: (day: Date) => void;
  testID: string;
}

export function MonthGrid({ month, marked, onPick, testID }: MonthGridProps) {
  const theme = useTheme();
  // A holiday here means the weekly one: it is read from the column and not from the date. Places
  // without a day get a blank of the same width and height, so that the other days stay under
  // their letters. The test id uses the Jalali date, as in "range-calendar-day-1405-08-05".
  return (
    <View>
      <View style={[styles.row, { marginBottom: theme.space[1] }]}>
        {WEEKDAY_LETTERS.map((letter, column) => (
          <AppText
            key={letter}
            variant="caption"
            tone="muted"
            style={[styles.letter, column === HOLIDAY_COLUMN && { color: toneColors(theme, 'danger').fg }]}
          >
            {letter}
          </AppText>
        ))}
      </View>
      {weeksOf(month).map((week, row) => (
        <View key={row} style={styles.row}>
          {week.map((day, column) =>
            day ? (
              <DayCell
                key={column}
                day={day}
                holiday={column === HOLIDAY_COLUMN}
                picked={isEndOf(marked, day)}
                inRange={isInside(marked, day)}
                onPress={() => onPick(day)}
                testID={`${testID}-day-${format(day, 'yyyy-MM-dd')}`}
              />
            ) : (
              <View key={column} style={styles.blank} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Letters, days and blanks all take an equal share of the row, which is what lines up the columns.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  letter: { flex: 1, textAlign: 'center' },
  blank: { flex: 1, height: DAY_HEIGHT },
});
