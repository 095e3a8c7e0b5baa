/*
 * Draws a scalable vector placeholder in the theme's neutral colours, labelled for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { useTheme } from '@/design';

/** Shown instead of a good's missing picture: a closed parcel. Fills its parent. */
export function NoImage() {
  const { color } = useTheme();
  // Later shapes paint over earlier ones, so the background `Rect` comes first and the strip
  // across the parcel's top last.
  return (
    <View accessibilityRole="image" accessibilityLabel="بدون تصویر" style={styles.fill}>
      <Svg width="100%" height="100%" viewBox="0 0 96 96">
        <Rect width="96" height="96" fill={color.neutral100} />
        <Path d="M48 22 72 34.5 48 47 24 34.500z" fill={color.neutral200} />
        <Path d="M24 37.5 46.5 49.200V75L24 63.300z" fill={color.neutral300} />
        <Path d="M72 37.5 49.5 49.200V75L72 63.300z" fill={color.neutral200} />
        <Path d="M36 28.25 60 40.750V50L64 47.900V38.700L40 26.200z" fill={color.neutral100} />
      </Svg>
    </View>
  );
}

/**
 * The percentages need a parent with a definite size, such as the square frame in
 * `ServerThumbnail`.
 */
const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
