import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';

import type { IconName } from '../more/menu';

/** The square that an icon stands in at the start of a row. */
export function AccentTile({ icon }: { icon: IconName }) {
  const { color, iconSize, radius } = useTheme();
  return (
    <View style={[styles.tile, { borderRadius: radius.md, backgroundColor: color.accentSubtle }]}>
      <Icon name={icon} size={iconSize.md} color={color.accentDefault} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});
