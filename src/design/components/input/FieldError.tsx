import { AppText } from '../../theme/AppText';

/** The sentence under a field, read out the moment it appears. */
export function FieldError({ text }: { text: string }) {
  return (
    <AppText variant="caption" tone="danger" accessibilityRole="alert">
      {text}
    </AppText>
  );
}
