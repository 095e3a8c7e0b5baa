import { Platform, StyleSheet, View } from 'react-native';

interface GradientStop {
  /** From 0 at the start of the gradient to 1 at its end. */
  offset: number;
  color: string;
}

interface GradientDirection {
  horizontal?: boolean;
  fromEnd?: boolean;
}

type GradientColors =
  | { from: string; to: string; stops?: undefined }
  | { from?: string; to?: string; stops: readonly GradientStop[] };

type GradientFillProps = GradientDirection & GradientColors;

/** On a phone, CSS gradients work under this name. */
const IMAGE = Platform.OS === 'web' ? 'backgroundImage' : 'experimental_backgroundImage';

/** Fills its parent. It has to be the first child, so that the others are in front of it. */
export function GradientFill({ from, to, stops, horizontal = false, fromEnd = false }: GradientFillProps) {
  const [corner, side] = fromEnd ? ['top left', 'left'] : ['bottom right', 'right'];
  const colors = stops?.map(({ offset, color }) => `${color} ${offset * 100}%`) ?? [from, to];
  const gradient = `linear-gradient(to ${horizontal ? side : corner}, ${colors.join(', ')})`;
  return <View style={[styles.fill, { [IMAGE]: gradient }]} />;
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
