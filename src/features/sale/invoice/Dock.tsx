import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTheme } from '@/design';

/** Stays in view below the lines. It grows at their expense, and scrolls where even that isn't room enough. */
export function Dock({ children }: { children: ReactNode }) {
  const { color, space } = useTheme();
  // Takes back the screen's padding and gap, so that the lines end at its rule.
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
