/*
 * Renders a rounded text button with an optional icon, in one of five looks. The look selects the
 * border and the background from a table, and the text and the icon share one colour, which
 * depends on the look and on the danger flag. `HeaderButton` builds on it and sets the look
 * itself.
 */
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { AppText, type GlyphName, type Theme, useTheme } from '@/design';
import { Icon } from '@/design/theme/Icon';

type PillLook = 'quiet' | 'outlined' | 'soft' | 'active' | 'filled';

/**
 * `style` is narrowed to a plain style, because the button needs the function form for its own
 * pressed state. `children` is left out since the content comes from `label` and `icon`.
 */
export interface PillButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  label: string;
  icon?: GlyphName;
  look: PillLook;
  isDanger?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function PillButton({ label, icon, look, isDanger = false, style, ...pressable }: PillButtonProps) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  const { border, background } = colorsOf(color)[look];
  const tint = isDanger ? color.statusDangerText : color.textLink;
  // On the filled look the text colour must contrast with the accent background, so `isDanger` has
  // no effect there.
  const ink = look === 'filled' ? color.textOnAccent : tint;
  // The quiet look answers a press with a tinted background, the others by fading to 0.7.
  const whilePressed = look === 'quiet' ? { backgroundColor: color.accentSubtle } : styles.pressed;
  // The label is set after the spread and falls back to the visible text, so a caller's undefined
  // label can't leave the button unnamed.
  return (
    <Pressable
      accessibilityRole="button"
      {...pressable}
      accessibilityLabel={pressable.accessibilityLabel ?? label}
      style={({ pressed }) => [
        styles.pill,
        {
          minHeight: controlHeight.md,
          paddingHorizontal: space[3],
          gap: space[1],
          borderRadius: radius.full,
          borderColor: border,
          backgroundColor: background,
        },
        pressed && whilePressed,
        pressable.disabled && styles.disabled,
        style,
      ]}
    >
      {icon && <Icon name={icon} size={iconSize.sm} color={ink} />}
      <AppText variant="caption" style={[styles.label, { color: ink }]}>
        {label}
      </AppText>
    </Pressable>
  );
}

function colorsOf(color: Theme['color']): Record<PillLook, { border: string; background: string }> {
  return {
    quiet: { border: color.borderDefault, background: color.bgSurface },
    outlined: { border: color.accentDefault, background: color.bgSurface },
    soft: { border: color.accentSubtle, background: color.accentSubtle },
    active: { border: color.accentDefault, background: color.accentSubtle },
    filled: { border: color.accentDefault, background: color.accentDefault },
  };
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    borderWidth: 1,
  },
  label: { flexShrink: 1 },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4 },
});
