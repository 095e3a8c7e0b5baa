/*
 * Renders an icon centred in a square touch area whose side is the theme's medium control height.
 * A caller's style can change the size, as `Stepper` does for its looks.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { type GlyphName, useTheme } from '@/design';
import { Icon } from '@/design/theme/Icon';

interface SquareButtonProps {
  icon: GlyphName;
  /** For screen readers: the button shows only an icon. */
  label: string;
  isDanger?: boolean;
  /** For the last button of a row: its icon, not its touch area, ends at the row's edge. */
  endsRow?: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

export function SquareButton({
  icon,
  label,
  isDanger,
  endsRow,
  disabled,
  onPress,
  style,
  testID,
}: SquareButtonProps) {
  const { color, controlHeight, iconSize, radius } = useTheme();
  // With `endsRow`, the negative margin equals the empty space beside the centred icon: an icon of
  // 20 in a square of 44 gives (20 - 44) / 2 = -12. The pressed and disabled styles follow the
  // caller's, so their opacity wins, and the sizes precede it, so that it can replace them.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.square,
        { width: controlHeight.md, height: controlHeight.md, borderRadius: radius.md },
        endsRow && { marginEnd: (iconSize.md - controlHeight.md) / 2 },
        style,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <Icon name={icon} size={iconSize.md} color={isDanger ? color.statusDangerText : color.textSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4 },
});
