import { StyleSheet } from 'react-native';

import type { Read } from '@/core/server/read';
import { AppButton, AppText, toneColors, useTheme } from '@/design';

import { Row } from '../layout/Row';

/** Whether the data is old because its renewal has failed, or waits for the network. */
export function isOutdated({ data, error, isPaused, isFetchNextPageError }: Read<unknown>): boolean {
  return data !== undefined && (isPaused || (!!error && !isFetchNextPageError));
}

/** Tells the user that the data is old. `Answer` and the lists include it. */
export function OutdatedNotice({ read }: { read: Read<unknown> }) {
  const theme = useTheme();
  if (!isOutdated(read)) return null;

  const { fg, bg } = toneColors(theme, 'warning');
  return (
    <Row
      testID="outdated"
      accessibilityLiveRegion="polite"
      style={{
        paddingHorizontal: theme.space[3],
        paddingVertical: theme.space[2],
        borderRadius: theme.radius.md,
        backgroundColor: bg,
      }}
    >
      <AppText variant="caption" accessibilityRole="alert" style={[styles.text, { color: fg }]}>
        {read.isPaused
          ? 'اتصال اینترنت را بررسی کنید؛ اطلاعات شاید قدیمی باشد.'
          : 'بخشی از اطلاعات خوانده نشد؛ آنچه می‌بینید ممکن است به‌روز نباشد.'}
      </AppText>
      {!read.isPaused && (
        <AppButton
          testID="btn-read-again"
          title="تلاش دوباره"
          variant="secondary"
          loading={read.isFetching}
          onPress={() => void read.refetch()}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
