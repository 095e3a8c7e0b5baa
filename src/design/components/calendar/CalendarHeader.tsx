/*
 * Draws the top row of the calendar: an arrow on each side and the month's title between them,
 * which opens and closes the month picker. It holds no state. Presses go up to the calendar, which
 * sends back the new month and whether the picker is open.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { IconButton } from '../buttons/IconButton';
import { monthTitle } from './months';

interface CalendarHeaderProps {
  month: Date;
  /**
   * Affects only the chevron and the spoken expanded state. The title keeps naming the month in
   * both views.
   */
  picking: boolean;
  onTogglePicker: () => void;
  onNext: () => void;
  onPrevious: () => void;
  testID: string;
}

export function CalendarHeader({
  month,
  picking,
  onTogglePicker,
  onNext,
  onPrevious,
  testID,
}: CalendarHeaderProps) {
  const { color, component, controlHeight, iconSize, space } = useTheme();
  // Used twice, because the accessibility label replaces the text inside the button when it is
  // read out. Without the title in that label, the current month would not be spoken.
  const title = monthTitle(month);
  return (
    <View style={styles.row}>
      <IconButton icon="chevron-right" label="ماه بعد" onPress={onNext} testID={`${testID}-next-month`} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`انتخاب ماه و سال، ${title}`}
        aria-expanded={picking}
        onPress={onTogglePicker}
        testID={`${testID}-title`}
        style={({ pressed }) => [
          styles.title,
          {
            minHeight: controlHeight.md,
            gap: space[1],
            paddingHorizontal: space[3],
            borderRadius: component.buttonRadius,
            backgroundColor: pressed ? color.accentSubtle : undefined,
          },
        ]}
      >
        <AppText variant="label">{title}</AppText>
        <Icon name={picking ? 'chevron-up' : 'chevron-down'} size={iconSize.md} color={color.textSecondary} />
      </Pressable>
      <IconButton icon="chevron-left" label="ماه قبل" onPress={onPrevious} testID={`${testID}-prev-month`} />
    </View>
  );
}

/**
 * The free space goes between the three children, so the arrows stay at the edges however long the
 * name of the month is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexDirection: 'row', alignItems: 'center' },
});
