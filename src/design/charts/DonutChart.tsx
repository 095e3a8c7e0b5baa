/*
 * Draws a ring chart with an optional text in its middle and a list of shares beside it. The
 * slices are first prepared, which drops empty ones and joins the smallest. The ring, the colours
 * and the percentages all start from that prepared list, so a row in the list matches its part of
 * the ring.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';

import { UnbrokenText } from '../components/display/UnbrokenText';
import { AppText } from '../theme/AppText';
import { useTheme } from '../theme/ThemeProvider';
import { ChartSwatch } from './ChartSwatch';
import { prepareSlices, shareOf, totalOf, type DonutSlice } from './donutSlices';
import type { ChartDataset, ChartSpec } from './model';
import { chartPresentation, chartSeriesColor } from './presentation';
import { QandorChart } from './QandorChart';

export interface DonutChartProps {
  slices: readonly DonutSlice[];
  /**
   * Pass the same function on each render, because the ring's option is computed again for a new
   * one.
   */
  formatValue: (value: number) => string;
  centerLabel?: string;
  centerCaption?: string;
  /** The side of the square around the ring. */
  size?: number;
  testID?: string;
}

/**
 * Kept outside the component so that its identity is stable; a new object on each render would
 * redraw the ring.
 */
const DONUT: ChartSpec = { kind: 'donut' };

const ringAndSharesStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** If there is less room beside the ring, the names move below it. Otherwise, they would be cut. */
const sharesStyle = { flexGrow: 1, flexBasis: 120 } as const;

/**
 * Covers the whole square to centre the texts. Without `pointerEvents: 'none'` it would catch the
 * touches meant for the ring below.
 */
const centerStyle = {
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
} as const;

/** Longer texts wrap, to stay inside the ring. */
const centerTextStyle = { maxWidth: '62%', textAlign: 'center' } as const;

/** A ring of a few slices, with their shares beside it. */
export function DonutChart({
  slices,
  formatValue,
  centerLabel,
  centerCaption,
  size = 150,
  testID,
}: DonutChartProps) {
  const theme = useTheme();
  // Depends on the identity of the array: a caller that builds `slices` inline has them prepared
  // and drawn again on each render.
  const drawn = useMemo(() => prepareSlices(slices), [slices]);
  const dataset = useMemo(() => datasetOf(drawn), [drawn]);
  const { colors } = chartPresentation(theme);
  // In the same order as `categoryIds` in the dataset, since both come from `drawn`.
  const keys = drawn.map(({ key }) => key);
  // The sum after joining. With slices of 50, 40, 30, 20 and 20 it is 160, so a slice of 20 has
  // 12.5 percent, shown as 13.
  const total = totalOf(drawn);

  return (
    <View testID={testID} style={[ringAndSharesStyle, { gap: theme.space[4] }]}>
      <View style={{ width: size, height: size }}>
        <QandorChart dataset={dataset} spec={DONUT} formatValue={formatValue} height={size} legend={false} />
        <View style={centerStyle}>
          {centerLabel !== undefined && (
            <UnbrokenText variant="label" style={centerTextStyle}>
              {centerLabel}
            </UnbrokenText>
          )}
          {centerCaption !== undefined && (
            <AppText variant="caption" tone="muted" style={centerTextStyle}>
              {centerCaption}
            </AppText>
          )}
        </View>
      </View>
      <View style={[sharesStyle, { gap: theme.space[2] }]}>
        {drawn.map(slice => (
          <SliceRow
            key={slice.key}
            slice={slice}
            color={chartSeriesColor(slice.key, colors, keys)}
            percent={shareOf(slice, total)}
            formatValue={formatValue}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The slices become the categories of one single series, not a series each. Key, label and value
 * of a slice share the same index in the three arrays.
 */
function datasetOf(slices: readonly DonutSlice[]): ChartDataset {
  return {
    categories: slices.map(({ label }) => label),
    categoryIds: slices.map(({ key }) => key),
    series: [{ id: 'value', label: 'مقدار', values: slices.map(({ value }) => value) }],
  };
}

interface SliceRowProps {
  slice: DonutSlice;
  color: string;
  percent: number;
  formatValue: (value: number) => string;
}

/**
 * Screen readers get the row as one element, with the value that the visible row leaves out. The
 * name is cut to one line, but the spoken label has it in full.
 */
function SliceRow({ slice: { label, value }, color, percent, formatValue }: SliceRowProps) {
  const { space } = useTheme();
  return (
    <View
      accessible
      accessibilityLabel={`${label}، ${formatValue(value)}، ${percent} درصد`}
      style={{ flexDirection: 'row', alignItems: 'center', gap: space[2] }}
    >
      <ChartSwatch color={color} />
      <AppText variant="caption" numberOfLines={1} style={{ flex: 1 }}>
        {label}
      </AppText>
      <AppText variant="caption">{toPersianDigits(String(percent))}٪</AppText>
    </View>
  );
}
