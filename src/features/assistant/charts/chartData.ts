import { arrayOf } from '@/core/server/lists';

import type { TableChart, TableRow } from '../payloads';
import { numberOf } from '../tables/cells';

export const CHART_LABELS = {
  line: 'خطی',
  area: 'ناحیه‌ای',
  bar: 'میله‌ای',
  stacked_bar: 'انباشته',
  pie: 'دایره‌ای',
  radar: 'رادار',
};

export type ChartMode = keyof typeof CHART_LABELS;

export interface AnswerChartData {
  categories: string[];
  /** Each has one value for every category. */
  series: { key: string; label: string; values: number[] }[];
}

/** Around a circle, more categories can't be told apart. */
const MOST_ROUND_CATEGORIES = 12;

export function chartDataOf(rows: readonly TableRow[], chart: TableChart): AnswerChartData {
  return {
    categories: rows.map(row => String(row[chart.x] ?? '')),
    series: arrayOf(chart.series).map(({ key, label }) => ({
      key,
      label,
      values: rows.map(row => numberOf(row[key])).map(value => (Number.isFinite(value) ? value : 0)),
    })),
  };
}

/** The chart types that the service offers and that suit the data, the preferred one first. */
export function chartModesOf(chart: TableChart, { categories, series }: AnswerChartData): ChartMode[] {
  const fitsCircle = categories.length <= MOST_ROUND_CATEGORIES;
  const isAllowed: Record<string, boolean> = {
    line: true,
    area: true,
    bar: true,
    stacked_bar: series.length > 1,
    pie: fitsCircle && series.length === 1 && series[0].values.every(value => value >= 0),
    radar: fitsCircle && categories.length >= 3,
  } satisfies Record<ChartMode, boolean>;
  return [...new Set([chart.type, ...arrayOf(chart.types)])].filter(
    (name): name is ChartMode => isAllowed[name] === true,
  );
}
