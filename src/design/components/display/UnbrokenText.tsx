import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions } from 'react-native';

import { splitAtCodes, typeset } from '@/core/format/digits';

import { AppText, type AppTextProps } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { fittedSize } from './FitText';

interface UnbrokenTextProps extends AppTextProps {
  children: string;
}

/**
 * Breaks lines only between words, because an amount on two lines looks like two amounts. If the longest word is too
 * wide, the text gets smaller.
 */
export function UnbrokenText({ variant = 'body', style, children, ...rest }: UnbrokenTextProps) {
  const base = useTheme().text[variant];
  const window = useWindowDimensions();
  const [broken, setBroken] = useState({ situation: '', width: 0 });
  const lines = splitAtCodes(typeset(children)).join('').split('\n');
  const longestWord = Math.max(...lines.flatMap(line => line.split(' ')).map(word => word.length));

  // A smaller text can't tell that there is more room again, so it starts at full size when one of these changes.
  const situation = `${variant} ${longestWord} ${window.width}`;
  const room = broken.situation === situation ? broken.width : 0;

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const isBroken = layout.height > base.lineHeight * window.fontScale * (lines.length + 0.5);
    if (isBroken || (room > 0 && layout.width > room)) setBroken({ situation, width: layout.width });
  }

  return (
    <AppText
      {...rest}
      variant={variant}
      onLayout={measure}
      style={[styles.text, style, fittedSize(base, longestWord, room / window.fontScale)]}
    >
      {children}
    </AppText>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1, minWidth: 0 },
});
