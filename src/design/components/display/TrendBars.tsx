/*
 * Draws recent values as a row of small bars on a common baseline, oldest first. The heights are
 * computed apart from the drawing, so they can be tested without rendering.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { type Tone, toneColors } from '../../theme/tones';

const HEIGHT = 40;
/**
 * Keeps zero and negative values visible as short bars.
 */
const LEAST_BAR = 4;
const MOST_BARS = 14;

/** The most recent values as bars, the latest one in full colour. */
export function TrendBars({ values, tone }: { values: readonly number[]; tone?: Tone }) {
  const colors = toneColors(useTheme(), tone);
  const heights = barHeights(values);
  return (
    <View style={styles.bars}>
      {heights.map((height, index) => {
        const isLatest = index === heights.length - 1;
        return (
          <View
            key={index}
            style={[styles.bar, { height, backgroundColor: isLatest ? colors.fg : colors.border }]}
          />
        );
      })}
    </View>
  );
}

/**
 * Scales to the largest of the last 14 values, so an older peak doesn't flatten them. The scale is
 * at least 1, which prevents a division by zero: `[0, 0]` gives `[4, 4]`, and `[50, -10, 100]`
 * gives `[20, 4, 40]`.
 */
export function barHeights(values: readonly number[]): number[] {
  const recent = values.slice(-MOST_BARS);
  const scale = Math.max(1, ...recent);
  return recent.map(value => Math.max(LEAST_BAR, (value / scale) * HEIGHT));
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', alignItems: 'flex-end', height: HEIGHT, gap: 3 },
  bar: { width: 6, borderRadius: 3 },
});
