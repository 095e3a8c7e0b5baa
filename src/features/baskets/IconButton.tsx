/*
 * Draws a square, pressable icon without visible text, sized and coloured by the theme. It has no
 * background until it is pressed.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/design';

interface IconButtonProps {
  /**
   * Derived from the icon set's own props, so a name that the set doesn't have fails type
   * checking.
   */
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  /** Spoken, as nothing is written. */
  label: string;
  /**
   * Changes the colour of the icon only; the background and the press behaviour stay the same.
   */
  isDanger?: boolean;
  /**
   * Blocks presses and also fades the button, because the disabled style comes last in the style
   * list.
   */
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

export function IconButton({ icon, label, isDanger, disabled, onPress, testID }: IconButtonProps) {
  const { color, controlHeight, iconSize, radius } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.square,
        {
          width: controlHeight.md,
          height: controlHeight.md,
          borderRadius: radius.md,
          backgroundColor: pressed ? color.bgSurfaceSunken : undefined,
        },
        disabled && styles.disabled,
      ]}
    >
      <MaterialCommunityIcons
        name={icon}
        size={iconSize.md}
        color={isDanger ? color.statusDangerText : color.textSecondary}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
});
