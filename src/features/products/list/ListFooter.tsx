/*
 * Shows the state at the end of a paged list: a spinner, a retry button, a closing line or
 * nothing.
 */
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { AppText, useTheme } from '@/design';

interface ListFooterProps {
  loading: boolean;
  failed: boolean;
  /** Every row is shown. */
  done: boolean;
  onRetry: () => void;
}

export function ListFooter({ loading, failed, done, onRetry }: ListFooterProps) {
  const { color, controlHeight } = useTheme();
  // The order of the checks sets the priority: while a retry is loading, the spinner wins even if
  // failed is still true.
  if (loading) return <ActivityIndicator color={color.accentDefault} />;
  if (failed) {
    return (
      <Pressable
        accessibilityRole="button"
        onPress={onRetry}
        style={[styles.retry, { minHeight: controlHeight.md }]}
      >
        <AppText variant="label" tone="accent" style={styles.text}>
          دریافت ادامهٔ فهرست ناموفق بود — تلاش دوباره
        </AppText>
      </Pressable>
    );
  }
  // More rows exist but none are being fetched, so there is nothing to say yet.
  if (!done) return null;
  return (
    <AppText variant="caption" tone="muted" style={styles.text}>
      پایان فهرست
    </AppText>
  );
}

const styles = StyleSheet.create({
  retry: { justifyContent: 'center' },
  text: { textAlign: 'center' },
});
