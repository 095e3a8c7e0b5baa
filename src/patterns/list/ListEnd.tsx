import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { AppText, useTheme } from '@/design';

export interface ListEndProps {
  read: UseInfiniteQueryResult<unknown>;
  onRetry: () => void;
  /** Said below the last row of all; without it, nothing is. */
  endText?: string;
  retryText?: string;
  retrySpoken?: string;
  retryTestID?: string;
}

/** Ends a paged list: a further page is on its way, it didn't come, or there is none. */
export function ListEnd({
  read,
  onRetry,
  endText,
  retryText = 'دریافت ادامهٔ فهرست ناموفق بود — تلاش دوباره',
  retrySpoken,
  retryTestID = 'btn-list-retry',
}: ListEndProps) {
  const { color, controlHeight } = useTheme();

  if (read.isFetchingNextPage) {
    return <ActivityIndicator accessibilityLabel="در حال بارگذاری" color={color.accentDefault} />;
  }
  if (read.isError && read.hasNextPage) {
    return (
      <Pressable
        testID={retryTestID}
        accessibilityRole="button"
        accessibilityLabel={retrySpoken}
        onPress={onRetry}
        style={[styles.retry, { minHeight: controlHeight.md }]}
      >
        <AppText variant="label" tone="accent" style={styles.text}>
          {retryText}
        </AppText>
      </Pressable>
    );
  }
  if (!endText || read.hasNextPage) return null;
  return (
    <AppText variant="caption" tone="muted" style={styles.text}>
      {endText}
    </AppText>
  );
}

const styles = StyleSheet.create({
  retry: { justifyContent: 'center' },
  text: { textAlign: 'center' },
});
