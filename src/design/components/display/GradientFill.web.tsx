import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { GradientFillProps } from './GradientFill';

/** A browser fits a gradient to its box by itself, so nothing is measured and drawn a second time. */
export function GradientFill({ from, to, stops, horizontal = false, fromEnd = false }: GradientFillProps) {
  const [corner, side] = fromEnd ? ['top left', 'left'] : ['bottom right', 'right'];
  const colors = stops?.map(({ offset, color }) => `${color} ${offset * 100}%`) ?? [from, to];
  const backgroundImage = `linear-gradient(to ${horizontal ? side : corner}, ${colors.join(', ')})`;
  return <View style={[styles.fill, { backgroundImage } as ViewStyle]} />;
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
