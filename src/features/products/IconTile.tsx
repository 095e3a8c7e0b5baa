/*
 * Draws an icon in the accent colour, centred on a rounded square tile.
 */
import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';

import { type GlyphName, useTheme } from '@/design';

interface IconTileProps {
  icon: GlyphName;
  /** For a tile that lies on the accent tint itself. */
  isRaised?: boolean;
}

export function IconTile({ icon, isRaised = false }: IconTileProps) {
  const { color, radius } = useTheme();
  // On a parent that already has the accent tint, the usual background would vanish, so a raised
  // tile takes the surface colour.
  const backgroundColor = isRaised ? color.bgSurface : color.accentSubtle;
  return (
    <View style={[styles.tile, { borderRadius: radius.lg, backgroundColor }]}>
      <Icon name={icon} size={22} color={color.accentDefault} />
    </View>
  );
}

/**
 * Without `flexShrink: 0`, a long text beside the tile could squeeze it.
 */
const styles = StyleSheet.create({
  tile: { width: 40, height: 40, flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
});
