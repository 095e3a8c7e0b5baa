/*
 * Supplies what a chart takes from the theme, and works out series colours and value axis scales.
 * chartPresentation gathers the theme values into one object, from which chartSeriesFill picks a
 * colour, falling back to chartSeriesColor. For the axes, valueAxisScales divides the series
 * between the two axes and axisScale finds a divisor for each, which scaledTick then applies to
 * single ticks.
 */
import { shortDecimal } from '@/core/format/money';

import { fonts, type Theme } from '../theme/theme';
import type { Tone } from '../theme/tones';
import { percentChart } from './basicOption';
import { chartValueAt, isOnSecondAxis, type ChartDataset, type ChartSeries, type ChartSpec } from './model';

/** The colours, sizes and so on that a chart takes from the theme. */
export interface ChartPresentation {
  text: string;
  muted: string;
  border: string;
  background: string;
  font: string;
  size: number;
  space: number;
  duration: number;
  tones: Readonly<Record<Tone, string>>;
  /** The palette, by position. */
  colors: readonly string[];
}

export function chartPresentation({ color, fontSize, space, duration }: Theme): ChartPresentation {
  return {
    text: color.textPrimary,
    muted: color.textMuted,
    border: color.borderDefault,
    background: color.bgSurface,
    font: fonts.regular,
    size: fontSize.xs,
    space: space[4],
    duration: duration.normal,
    tones: {
      accent: color.accentDefault,
      success: color.statusSuccessText,
      warning: color.statusWarningText,
      danger: color.statusDangerText,
      info: color.statusInfoText,
      neutral: color.textMuted,
    },
    colors: [
      color.accentDefault,
      color.statusSuccessText,
      color.statusWarningText,
      color.statusDangerText,
      color.statusInfoText,
    ],
  };
}

/** The colour of an id by its position in `ids`. An id that isn't there gets one by its text. */
export function chartSeriesColor(
  id: string,
  palette: readonly string[],
  ids: readonly string[] = [],
): string {
  // A remainder by zero is NaN and would find no colour, so an empty palette is answered first.
  if (palette.length === 0) return '';
  const position = ids.indexOf(id);
  // Positions wrap around: with five colours, position 6 takes the colour at index 1.
  return palette[(position === -1 ? hashOf(id) : position) % palette.length];
}

function hashOf(text: string): number {
  let hash = 0;
  for (const character of text) {
    // The unsigned shift keeps the hash from going negative, which would make a wrong palette
    // index. For 'ab' it is 97, then 97 * 31 + 98 = 3105.
    hash = (Math.imul(hash, 31) + (character.codePointAt(0) ?? 0)) >>> 0;
  }
  return hash;
}

export function chartSeriesFill(
  { id, appearance }: ChartSeries,
  seriesIds: readonly string[],
  { tones, colors }: ChartPresentation,
): string {
  // The first usable setting wins: a known tone, then a slot, then a colour value that isn't
  // blank, then the position of the id. The defaults are chosen to fail their checks, so a series
  // without an appearance reaches the last step.
  const { tone, slot = -1, value = '' } = appearance?.color ?? {};
  if (tone && tone in tones) return tones[tone];
  // With five colours, slot 7 takes the colour at index 2.
  if (Number.isInteger(slot) && slot >= 0) return colors[slot % colors.length];
  return value.trim() === '' ? chartSeriesColor(id, colors, seriesIds) : value;
}

export interface AxisScale {
  divisor: number;
  /** The word for the divisor; null if the axis shows unscaled values. */
  label: string | null;
}

/**
 * Must stay sorted from largest to smallest, because axisScale takes the first divisor that fits.
 */
const AXIS_SCALES: readonly AxisScale[] = [
  { divisor: 1_000_000_000_000, label: 'هزار میلیارد' },
  { divisor: 1_000_000_000, label: 'میلیارد' },
  { divisor: 1_000_000, label: 'میلیون' },
  { divisor: 1_000, label: 'هزار' },
];

export function axisScale({ series }: ChartDataset): AxisScale {
  // Magnitudes count, so -4,000 scales like 4,000. Without values the largest is 0, and the axis
  // stays unscaled.
  const largest = series
    .flatMap(({ values }) => values.map((_, row) => Math.abs(chartValueAt(values, row) ?? 0)))
    .reduce((most, magnitude) => Math.max(most, magnitude), 0);
  return AXIS_SCALES.find(({ divisor }) => largest >= divisor) ?? { divisor: 1, label: null };
}

/** The scale of each value axis, from the values that it shows. */
export function valueAxisScales(source: ChartDataset, spec: ChartSpec): AxisScale[] {
  // The conversion comes first, so that percentages and not the source amounts decide the divisor.
  const { dataset } = percentChart(source, spec);
  const [primary, secondary] = [false, true].map(isSecondary =>
    dataset.series.filter(series => isOnSecondAxis(series) === isSecondary),
  );
  // The first axis has an entry even if all series are on the second one.
  const axes = secondary.length > 0 ? [primary, secondary] : [primary];
  return axes.map(series => axisScale({ ...dataset, series }));
}

export function scaledTick(value: number, divisor: number): string {
  const quotient = value / divisor;
  return shortDecimal(quotient, Math.abs(quotient) < 10 ? 1 : 0);
}
