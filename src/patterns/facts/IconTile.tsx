import { StyleSheet, View } from 'react-native';

import { type GlyphName, type Tone, toneColors, useTheme } from '@/design';
import { Icon } from '@/design/theme/Icon';

const LARGEST_GLYPH = 22;

interface IconTileProps {
  icon: GlyphName;
  tone?: Tone;
  size?: number;
  /** For a tile on a background of the same colour. */
  isRaised?: boolean;
}

/** A coloured square with an icon, at the start of a row or beside a figure. */
export function IconTile({ icon, tone = 'accent', size = 40, isRaised = false }: IconTileProps) {
  const theme = useTheme();
  const { fg, bg } = toneColors(theme, tone);
  const backgroundColor = isRaised ? theme.color.bgSurface : bg;
  return (
    <View
      style={[styles.tile, { width: size, height: size, borderRadius: theme.radius.lg, backgroundColor }]}
    >
      <Icon name={icon} size={Math.min(LARGEST_GLYPH, Math.round(size * 0.55))} color={fg} />
    </View>
  );
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } });
