/*
 * Shows a warning bar with a retry button when payments are on screen but could not be read again.
 */
import { StyleSheet } from 'react-native';

import type { Read } from '@/core/server/read';
import { AppButton, AppText, toneColors, useTheme } from '@/design';
import { Row } from '@/patterns';

/** Stays above what scrolls: a saved payment that isn't shown yet must not be taken for lost. */
export function OutdatedNotice({ payment }: { payment: Read<unknown> }) {
  const theme = useTheme();
  const { data, error, isFetching, isPaused, isStale } = payment;
  // All three conditions matter. Without data there is nothing outdated to warn about, and stale
  // data alone is normal during a refresh, so the last read must also have failed or be paused, as
  // it is when offline.
  if (data === undefined || !isStale || !(error || isPaused)) return null;

  const { fg, bg } = toneColors(theme, 'danger');
  return (
    <Row
      testID="payment-outdated"
      style={{ paddingHorizontal: theme.space[4], paddingVertical: theme.space[2], backgroundColor: bg }}
    >
      <AppText variant="caption" accessibilityRole="alert" style={[styles.text, { color: fg }]}>
        پرداخت‌ها دوباره خوانده نشد؛ مانده‌ها ممکن است به‌روز نباشند.
      </AppText>
      <AppButton
        testID="btn-retry"
        title="تلاش دوباره"
        variant="secondary"
        loading={isFetching}
        onPress={() => void payment.refetch()}
      />
    </Row>
  );
}

/**
 * Lets the text take the free width and wrap, so it doesn't push the button out of the row.
 */
const styles = StyleSheet.create({ text: { flex: 1 } });
