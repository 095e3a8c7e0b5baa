/*
 * Shows why a report can't be displayed, with a button that reads it again and the hint below.
 */
import { StyleSheet } from 'react-native';

import type { Read } from '@/core/server/read';
import { ErrorState } from '@/design';
import { Caption } from '@/patterns';

import type { Guidance } from '../guidance';

interface GuidanceCardProps extends Guidance {
  /**
   * Only the fetching flag and refetch are used, so a read of whatever data type will do.
   */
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
      <Caption text={hint} style={styles.hint} />
    </>
  );
}

const styles = StyleSheet.create({ hint: { textAlign: 'center' } });
