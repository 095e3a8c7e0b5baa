import { categoryAxis, VALUE_AXIS, type Frame } from './analyticalChart';
import { calendarDay, gaugeDomain } from './analyticalSeries';
import { isChartTimestamp, isFiniteNumber, isOnSecondAxis, type ChartDataset } from './model';
import { extentOf } from './statisticsNumbers';

/** For kinds without axes. */
export const noFrame: Frame = () => ({});

/** Values along both axes. */
export const valueFrame: Frame = () => ({ xAxis: VALUE_AXIS, yAxis: VALUE_AXIS });

/** Categories on the x axis, values on the y axis. */
export const categoryFrame: Frame = ({ categories }) => ({
  tooltip: { trigger: 'axis' },
  xAxis: categoryAxis(categories),
  yAxis: VALUE_AXIS,
});

/** Like `categoryFrame`, with a second value axis if a series needs it. */
export const twoAxisFrame: Frame = (dataset, spec) => ({
  ...categoryFrame(dataset, spec),
  ...(dataset.series.some(isOnSecondAxis) && { yAxis: [VALUE_AXIS, VALUE_AXIS] }),
});

/** The second value axis shows the cumulative share. */
export const paretoFrame: Frame = (dataset, spec) => ({
  ...categoryFrame(dataset, spec),
  yAxis: [VALUE_AXIS, { ...VALUE_AXIS, name: '%' }],
});

/** Values on the x axis, categories on the y axis. */
export const bulletFrame: Frame = ({ categories }) => ({
  tooltip: { trigger: 'axis' },
  xAxis: VALUE_AXIS,
  yAxis: categoryAxis(categories),
});

export const polarFrame: Frame = ({ categories }) => ({
  polar: {},
  angleAxis: categoryAxis(categories),
  radiusAxis: VALUE_AXIS,
});

export const radarFrame: Frame = ({ categories }, spec) => ({
  radar: { indicator: categories.map(name => ({ name, ...gaugeDomain(spec) })) },
});

/** A grid whose colours cover the given range, or else the range of the values. */
export function heatmapFrame(range?: readonly [number, number]): Frame {
  return (dataset, { xCategories, yCategories }) => {
    const [least, greatest] = valueExtent(dataset);
    const [min, max] = range ?? [Math.min(0, least), Math.max(1, greatest)];
    return {
      xAxis: categoryAxis(xCategories),
      yAxis: categoryAxis(yCategories),
      visualMap: { min, max, dimension: 2, show: true },
    };
  };
}

/** Shown if no row has a day. */
const EMPTY_CALENDAR_DAY = '2026-01-01';

export const calendarFrame: Frame = dataset => {
  const days = (dataset.timestamps ?? []).filter(isChartTimestamp).map(calendarDay).sort();
  return {
    calendar: {
      range: [days[0] ?? EMPTY_CALENDAR_DAY, days.at(-1) ?? EMPTY_CALENDAR_DAY],
      cellSize: ['auto', 20],
    },
    visualMap: { min: 0, max: Math.max(1, valueExtent(dataset)[1]), dimension: 1, show: true },
  };
};

function valueExtent({ series }: ChartDataset): [least: number, greatest: number] {
  return extentOf(series.flatMap(({ values }) => values.filter(isFiniteNumber)));
}
