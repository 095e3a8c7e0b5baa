import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Not in the types: react-native-web resolves `start` and `end` by it, and not by the document's direction. */
const rightToLeft = { dir: 'rtl' } as ViewProps;

export function ReadingDirection({ children }: { children: ReactNode }) {
  return (
    <View {...rightToLeft} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
