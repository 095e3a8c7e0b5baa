/*
 * Draws text in the theme's font, size and colour. The style array runs from general to specific:
 * layout flow, variant, tone colour, tabular digits and last the caller's `style`, so a caller can
 * override each of them. String children pass through `typeset` on their way to the screen.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

import { typeset } from '@/core/format/digits';

import { flowOf, followLayout } from './textFlow';
import type { TextVariant, Theme } from './theme';
import { useTheme } from './ThemeProvider';

export type TextTone = 'primary' | 'secondary' | 'muted' | 'accent' | 'danger' | 'onAccent';

/**
 * `satisfies` makes a new tone without a colour role, or a role that the theme lacks, a type
 * error.
 */
const toneColor = {
  primary: 'textPrimary',
  secondary: 'textSecondary',
  muted: 'textMuted',
  accent: 'textLink',
  danger: 'statusDangerText',
  onAccent: 'textOnAccent',
} as const satisfies Record<TextTone, keyof Theme['color']>;

export interface AppTextProps extends TextProps {
  variant?: TextVariant;
  tone?: TextTone;
  /** Digits of equal width, for numbers below each other. A single number would get uneven gaps. */
  isTabular?: boolean;
}

export function AppText({
  variant = 'body',
  tone = 'primary',
  isTabular = false,
  style,
  textBreakStrategy = 'simple',
  children,
  ...rest
}: AppTextProps) {
  const { color, text } = useTheme();
  return (
    <Text
      {...rest}
      textBreakStrategy={textBreakStrategy}
      style={[
        followLayout,
        flowOf(children),
        text[variant],
        { color: color[toneColor[tone]] },
        isTabular && styles.tabular,
        style,
      ]}
    >
      {typesetParts(children)}
    </Text>
  );
}

/**
 * Goes through arrays, since JSX such as `{count} items` gives several children. Elements and
 * numbers are returned as they are, so a string inside a nested element isn't typeset here.
 */
function typesetParts(children: ReactNode): ReactNode {
  if (typeof children === 'string') return typeset(children);
  return Array.isArray(children) ? Children.map(children, typesetParts) : children;
}

const styles = StyleSheet.create({ tabular: { fontVariant: ['tabular-nums'] } });
