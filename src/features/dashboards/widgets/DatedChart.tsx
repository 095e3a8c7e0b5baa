/*
 * Turns dated records into a line chart. The labels and the values of each line come from the same
 * `points`, so they match by position, and the points must already be in the order to draw.
 */
import { LineChart, type Tone } from '@/design';

import type { DatedValues } from '../records';
import { nameOf, valuesOf } from '../rules';

interface DatedChartProps {
  points: DatedValues[];
  /** Each line shows the values under its `id`. */
  lines: readonly { id: string; name: string; tone?: Tone }[];
  formatValue: (value: number) => string;
}

export function DatedChart({ points, lines, formatValue }: DatedChartProps) {
  return (
    <LineChart
      labels={points.map(({ dateStr }) => nameOf(dateStr))}
      series={lines.map(line => ({ ...line, values: valuesOf(points, line.id) }))}
      formatValue={formatValue}
    />
  );
}
