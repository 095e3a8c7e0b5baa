/*
 * Draws a radar chart: closed rings as the grid, one translucent shape per series over them, and
 * the category numbers. It doesn't take `onSelect`, so a category is chosen in the value list, and
 * here the selection shows only in the number labels.
 */
import { Path } from 'react-native-svg';

import { useTheme } from '@/design';

import { type DrawingProps, seriesColor } from './drawing';
import { FILL_OPACITY, pathThrough, radarLayout } from './geometry';
import { NumberLabel } from './NumberLabel';

export function Radar({ data, width, selected }: DrawingProps) {
  const theme = useTheme();
  const { rings, shapes, labels } = radarLayout(data, width);
  return (
    <>
      {rings.map((points, place) => (
        <Path key={place} d={`${pathThrough(points)} Z`} stroke="#000" strokeOpacity={0.12} fill="none" />
      ))}
      {shapes.map((points, place) => (
        <Path
          key={place}
          d={`${pathThrough(points)} Z`}
          stroke={seriesColor(theme, place)}
          strokeWidth={2}
          fill={seriesColor(theme, place)}
          fillOpacity={FILL_OPACITY}
        />
      ))}
      {labels.map((point, category) => (
        <NumberLabel key={category} {...point} category={category} selected={selected} />
      ))}
    </>
  );
}
