import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton, useTheme } from '@/design';

interface FilterRowProps {
  count: number;
  onPress: () => void;
  /** Takes the rest of the row: chips, or a line on what is shown. */
  children: ReactNode;
  /** Of the button. */
  testID: string;
}

export function FilterRow({ children, ...button }: FilterRowProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.row, { gap: space[2] }]}>
      <FilterButton {...button} />
      <View style={styles.rest}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
});
