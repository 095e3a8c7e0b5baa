import { StyleSheet } from 'react-native';

import type { Read } from '@/core/server/read';
import { AppText, ErrorState } from '@/design';

import type { Guidance } from '../guidance';

interface GuidanceCardProps extends Guidance {
  read: Read<unknown>;
  testID: string;
}

export function GuidanceCard({ message, hint, read, testID }: GuidanceCardProps) {
  return (
    <>
      <ErrorState
        testID={testID}
        message={message}
        retrying={read.isFetching}
        onRetry={() => void read.refetch()}
      />
      {!!hint && (
        <AppText variant="caption" tone="muted" style={styles.hint}>
          {hint}
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({ hint: { textAlign: 'center' } });
