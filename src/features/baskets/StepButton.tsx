/*
 * Draws the square plus or minus button of a stepper. Unlike IconButton, it has a sunken
 * background at all times, so a press is shown by fading the button instead.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/design';

interface StepButtonProps {
  icon: 'plus' | 'minus';
  /**
   * Read out by screen readers, as the button shows nothing but an icon.
   */
  label: string;
  /**
   * Called once per press. The button knows no quantity or limit, so the caller has to keep the
   * range.
   */
  onPress: () => void;
  testID: string;
}

export function StepButton({ icon, label, onPress, testID }: StepButtonProps) {
  const { color, controlHeight, iconSize, radius } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.square,
        {
          width: controlHeight.md,
          height: controlHeight.md,
          borderRadius: radius.md,
          backgroundColor: color.bgSurfaceSunken,
        },
        pressed && styles.pressed,
      ]}
    >
      <MaterialCommunityIcons name={icon} size={iconSize.md} color={color.textPrimary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
