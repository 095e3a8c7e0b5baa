import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';

import { AppText } from '../../theme/AppText';
import type { TextStyleTokens, TextVariant } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';

/** The average width of a character, as a share of the font size. */
export const CHARACTER_WIDTH = 0.6;
/** A text doesn't shrink below this share of its size. If it is still too long, it is cut. */
const SMALLEST_SCALE = 0.6;

interface FitTextProps {
  children: string;
  variant?: TextVariant;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export function FitText({ children, variant = 'label', style, testID }: FitTextProps) {
  const { text } = useTheme();
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(0);
  return (
    <AppText
      variant={variant}
      numberOfLines={1}
      testID={testID}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      style={[styles.line, style, fittedSize(text[variant], children.length, width / fontScale)]}
    >
      {children}
    </AppText>
  );
}

/** Estimates the size instead of measuring again and again. A width of 0 means that nothing was measured yet. */
export function fittedSize(
  base: TextStyleTokens,
  characters: number,
  width: number,
): Pick<TextStyleTokens, 'fontSize' | 'lineHeight'> {
  const fits = width > 0 && characters > 0 ? width / (characters * CHARACTER_WIDTH) : base.fontSize;
  const fontSize = Math.max(Math.min(base.fontSize, fits), base.fontSize * SMALLEST_SCALE);
  return { fontSize, lineHeight: (base.lineHeight * fontSize) / base.fontSize };
}

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch' },
});
