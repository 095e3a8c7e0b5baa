/*
 * Draws the bars of a chart, side by side or stacked, with a baseline and the category numbers
 * below. `barLayout` does the geometry, and a press on a bar selects its whole category, not just
 * its series.
 */
import { Line, Rect } from 'react-native-svg';

import { useTheme } from '@/design';

import { type DrawingProps, opacityOf, seriesColor } from './drawing';
import { barLayout, BASELINE, LABEL_Y, MARGIN } from './geometry';
import { NumberLabel } from './NumberLabel';
import { pressable } from './pressable';

export function Bars({ data, width, selected, onSelect, isStacked }: DrawingProps & { isStacked: boolean }) {
  const theme = useTheme();
  const { bars, xs } = barLayout(data, width, isStacked);
  // SVG paints in document order, so the baseline comes after the bars to stay visible over their
  // lower edges.
  return (
    <>
      {bars.map(({ category, series, box }, place) => (
        <Rect
          key={place}
          {...box}
          fill={seriesColor(theme, series)}
          opacity={opacityOf(category, selected)}
          {...pressable(() => onSelect(category))}
        />
      ))}
      <Line x1={MARGIN} x2={width - MARGIN} y1={BASELINE} y2={BASELINE} stroke="#000" strokeOpacity={0.2} />
      {xs.map((x, category) => (
        <NumberLabel key={category} x={x} y={LABEL_Y} category={category} selected={selected} />
      ))}
    </>
  );
}
