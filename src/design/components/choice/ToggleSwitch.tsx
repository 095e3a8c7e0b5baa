/*
 * Draws an on/off switch whose state the parent holds; a press reports the opposite value.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

interface ToggleSwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  accessibilityLabel: string;
  testID: string;
}

/**
 * The track is a column, so `alignItems` places the knob horizontally: at the start for off, at
 * the end for on.
 */
export function ToggleSwitch({ value, onValueChange, accessibilityLabel, testID }: ToggleSwitchProps) {
  const { color, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={value}
      hitSlop={space[2]}
      onPress={() => onValueChange(!value)}
      testID={testID}
      style={[
        styles.track,
        {
          alignItems: value ? 'flex-end' : 'flex-start',
          backgroundColor: value ? color.accentDefault : color.borderStrong,
        },
      ]}
    >
      <View style={[styles.knob, { backgroundColor: color.bgSurface }]} />
    </Pressable>
  );
}

/**
 * The sizes depend on each other: 26 high less 3 padding on both sides leaves 20, the knob's
 * height.
 */
const styles = StyleSheet.create({
  track: { width: 44, height: 26, padding: 3, borderRadius: 13 },
  knob: { width: 20, height: 20, borderRadius: 10 },
});
