import { AppText } from '@/design';
import type { AppTextProps } from '@/design/theme/AppText';

interface NoticeProps extends AppTextProps {
  text: string | null | undefined;
}

/** A line that a screen reader announces when it comes; without a text, nothing. */
export function Notice({ text, ...look }: NoticeProps) {
  if (!text) return null;
  return (
    <AppText variant="caption" tone="muted" accessibilityLiveRegion="polite" {...look}>
      {text}
    </AppText>
  );
}
