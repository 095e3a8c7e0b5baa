/*
 * Draws one line per series, with a dot for each value and, for an area chart, a translucent fill
 * down to the baseline. The dots alone react to presses: lines and fills let them through, so the
 * area of a later series doesn't block the dots of an earlier one.
 */
import { Circle, G, Path } from 'react-native-svg';

import { useTheme } from '@/design';

import { type DrawingProps, seriesColor } from './drawing';
import { BASELINE, FILL_OPACITY, LABEL_Y, lineLayout, pathThrough } from './geometry';
import { NumberLabel } from './NumberLabel';
import { pressable } from './pressable';

export function Lines({ data, width, selected, onSelect, isFilled }: DrawingProps & { isFilled: boolean }) {
  const theme = useTheme();
  const { xs, lines } = lineLayout(data, width);
  // Without categories there is no first or last x from which to build the floor.
  if (xs.length === 0) return null;
  // The last x comes first, because the line ends there. With xs of 10, 50 and 90, the outline
  // runs from 10 to 90, drops to the baseline at 90, returns to 10 and is closed by `Z`. The
  // opposite order would make it cross itself.
  const floor = [xs[xs.length - 1], xs[0]].map(x => ({ x, y: BASELINE }));

  return (
    <>
      {lines.map((points, place) => {
        const color = seriesColor(theme, place);
        return (
          <G key={place}>
            {isFilled && (
              <Path
                d={`${pathThrough([...points, ...floor])} Z`}
                fill={color}
                fillOpacity={FILL_OPACITY}
                pointerEvents="none"
              />
            )}
            <Path d={pathThrough(points)} stroke={color} strokeWidth={2.5} fill="none" pointerEvents="none" />
            {points.map(({ x, y }, category) => (
              <Circle
                key={category}
                cx={x}
                cy={y}
                r={category === selected ? 6 : 3.5}
                fill={color}
                {...pressable(() => onSelect(category))}
              />
            ))}
          </G>
        );
      })}
      {xs.map((x, category) => (
        <NumberLabel key={category} x={x} y={LABEL_Y} category={category} selected={selected} />
      ))}
    </>
  );
}
