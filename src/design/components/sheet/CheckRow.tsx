/*
 * Renders a checkbox and its label as one row that can be pressed anywhere. It holds no state: a
 * press reports the opposite of `checked`, and the icon changes only when the caller passes the
 * new value.
 */
import { Pressable, StyleSheet } from 'react-native';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';

const BOX_SIZE = 22;

interface CheckRowProps {
  label: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  testID?: string;
}

export function CheckRow({ label, checked, onChange, testID }: CheckRowProps) {
  const { color, controlHeight, radius, space } = useTheme();
  // The negative margin and the equal padding cancel each other out. The icon stays in line with
  // the content around the row, while the background of a pressed row reaches a little further on
  // both sides.
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={checked}
      onPress={() => onChange(!checked)}
      testID={testID}
      style={({ pressed }) => [
        styles.row,
        {
          minHeight: controlHeight.md,
          gap: space[2],
          marginHorizontal: -space[2],
          paddingHorizontal: space[2],
          borderRadius: radius.md,
          backgroundColor: pressed ? color.accentSubtle : undefined,
        },
      ]}
    >
      <Icon
        name={checked ? 'checkbox-marked' : 'checkbox-blank-outline'}
        size={BOX_SIZE}
        color={checked ? color.accentDefault : color.textMuted}
      />
      <AppText style={styles.label}>{label}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
});
