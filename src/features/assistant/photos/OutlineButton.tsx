/*
 * Draws a pill-shaped button with an optional icon, white on transparent or, when `isFilled`, in
 * the accent colours. Props it doesn't use itself go straight to `Pressable`, so a caller can turn
 * it into a radio button or give it another spoken label.
 */
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';
import { Icon } from '@/patterns';

interface OutlineButtonProps extends PressableProps {
  title: string;
  icon?: GlyphName;
  isFilled?: boolean;
  /**
   * Applied last, so it wins over the shape, colour and disabled styles.
   */
  style?: StyleProp<ViewStyle>;
}

/** A button for the black background of the cropper. */
export function OutlineButton({ title, icon, isFilled = false, style, ...pressable }: OutlineButtonProps) {
  // `disabled` is read from `pressable` and not taken out of it, because `Pressable` needs it as
  // well as the dimmed style.
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  const ink = isFilled ? color.textOnAccent : '#fff';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      {...pressable}
      style={[
        styles.button,
        {
          minHeight: controlHeight.md,
          gap: space[2],
          paddingHorizontal: space[icon ? 4 : 1],
          borderRadius: radius.full,
        },
        isFilled && { backgroundColor: color.accentDefault, borderColor: color.primary300 },
        pressable.disabled && styles.disabled,
        style,
      ]}
    >
      {icon && <Icon name={icon} size={iconSize.md} color={ink} />}
      <AppText variant="label" style={[styles.title, { color: ink }]}>
        {title}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#fff',
  },
  title: { flexShrink: 1, textAlign: 'center' },
  disabled: { opacity: 0.5 },
});
