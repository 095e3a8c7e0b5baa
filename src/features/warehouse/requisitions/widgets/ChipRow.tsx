/*
 * Lays out its children in a centred row that wraps, with a gap from the theme between them.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '@/design';

export function ChipRow(props: Pick<ViewProps, 'children' | 'testID'>) {
  return <View {...props} style={[styles.row, { gap: useTheme().space[1] }]} />;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } });
