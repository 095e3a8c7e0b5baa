/*
 * Lists the series of a dataset with a colour marker, a name and, if the caller supplies a text
 * for it, the current figure. The chart's header passes such a text for the touched row; a plain
 * legend leaves it out.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../theme/AppText';
import { useTheme } from '../theme/ThemeProvider';
import { ChartSwatch } from './ChartSwatch';
import type { ChartDataset, ChartSeries } from './model';
import { chartSeriesFill, type ChartPresentation } from './presentation';

export interface ChartLegendProps {
  dataset: ChartDataset;
  presentation: ChartPresentation;
  /** The figure beside a series' name. */
  valueText?: (series: ChartSeries) => string;
}

/** The colours and names of the series, on as many lines as they need. */
export function ChartLegend({ dataset: { series }, presentation, valueText }: ChartLegendProps) {
  const { space } = useTheme();
  // The colour lookup gets the ids of the whole dataset in order, not only the id of the entry
  // being drawn.
  const seriesIds = series.map(({ id }) => id);
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: space[4], rowGap: space[1] }}>
      {series.map(each => (
        <View key={each.id} style={[styles.entry, { gap: space[1] }]}>
          <ChartSwatch color={chartSeriesFill(each, seriesIds, presentation)} />
          <AppText variant="caption" tone="secondary">
            {each.label}
          </AppText>
          {valueText && <AppText variant="label">{valueText(each)}</AppText>}
        </View>
      ))}
    </View>
  );
}

/**
 * A long entry wraps within the legend's width instead of running out of it.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', maxWidth: '100%' },
});
