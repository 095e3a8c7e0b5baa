/*
 * Draws an icon centred in a rounded square, with both colours taken from one tone of the theme.
 * The icon takes half of the given size, so a tile of 40 holds an icon of 20.
 */
import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';

import { type GlyphName, type Tone, toneColors, useTheme } from '@/design';

export interface ToneGlyph {
  icon: GlyphName;
  tone: Tone;
}

export function ToneTile({ icon, tone, size }: ToneGlyph & { size: number }) {
  const theme = useTheme();
  const { fg, bg } = toneColors(theme, tone);
  return (
    <View
      style={[styles.tile, { width: size, height: size, borderRadius: theme.radius.lg, backgroundColor: bg }]}
    >
      <Icon name={icon} size={size / 2} color={fg} />
    </View>
  );
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } });
