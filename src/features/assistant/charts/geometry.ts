/*
 * Turns chart data and a width into coordinates, boxes and SVG path strings, and leaves the
 * drawing to its callers. Lines and bars share a plot that stands on BASELINE and is PLOT_HEIGHT
 * tall. Pies and radars place their points around a common centre by fractions of a turn. Lines,
 * bars and radars scale to the largest value or 1, whichever is more, while a pie uses shares of
 * the sum. In SVG y grows downward, so heights are subtracted.
 */
import type { AnswerChartData } from './chartData';

export const HEIGHT = 220;
export const MARGIN = 12;
export const BASELINE = 192;
export const LABEL_Y = 216;
export const FILL_OPACITY = 0.18;
/**
 * BASELINE less this is 12, equal to MARGIN, so the highest value stops at the top margin.
 */
const PLOT_HEIGHT = 180;

export interface Point {
  x: number;
  y: number;
}

const sumOf = (values: number[]) => values.reduce((sum, value) => sum + value, 0);
const allValues = ({ series }: AnswerChartData) => series.flatMap(({ values }) => values);

export function pathThrough(points: readonly Point[]): string {
  return points.map(({ x, y }, place) => `${place === 0 ? 'M' : 'L'}${x} ${y}`).join(' ');
}

/** The scale always includes 0 and 1. */
export function lineLayout(data: AnswerChartData, width: number) {
  // Counting at least two categories avoids a division by zero; a lone point sits at the left
  // margin.
  const step = (width - 2 * MARGIN) / (Math.max(data.categories.length, 2) - 1);
  const top = Math.max(1, ...allValues(data));
  // With top at least 1 and bottom at most 0, the divisor below is at least 1, even if all values
  // are equal.
  const bottom = Math.min(0, ...allValues(data));
  const xs = data.categories.map((_, category) => MARGIN + category * step);
  const lines = data.series.map(({ values }) =>
    values.map((value, category) => ({
      x: xs[category],
      y: BASELINE - ((value - bottom) / (top - bottom)) * PLOT_HEIGHT,
    })),
  );
  return { xs, lines };
}

/** A negative value gets a bar without height. */
export function barLayout({ categories, series }: AnswerChartData, width: number, isStacked: boolean) {
  const slot = (width - 2 * MARGIN) / Math.max(categories.length, 1);
  const piles = categories.map((_, category) => series.map(({ values }) => Math.max(values[category], 0)));
  const top = Math.max(1, ...(isStacked ? piles.map(sumOf) : piles.flat()));
  // Bars fill 70% of a slot, which leaves 0.15 of it free on either side.
  const barWidth = (slot * 0.7) / (isStacked ? 1 : series.length);

  const bars = piles.flatMap((pile, category) =>
    pile.map((value, place) => ({
      category,
      series: place,
      box: {
        x: MARGIN + (category + 0.15) * slot + (isStacked ? 0 : place * barWidth),
        y: BASELINE - (PLOT_HEIGHT * (isStacked ? sumOf(pile.slice(0, place + 1)) : value)) / top,
        width: barWidth,
        height: (PLOT_HEIGHT * value) / top,
      },
    })),
  );
  return { bars, xs: categories.map((_, category) => MARGIN + (category + 0.5) * slot) };
}

/** `turn` runs clockwise from the top, from 0 to 1. */
function pointAround(width: number, radius: number, turn: number): Point {
  const angle = turn * 2 * Math.PI;
  return { x: width / 2 + radius * Math.sin(angle), y: HEIGHT / 2 - radius * Math.cos(angle) };
}

/** A wedge whose path is null fills the whole disc: an arc that ends where it begins draws nothing. */
export function pieLayout({ series }: AnswerChartData, width: number) {
  const radius = Math.min(width, HEIGHT) / 2 - 12;
  const values = series[0].values.map(value => Math.max(value, 0));
  const sum = sumOf(values);

  const wedges = values.flatMap((value, category) => {
    // This also covers a sum of 0: all values are then 0, and none reaches the divisions below.
    if (value === 0) return [];
    const begin = sumOf(values.slice(0, category)) / sum;
    const share = value / sum;
    const [from, to] = [begin, begin + share].map(turn => pointAround(width, radius, turn));
    // The last two flags choose the long arc for more than half a turn, and the clockwise
    // direction.
    const arc = `A${radius} ${radius} 0 ${share > 0.5 ? 1 : 0} 1 ${to.x} ${to.y}`;
    return [
      { category, path: share > 0.9999 ? null : `${pathThrough([pointAround(width, 0, 0), from])} ${arc} Z` },
    ];
  });
  return { disc: { cx: width / 2, cy: HEIGHT / 2, r: radius }, wedges };
}

export function radarLayout(data: AnswerChartData, width: number) {
  const radius = Math.min(width, HEIGHT) / 2 - 24;
  const top = Math.max(1, ...allValues(data));
  // Gives one point per category, the first at the top. Of four categories, the second is at turn
  // 0.25, straight to the right.
  const onAxes = (shareOf: (category: number) => number) =>
    data.categories.map((_, category, all) =>
      pointAround(width, radius * shareOf(category), category / all.length),
    );

  return {
    rings: [0.25, 0.5, 0.75, 1].map(share => onAxes(() => share)),
    shapes: data.series.map(({ values }) => onAxes(category => Math.max(values[category], 0) / top)),
    labels: onAxes(() => 1.18).map(({ x, y }) => ({ x, y: y + 4 })),
  };
}
