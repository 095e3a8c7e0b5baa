import { AppText } from '../../theme/AppText';

/** The text under a field, spoken as soon as it appears: browsers need an alert for that, Android a live region. */
export function FieldError({ text }: { text: string }) {
  return (
    <AppText variant="caption" tone="danger" accessibilityRole="alert" accessibilityLiveRegion="assertive">
      {text}
    </AppText>
  );
}
