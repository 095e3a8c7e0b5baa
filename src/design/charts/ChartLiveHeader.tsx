import { View } from 'react-native';

import { MISSING } from '@/core/format/money';

import { AppText } from '../theme/AppText';
import { useTheme } from '../theme/ThemeProvider';
import { ChartLegend } from './ChartLegend';
import { chartValueAt, type ChartDataset, type ChartSeries, type ChartSpec } from './model';
import { valueAxisScales, type ChartPresentation } from './presentation';

/** The words before the name of the scale, for the first and the second value axis. */
const SCALE_NOTES = ['ارقامِ محور به', 'ارقامِ محور دوم به'];

export interface ChartLiveHeaderProps {
  dataset: ChartDataset;
  spec: ChartSpec;
  presentation: ChartPresentation;
  formatValue: (value: number) => string;
  row: number;
}

/** The texts that the drawing leaves out: the touched row with its values, and the scale of the axes. */
export function ChartLiveHeader({ dataset, spec, presentation, formatValue, row }: ChartLiveHeaderProps) {
  const { space } = useTheme();
  const notes = valueAxisScales(dataset, spec).flatMap(({ label }, axis) =>
    label === null ? [] : [`${SCALE_NOTES[axis]} ${label}`],
  );
  const valueText = ({ values }: ChartSeries) => {
    const value = chartValueAt(values, row);
    return value === null ? MISSING : formatValue(value);
  };

  return (
    <View accessibilityLiveRegion="polite" style={{ gap: space[1] }}>
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'space-between',
          columnGap: space[2],
        }}
      >
        <AppText variant="caption" tone="muted">
          {dataset.categories[row]}
        </AppText>
        {notes.map(note => (
          <AppText key={note} variant="caption" tone="muted">
            {note}
          </AppText>
        ))}
      </View>
      <ChartLegend dataset={dataset} presentation={presentation} valueText={valueText} />
    </View>
  );
}
