import { AppText } from '../../theme/AppText';

/** The sentence under a field, read out the moment it appears: browsers do that for alerts, Android for live regions. */
export function FieldError({ text }: { text: string }) {
  return (
    <AppText variant="caption" tone="danger" accessibilityRole="alert" accessibilityLiveRegion="assertive">
      {text}
    </AppText>
  );
}
