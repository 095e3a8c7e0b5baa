import { AppText } from '@/design';
import type { AppTextProps } from '@/design/theme/AppText';

interface CaptionProps extends AppTextProps {
  text: string | false | null | undefined;
}

/** A small line for what the service may have left out; without a text, nothing. */
export function Caption({ text, ...look }: CaptionProps) {
  if (!text) return null;
  return (
    <AppText variant="caption" tone="muted" {...look}>
      {text}
    </AppText>
  );
}
