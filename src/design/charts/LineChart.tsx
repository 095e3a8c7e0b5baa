/*
 * Offers a simpler way to draw labelled series: it turns plain labels and series into the dataset
 * and spec of `QandorChart`, and passes the other props on unchanged.
 */
import { useMemo } from 'react';

import type { Tone } from '../theme/tones';
import type { ChartDataset, ChartKind, ChartSpec, ChartValues } from './model';
import { QandorChart } from './QandorChart';

export interface LineSeries {
  id: string;
  name: string;
  /** One value for each label. */
  values: ChartValues;
  tone?: Tone;
}

export interface LineChartProps {
  /**
   * Keep this array and `series` the same between renders while their content is the same.
   */
  labels: readonly string[];
  series: readonly LineSeries[];
  formatValue: (value: number) => string;
  kind?: ChartKind;
  height?: number;
  testID?: string;
}

export function LineChart({ labels, series, kind = 'area', ...chart }: LineChartProps) {
  // The chart is drawn again for every new dataset object.
  const dataset = useMemo<ChartDataset>(
    () => ({
      categories: labels,
      series: series.map(({ id, name, values, tone }) => ({
        id,
        label: name,
        values,
        ...(tone && { appearance: { color: { tone } } }),
      })),
    }),
    [labels, series],
  );
  // A fresh spec object would give a new option, and so a new drawing, on each render.
  const spec = useMemo<ChartSpec>(() => ({ kind }), [kind]);
  return <QandorChart {...chart} dataset={dataset} spec={spec} />;
}
