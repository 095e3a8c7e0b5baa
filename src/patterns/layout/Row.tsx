import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '@/design';

interface RowProps extends ViewProps {
  /** A step of the theme's spacing. */
  gap?: 1 | 2 | 3;
  /** Elements that don't fit wrap to the next line. */
  canWrap?: boolean;
}

/** Elements side by side, centred vertically. */
export function Row({ gap = 2, canWrap = false, style, ...view }: RowProps) {
  const { space } = useTheme();
  return <View {...view} style={[styles.row, canWrap && styles.wrapping, { gap: space[gap] }, style]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  wrapping: { flexWrap: 'wrap' },
});
