import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/design';

interface RowProps {
  /** A step of the theme's spacing. */
  gap?: 1 | 2 | 3;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Things side by side, centred on one line. */
export function Row({ gap = 2, style, children }: RowProps) {
  const { space } = useTheme();
  return <View style={[styles.row, { gap: space[gap] }, style]}>{children}</View>;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
