/*
 * Draws an icon centred in a filled circle; the tone gives both colours, and the measures follow
 * from size: 40 makes a radius of 20 and an icon of 18.
 */
import { StyleSheet, View } from 'react-native';

import { type FA_ICONS, FaIcon, type Tone, toneColors, useTheme } from '@/design';

interface RoundIconProps {
  icon: keyof typeof FA_ICONS;
  tone: Tone;
  size: number;
}

export function RoundIcon({ icon, tone, size }: RoundIconProps) {
  const { fg, bg } = toneColors(useTheme(), tone);
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2, backgroundColor: bg }]}>
      <FaIcon name={icon} size={size * 0.45} color={fg} />
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
