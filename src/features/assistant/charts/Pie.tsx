/*
 * Draws a pie of one wedge per category, coloured by category and not by series. A press on a
 * wedge selects its category.
 */
import { Circle, Path } from 'react-native-svg';

import { useTheme } from '@/design';

import { type DrawingProps, opacityOf, seriesColor } from './drawing';
import { pieLayout } from './geometry';
import { pressable } from './pressable';

export function Pie({ data, width, selected, onSelect }: DrawingProps) {
  const theme = useTheme();
  const { disc, wedges } = pieLayout(data, width);
  // With no wedges to draw, a faint disc keeps the chart's place.
  if (wedges.length === 0) return <Circle {...disc} fill="#000" fillOpacity={0.06} />;

  return wedges.map(({ category, path }) => {
    const look = {
      fill: seriesColor(theme, category),
      opacity: opacityOf(category, selected),
      ...pressable(() => onSelect(category)),
    };
    // A wedge without a path is drawn as the whole disc.
    return path ? <Path key={category} d={path} {...look} /> : <Circle key={category} {...disc} {...look} />;
  });
}
