import { Text } from 'react-native-svg';

import { toPersianDigits } from '@/core/format/digits';
import { fonts, useTheme } from '@/design';

import type { Point } from './geometry';

interface NumberLabelProps extends Point {
  category: number;
  selected: number | null;
}

/** Names don't fit into the chart: each category has a number there, and its name in the list below. */
export function NumberLabel({ x, y, category, selected }: NumberLabelProps) {
  const { color } = useTheme();
  return (
    <Text
      x={x}
      y={y}
      textAnchor="middle"
      fontSize={10}
      fontFamily={category === selected ? fonts.bold : fonts.regular}
      fill={color.textSecondary}
    >
      {toPersianDigits(category + 1)}
    </Text>
  );
}
