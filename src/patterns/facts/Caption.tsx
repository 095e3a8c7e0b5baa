import { AppText, type AppTextProps } from '@/design';

export interface CaptionProps extends AppTextProps {
  text: string | false | null | undefined;
}

/** A small text. If the server has left it out, nothing is rendered. */
export function Caption({ text, ...look }: CaptionProps) {
  if (!text) return null;
  return (
    <AppText variant="caption" tone="muted" {...look}>
      {text}
    </AppText>
  );
}
