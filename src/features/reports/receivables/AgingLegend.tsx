/*
 * Explains the colours of the aging bars by listing each age range with a dot and its label. It
 * maps the same `AGING_BUCKETS` that `agingSlicesOf` builds its slices from, so a colour or order
 * changed there changes both the legend and the bars.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { Row } from '@/patterns';

import { AGING_BUCKETS } from './rules';

export function AgingLegend() {
  const { color, radius, space } = useTheme();
  return (
    <View
      accessibilityRole="summary"
      accessibilityLabel="راهنمای رنگ بازه‌های سنی"
      style={[styles.legend, { columnGap: space[3], rowGap: space[1] }]}
    >
      {AGING_BUCKETS.map(bucket => (
        <Row key={bucket.code} gap={1}>
          <View style={[styles.dot, { borderRadius: radius.full, backgroundColor: color[bucket.color] }]} />
          <AppText variant="caption" tone="secondary">
            {bucket.label}
          </AppText>
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap' },
  dot: { width: 10, height: 10 },
});
