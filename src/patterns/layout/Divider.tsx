import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';

/** A thin line between the blocks of a card; if upright, between the cells of a row. */
export function Divider({ isUpright = false }: { isUpright?: boolean }) {
  const { color } = useTheme();
  return (
    <View style={[isUpright ? styles.upright : styles.level, { backgroundColor: color.borderSubtle }]} />
  );
}

const styles = StyleSheet.create({ level: { height: 1 }, upright: { width: 1, alignSelf: 'stretch' } });
