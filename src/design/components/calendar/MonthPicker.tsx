/*
 * Lets the user choose a month of a Jalali year: two arrows step the year, and a grid has one
 * button for each entry of `SHAMSI_MONTHS`. The component keeps no state of its own. An arrow only
 * reports the neighbouring year, so the heading and the grid change once the parent passes that
 * year back as `year`. A month button reports a date and leaves it to the parent to close the
 * picker or move the calendar.
 */
import { getMonth, getYear, newDate } from 'date-fns-jalali';
import { Pressable, StyleSheet, View } from 'react-native';

import { SHAMSI_MONTHS } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { IconButton } from '../buttons/IconButton';
import { selectedButton } from '../choice/selectedButton';

interface MonthPickerProps {
  /**
   * The Jalali year on display. While the user browses, it can differ from the year of
   * `shownMonth`.
   */
  year: number;
  /**
   * Read only for its Jalali year and month, to mark one button. With a day in Aban 1404 and
   * `year` at 1405, no button is marked.
   */
  shownMonth: Date;
  onYearChange: (year: number) => void;
  /** Called with the first day of the month. */
  onPick: (firstDay: Date) => void;
  testID: string;
}

/**
 * The index in `SHAMSI_MONTHS` doubles as the zero-based month of `getMonth` and `newDate`, so the
 * names have to stay in calendar order. The test IDs count from one: index 7 picks the first of
 * Aban and its ID ends in `-month-8`.
 */
export function MonthPicker({ year, shownMonth, onYearChange, onPick, testID }: MonthPickerProps) {
  const { space } = useTheme();
  const yearText = toPersianDigits(year);
  return (
    <View testID={`${testID}-picker`} style={{ gap: space[1] }}>
      <View style={styles.years}>
        <IconButton
          icon="chevron-right"
          label="سال بعد"
          onPress={() => onYearChange(year + 1)}
          testID={`${testID}-year-next`}
        />
        <AppText variant="heading4" testID={`${testID}-year`}>
          {yearText}
        </AppText>
        <IconButton
          icon="chevron-left"
          label="سال قبل"
          onPress={() => onYearChange(year - 1)}
          testID={`${testID}-year-prev`}
        />
      </View>
      <View style={[styles.months, { gap: space[2] }]}>
        {SHAMSI_MONTHS.map((name, index) => (
          <MonthButton
            key={name}
            name={name}
            spoken={`${name} ${yearText}`}
            selected={getYear(shownMonth) === year && getMonth(shownMonth) === index}
            onPress={() => onPick(newDate(year, index, 1))}
            testID={`${testID}-month-${index + 1}`}
          />
        ))}
      </View>
    </View>
  );
}

interface MonthButtonProps {
  name: string;
  /**
   * Name and year together, because the visible text is the name alone.
   */
  spoken: string;
  selected: boolean;
  onPress: () => void;
  testID: string;
}

function MonthButton({ name, spoken, selected, onPress, testID }: MonthButtonProps) {
  const { color, component, controlHeight } = useTheme();
  const background = selected ? color.accentDefault : color.bgSurfaceSunken;
  const pressedBackground = selected ? color.accentActive : color.primary200;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={spoken}
      {...selectedButton(selected)}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.month,
        {
          minHeight: controlHeight.lg,
          borderRadius: component.buttonRadius,
          backgroundColor: pressed ? pressedBackground : background,
        },
      ]}
    >
      <AppText variant="label" tone={selected ? 'onAccent' : 'primary'}>
        {name}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  months: { flexDirection: 'row', flexWrap: 'wrap' },
  // Three in a row, at any width.
  month: { flexGrow: 1, flexBasis: '30%', alignItems: 'center', justifyContent: 'center' },
});
