import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { AppText, useTheme } from '@/design';

export interface ListEndProps {
  read: UseInfiniteQueryResult<unknown>;
  /** Said below the last row of all; without it, nothing is. */
  endText?: string;
  retryText?: string;
  retrySpoken?: string;
  retryTestID?: string;
}

/** Ends a paged list: a further page is on its way, it didn't come, or there is none. */
export function ListEnd({
  read,
  endText,
  retryText = 'دریافت ادامهٔ فهرست ناموفق بود — تلاش دوباره',
  retrySpoken,
  retryTestID = 'btn-list-retry',
}: ListEndProps) {
  const { color, controlHeight } = useTheme();

  if (read.isFetchingNextPage) {
    return <ActivityIndicator accessibilityLabel="در حال بارگذاری" color={color.accentDefault} />;
  }
  if (read.isPaused && read.hasNextPage) return <Caption text="اتصال اینترنت را بررسی کنید" />;
  if (read.isError) {
    return (
      <Pressable
        testID={retryTestID}
        accessibilityRole="button"
        accessibilityLabel={retrySpoken}
        // Without a further page, it was a reload that failed.
        onPress={() => void (read.hasNextPage ? read.fetchNextPage() : read.refetch())}
        style={[styles.retry, { minHeight: controlHeight.md }]}
      >
        <AppText variant="label" tone="accent" style={styles.text}>
          {retryText}
        </AppText>
      </Pressable>
    );
  }
  return endText && !read.hasNextPage ? <Caption text={endText} /> : null;
}

function Caption({ text }: { text: string }) {
  return (
    <AppText variant="caption" tone="muted" style={styles.text}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  retry: { justifyContent: 'center' },
  text: { textAlign: 'center' },
});
