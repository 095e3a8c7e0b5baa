import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

type ScrollRowProps = Pick<
  ScrollViewProps,
  'accessibilityRole' | 'accessibilityLabel' | 'children' | 'testID'
>;

/** Scrolls sideways. It reaches to the edge of its screen, sheet or card, so that the user sees that there is more. */
export function ScrollRow(row: ScrollRowProps) {
  const { space } = useTheme();
  return (
    <ScrollView
      {...row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.row, { marginEnd: -space[4] }]}
      contentContainerStyle={{ gap: space[2], paddingEnd: space[4] }}
    />
  );
}

const styles = StyleSheet.create({ row: { flexGrow: 0, flexShrink: 0 } });
