import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '@/patterns';

/**
 * Two buttons of one width, unless that is too little for the second: then it grows with its title, and the first takes
 * the rest, and so keeps its place under the thumb while it spins.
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
