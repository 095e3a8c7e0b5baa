/*
 * Builds the shade from four rectangles that meet at the edges of the box. They don't overlap, as
 * two half-transparent layers would look darker. Those above and below take the full width, so the
 * ones at the sides are only as high as the box.
 */
import { StyleSheet, View } from 'react-native';

import type { Box } from '../../pictures/cropBox';
import { useTheme } from '../../theme/ThemeProvider';

/** Darkens everything outside the crop box, and outlines the box. */
export function CropShade({ box: { x, y, w, h } }: { box: Box }) {
  const { color } = useTheme();
  return (
    <View style={styles.overlay}>
      <View style={[styles.dimmed, { top: 0, left: 0, right: 0, height: y }]} />
      <View style={[styles.dimmed, { top: y + h, left: 0, right: 0, bottom: 0 }]} />
      <View style={[styles.dimmed, { top: y, left: 0, width: x, height: h }]} />
      <View style={[styles.dimmed, { top: y, left: x + w, right: 0, height: h }]} />
      <View
        style={[styles.outline, { top: y, left: x, width: w, height: h, borderColor: color.accentDefault }]}
      />
    </View>
  );
}

/**
 * The overlay spans the whole area, so it has to let touches through.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dimmed: { position: 'absolute', backgroundColor: 'rgba(0,0,0,0.55)' },
  outline: { position: 'absolute', borderWidth: 2 },
});
