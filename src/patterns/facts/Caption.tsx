import { AppText, type AppTextProps } from '@/design';

export interface CaptionProps extends AppTextProps {
  text: string | false | null | undefined;
}

/** A small line for what the server may have left out; without a text, nothing. */
export function Caption({ text, ...look }: CaptionProps) {
  if (!text) return null;
  return (
    <AppText variant="caption" tone="muted" {...look}>
      {text}
    </AppText>
  );
}
