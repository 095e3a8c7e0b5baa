/*
 * Draws one phone number as a button that covers the whole row, with an icon, the number and a
 * call label. The row doesn't dial: it reports the press through `onPress`. Sizes and colours come
 * from the theme, and only the background changes while the row is pressed.
 */
import { Pressable, StyleSheet } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { AppText, useTheme } from '@/design';
import { Copyable, Icon } from '@/patterns';

interface PhoneRowProps {
  /**
   * Screen readers get this text as it is, while the visible number goes through `isolateCode`.
   */
  display: string;
  onPress: () => void;
  testID: string;
}

export function PhoneRow({ display, onPress, testID }: PhoneRowProps) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`تماس با شماره ${display}`}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.row,
        {
          minHeight: controlHeight.lg,
          paddingHorizontal: space[3],
          gap: space[3],
          borderRadius: radius.lg,
          backgroundColor: pressed ? color.accentSubtle : color.bgSurfaceSunken,
        },
      ]}
    >
      <Icon name="phone-outline" size={iconSize.md} color={color.textLink} />
      <Copyable variant="body" style={styles.number}>
        {isolateCode(display)}
      </Copyable>
      <AppText variant="label" tone="accent">
        تماس
      </AppText>
    </Pressable>
  );
}

/**
 * The number takes the free width, which pushes the call label to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  number: { flex: 1 },
});
