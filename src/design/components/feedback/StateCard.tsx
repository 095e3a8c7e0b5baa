/*
 * Holds the two building blocks that the empty and error cards share: the centred card surface and
 * the glyph in a circle. Sizes and colours that differ between them come in as props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import type { GlyphName } from '../../theme/glyphs';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { cardSurface } from '../frame/cardSurface';

/**
 * `style` is left out, so callers can't change the look.
 */
interface StateCardProps extends Pick<ViewProps, 'accessibilityRole' | 'accessibilityLiveRegion' | 'testID'> {
  gap: number;
  children: ReactNode;
}

/** A card with centred content, shown instead of the missing content. */
export function StateCard({ gap, ...rest }: StateCardProps) {
  const theme = useTheme();
  // `children` reach the View through `rest`.
  return <View {...rest} style={[cardSurface(theme), styles.card, { gap, padding: theme.space[6] }]} />;
}

interface GlyphCircleProps {
  name: GlyphName;
  size: number;
  color: string;
  background: string;
}

/**
 * Everything follows from `size`: 56 gives a corner radius of 28, which makes a circle, and a
 * glyph of 28.
 */
export function GlyphCircle({ name, size, color, background }: GlyphCircleProps) {
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: background },
      ]}
    >
      <Icon name={name} size={size / 2} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center' },
});
