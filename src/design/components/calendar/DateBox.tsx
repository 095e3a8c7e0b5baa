/*
 * Draws a pressable box with a Jalali date or, without one, a muted placeholder. It does no
 * editing itself: the field around it opens the picker and passes the new date back in.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { jalaliInputOf } from '@/core/format/dates';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';

interface DateBoxProps {
  date: Date | null;
  placeholder: string;
  /**
   * The spoken name of the box, which stands in for the caption and the text inside.
   */
  spoken: string;
  /**
   * Only turns the border to the danger colour. The message itself is up to the field.
   */
  invalid: boolean;
  onPress: () => void;
  testID: string;
  /** Shown above the date, inside the box. */
  caption?: ReactNode;
}

/** A field that shows a date. Pressing it lets the user pick another one. */
export function DateBox({ date, placeholder, spoken, invalid, onPress, testID, caption }: DateBoxProps) {
  const { color, component, controlHeight, controlPaddingInline, space } = useTheme();
  // The date is also given as the accessibility value, because the label hides the visible text
  // from a screen reader. Without a date the value is left undefined, so the placeholder is not
  // announced as if it were one.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={spoken}
      accessibilityValue={date ? { text: jalaliInputOf(date) } : undefined}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.box,
        {
          minHeight: controlHeight.lg,
          paddingHorizontal: controlPaddingInline.md,
          paddingVertical: space[1],
          borderColor: invalid ? color.statusDangerText : component.fieldBorder,
          borderRadius: component.fieldRadius,
          backgroundColor: pressed ? color.accentSubtle : component.fieldBg,
        },
      ]}
    >
      {caption}
      <AppText tone={date ? 'primary' : 'muted'}>{date ? jalaliInputOf(date) : placeholder}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center', borderWidth: 1 },
});
