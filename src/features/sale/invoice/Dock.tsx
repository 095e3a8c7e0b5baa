import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTheme } from '@/design';

/** Stays visible below the lines, and takes its space from them. If there isn't enough, its content scrolls. */
export function Dock({ children }: { children: ReactNode }) {
  const { color, space } = useTheme();
  // Cancels the screen's padding and gap, so that the lines end at the dock's border.
  const edges = { marginHorizontal: -space[4], marginTop: -space[3], borderTopColor: color.borderDefault };
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={[styles.dock, edges]}
      contentContainerStyle={{ paddingHorizontal: space[4], paddingVertical: space[2] }}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ dock: { flexGrow: 0, borderTopWidth: 1 } });
