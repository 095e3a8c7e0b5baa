/*
 * Draws a bordered button with an icon and a text, coloured by a tone. `toneColors` works out the
 * three colours from the current theme, and the icon and the text share the foreground one.
 */
import { Pressable, StyleSheet } from 'react-native';

import { AppText, type GlyphName, type Tone, toneColors, useTheme } from '@/design';
import { Icon } from '@/patterns';

interface TonedButtonProps {
  icon: GlyphName;
  text: string;
  /** For screen readers, instead of the text. */
  label?: string;
  tone: Tone;
  /**
   * Blocks presses and dims the button just as a press does.
   */
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

export function TonedButton({ icon, text, label = text, tone, disabled, onPress, testID }: TonedButtonProps) {
  const theme = useTheme();
  const { controlHeight, iconSize, radius, space } = theme;
  const { fg, bg, border } = toneColors(theme, tone);
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { minHeight: controlHeight.md, paddingHorizontal: space[2], gap: space[2], borderRadius: radius.md },
        { borderColor: border, backgroundColor: bg },
        (pressed || disabled) && styles.dimmed,
      ]}
    >
      <Icon name={icon} size={iconSize.sm} color={fg} />
      <AppText variant="heading6" style={[styles.text, { color: fg }]}>
        {text}
      </AppText>
    </Pressable>
  );
}

/**
 * `flexShrink` lets a long text wrap instead of running past the edge. The height is only a
 * minimum, so the button grows with it.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  text: { flexShrink: 1 },
  dimmed: { opacity: 0.7 },
});
