/*
 * Draws one day of the month grid: a round button inside a cell that can carry a coloured band.
 * The grid works out the day's state and passes it in as flags, and dayLook turns two of them into
 * colours. The band belongs to the cell and not to the circle, so the bands of neighbouring days
 * join up.
 */
import { getDate } from 'date-fns-jalali';
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import type { Theme } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';
import { toneColors } from '../../theme/tones';
import { selectedButton } from '../choice/selectedButton';
import { monthTitle } from './months';

/**
 * The full height of a row, margins included. The blank cells of the grid and the minimum height
 * of the calendar count on it too.
 */
export const DAY_HEIGHT = 40;
const CIRCLE = 38;

interface DayCellProps {
  day: Date;
  holiday: boolean;
  picked: boolean;
  /** Between the first and the last day of a picked range, but neither of them. */
  inRange: boolean;
  onPress: () => void;
  testID: string;
}

export function DayCell({ day, holiday, picked, inRange, onPress, testID }: DayCellProps) {
  const theme = useTheme();
  const number = toPersianDigits(getDate(day));
  const look = dayLook(theme, picked, holiday);
  // The label adds the month, the year and any holiday to the number, since a bare "5" would say
  // little when read out. The slop of 2 (40 - 38) widens the touch area beyond the circle. A
  // picked day keeps its accent colour while pressed.
  return (
    <View style={[styles.cell, inRange && { backgroundColor: theme.color.accentSubtle }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${number} ${monthTitle(day)}${holiday ? '، تعطیل' : ''}`}
        {...selectedButton(picked)}
        onPress={onPress}
        hitSlop={DAY_HEIGHT - CIRCLE}
        testID={testID}
        style={({ pressed }) => [
          styles.circle,
          look.circle,
          pressed && !picked && { backgroundColor: theme.color.primary200 },
        ]}
      >
        <AppText variant="label" style={{ color: look.text }}>
          {number}
        </AppText>
      </Pressable>
    </View>
  );
}

/**
 * The order matters: a picked holiday gets the accent colours and loses the red, though its label
 * still names it a holiday.
 */
function dayLook(theme: Theme, picked: boolean, holiday: boolean) {
  const { accentDefault, textOnAccent, textPrimary } = theme.color;
  if (picked) {
    return { circle: { backgroundColor: accentDefault, borderColor: accentDefault }, text: textOnAccent };
  }
  if (holiday) {
    const { bg, fg } = toneColors(theme, 'danger');
    return { circle: { backgroundColor: bg, borderColor: bg }, text: fg };
  }
  // The border is 1 wide in every look, so it has to be made transparent here or it would show in
  // the default colour.
  return { circle: { borderColor: 'transparent' }, text: textPrimary };
}

/**
 * The height is 38 with a margin of 1 above and below, which makes 40 and leaves a gap of 2
 * between the bands of two weeks.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    height: CIRCLE,
    marginVertical: (DAY_HEIGHT - CIRCLE) / 2,
    alignItems: 'center',
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: CIRCLE / 2,
  },
});
