import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Known to react-native-web only, which resolves start and end by it; the document's direction doesn't reach that far. */
const rightToLeft = { dir: 'rtl' } as ViewProps;

export function ReadingDirection({ children }: { children: ReactNode }) {
  return (
    <View {...rightToLeft} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
