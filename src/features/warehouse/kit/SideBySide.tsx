import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '@/patterns';

/** Buttons in one row, each with an equal share. */
export function SideBySide({ children }: { children: ReactNode }) {
  return <Row>{Children.map(children, child => child && <View style={styles.cell}>{child}</View>)}</Row>;
}

const styles = StyleSheet.create({ cell: { flex: 1 } });
