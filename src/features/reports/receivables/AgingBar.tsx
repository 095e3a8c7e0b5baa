/*
 * Draws one row's receivables as a thin stacked bar, one coloured segment per age range, in the
 * order the slices arrive. Widths come from each slice's precomputed share, so nothing is added up
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';

import type { AgingSlice } from './rules';

interface AgingBarProps {
  slices: readonly AgingSlice[];
  /** The name of the row, for screen readers. */
  label: string;
}

export function AgingBar({ slices, label }: AgingBarProps) {
  const { color, radius } = useTheme();
  // Zero slices get no segment. With nothing left, only the sunken track shows and the spoken
  // label adds that there is no balance.
  const filled = slices.filter(({ amount }) => amount > 0);
  return (
    <View
      role="img"
      accessibilityLabel={`وضعیت مطالبات ${label}${filled.length === 0 ? ': بدون مانده' : ''}`}
      style={[styles.bar, { borderRadius: radius.full, backgroundColor: color.bgSurfaceSunken }]}
    >
      {filled.map(slice => (
        <View
          key={slice.code}
          style={{ width: `${slice.share * 100}%`, backgroundColor: color[slice.color] }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ bar: { height: 8, flexDirection: 'row', overflow: 'hidden' } });
