import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { AppText, useTheme } from '@/design';

export interface ListEndProps {
  read: UseInfiniteQueryResult<unknown>;
  onRetry: () => void;
  /** Shown below the last row of the whole list. */
  endText?: string;
  retryText?: string;
  retrySpoken?: string;
  retryTestID?: string;
}

/** The end of a paged list: a spinner for the next page, a retry button if it failed, or the end text. */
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
