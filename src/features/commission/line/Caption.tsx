/*
 * Draws a small line of text that is muted by default, so that callers can pass the result of a
 * text function that may be null without a check of their own.
 */
import type { ComponentProps } from 'react';

import { AppText } from '@/design';

interface CaptionProps extends Pick<ComponentProps<typeof AppText>, 'tone' | 'accessibilityRole'> {
  /** Without one, nothing is drawn. */
  text: string | null;
}

export function Caption({ text, tone = 'muted', accessibilityRole }: CaptionProps) {
  if (!text) return null;
  return (
    <AppText variant="caption" tone={tone} accessibilityRole={accessibilityRole}>
      {text}
    </AppText>
  );
}
