import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '@/patterns';

/**
 * Two buttons of equal width. If the second one's title needs more room, that button grows, and the first one takes the
 * rest. So the first one doesn't shrink when a spinner replaces its title.
 */
export function ButtonRow({ children: [first, second] }: { children: [ReactNode, ReactNode] }) {
  return (
    <Row>
      <View style={styles.rest}>{first}</View>
      {second && <View style={styles.fitted}>{second}</View>}
    </Row>
  );
}

const styles = StyleSheet.create({ rest: { flex: 1 }, fitted: { minWidth: '48.8%' } });
