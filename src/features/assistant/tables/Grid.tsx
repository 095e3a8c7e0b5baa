import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';

/** The frame of a table, which scrolls sideways where its columns need more than the answer's width. */
export function Grid({ children }: { children: ReactNode }) {
  const { color, radius } = useTheme();
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      tabIndex={0}
      style={[styles.frame, { borderColor: color.borderSubtle, borderRadius: radius.lg }]}
      contentContainerStyle={styles.fill}
    >
      <View style={styles.fill}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 0, borderWidth: 1 },
  fill: { flexGrow: 1 },
});
