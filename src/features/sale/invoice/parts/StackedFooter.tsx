import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { InlineMessage, useTheme } from '@/design';

interface StackedFooterProps {
  /** Why the last try failed. */
  failure: string;
  failureTestID: string;
  main: ReactNode;
  /** The lesser buttons, side by side below it. */
  children: ReactNode;
}

/** For a sheet with three buttons, which don't fit into one row of a phone. */
export function StackedFooter({ failure, failureTestID, main, children }: StackedFooterProps) {
  const gap = { gap: useTheme().space[2] };
  return (
    <View style={gap}>
      {!!failure && <InlineMessage testID={failureTestID} tone="danger" text={failure} />}
      {main}
      <View style={[styles.row, gap]}>
        {Children.map(children, button => button && <View style={styles.cell}>{button}</View>)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, cell: { flex: 1 } });
