import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';

import { fittedSize } from './FitText';
import { AppText, type AppTextProps } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';

interface UnbrokenTextProps extends AppTextProps {
  children: string;
}

/**
 * Breaks its lines between words only: an amount cut in two reads as two amounts, so a text whose longest word is too
 * long for its place is set smaller.
 */
export function UnbrokenText({ variant = 'body', style, children, ...rest }: UnbrokenTextProps) {
  const base = useTheme().text[variant];
  const [widthWhenBroken, setWidthWhenBroken] = useState(0);
  const longestWord = Math.max(...children.split(' ').map(word => word.length));

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.height > base.lineHeight * 1.5) setWidthWhenBroken(layout.width);
  }

  return (
    <AppText
      {...rest}
      variant={variant}
      onLayout={measure}
      style={[styles.text, style, fittedSize(base, longestWord + 1, widthWhenBroken)]}
    >
      {children}
    </AppText>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1, minWidth: 0 },
});
