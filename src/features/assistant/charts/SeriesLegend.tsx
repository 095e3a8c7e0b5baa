/*
 * Names the colours of the series. The colour comes from the place in `series`, so the order must
 * be the one the charts draw.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { Caption, Row } from '@/patterns';

import type { AnswerChartData } from './chartData';
import { seriesColor } from './drawing';

export function SeriesLegend({ series }: Pick<AnswerChartData, 'series'>) {
  const theme = useTheme();
  return (
    <Row canWrap>
      {series.map(({ label }, place) => (
        <Row key={place} gap={1} style={styles.shrinking}>
          <View style={[styles.dot, { backgroundColor: seriesColor(theme, place) }]} />
          <Caption text={label} tone="secondary" style={styles.shrinking} />
        </Row>
      ))}
    </Row>
  );
}

/**
 * `shrinking` is set on both the entry and its caption, since React Native doesn't shrink items by
 * default and a long label would overflow.
 */
const styles = StyleSheet.create({
  dot: { width: 10, height: 10, borderRadius: 5 },
  shrinking: { flexShrink: 1 },
});
