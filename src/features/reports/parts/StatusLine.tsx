/*
 * Shows the given text, or an updating message in its place while isRenewing is true.
 */
import { AppText } from '@/design';

interface StatusLineProps {
  isRenewing: boolean;
  text: string;
  testID: string;
}

export function StatusLine({ isRenewing, text, testID }: StatusLineProps) {
  return (
    <AppText testID={testID} variant="caption" tone="muted" accessibilityLiveRegion="polite">
      {isRenewing ? 'در حال به‌روزرسانی…' : text}
    </AppText>
  );
}
