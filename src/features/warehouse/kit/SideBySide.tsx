import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';

/** Buttons in one row, each with an equal share. */
export function SideBySide({ children }: { children: ReactNode }) {
  return (
    <View style={[styles.row, { gap: useTheme().space[2] }]}>
      {Children.map(children, child => child && <View style={styles.cell}>{child}</View>)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1 },
});
