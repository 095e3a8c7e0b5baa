import { Text, type TextProps } from 'react-native';

import { followLayout } from './textFlow';
import type { TextVariant, Theme } from './theme';
import { useTheme } from './ThemeProvider';

export type TextTone = 'primary' | 'secondary' | 'muted' | 'accent' | 'danger' | 'onAccent';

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
}

export function AppText({
  variant = 'body',
  tone = 'primary',
  style,
  textBreakStrategy = 'simple',
  ...rest
}: AppTextProps) {
  const { color, text } = useTheme();
  return (
    <Text
      {...rest}
      textBreakStrategy={textBreakStrategy}
      style={[followLayout, text[variant], { color: color[toneColor[tone]] }, style]}
    />
  );
}
