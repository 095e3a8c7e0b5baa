/*
 * Shows the inputs of a line's calculation in a grid of two columns, with titles and units from
 * the metric lookup.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { UnbrokenText } from '@/patterns';

import { formatMetric, type MetricLookup } from '../metrics';
import type { CommissionLine } from '../rules';

interface MetricsProps {
  variables: CommissionLine['variables'];
  lookup: MetricLookup;
}

export function Metrics({ variables, lookup }: MetricsProps) {
  const { space } = useTheme();
  // The cells keep the order of the object's entries.
  const metrics = Object.entries(variables);
  if (metrics.length === 0) return null;
  // The space between columns is padding inside the cells, not a `columnGap`: two cells of 50%
  // already fill the row, so a gap would push the second to the next line.
  return (
    <View role="group" accessibilityLabel="سنجه‌ها" style={[styles.grid, { rowGap: space[2] }]}>
      {metrics.map(([code, value]) => (
        <View key={code} style={[styles.cell, { paddingEnd: space[2] }]}>
          <AppText variant="caption" tone="muted" numberOfLines={2}>
            {lookup.titleOf(code)}
          </AppText>
          <UnbrokenText variant="label">{formatMetric(code, value, lookup.unitOf(code))}</UnbrokenText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%' },
});
