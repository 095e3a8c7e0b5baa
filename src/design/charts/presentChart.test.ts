/*
 * Checks how a dataset and a spec become a finished chart option, from the parts to the whole. The
 * first tests cover the scale of axis numbers and the choice of colours, the next ones the plain
 * option from buildChartOption, and the last ones mainly the result of presentChart. They share
 * one presentation made from a theme, and small datasets with two categories.
 */
import { createTheme } from '../theme/theme';
import { buildChartOption } from './basicOption';
import type { ChartDataset, ChartSpec } from './model';
import {
  axisScale,
  chartPresentation,
  chartSeriesColor,
  chartSeriesFill,
  scaledTick,
  valueAxisScales,
} from './presentation';
import { presentChart } from './presentChart';

const presentation = chartPresentation(createTheme('korvanta'));
/**
 * The palette positions 0, 1 and 2, against which the colour tests compare.
 */
const [accent, success, warning] = presentation.colors;

function datasetOf(...series: Partial<ChartDataset['series'][number]>[]): ChartDataset {
  // The given fields are spread last and replace the defaults. With no values given, both rows are
  // gaps.
  return {
    categories: ['فروردین', 'اردیبهشت'],
    series: series.map((each, index) => ({ id: `s${index}`, label: `S${index}`, values: [], ...each })),
  };
}

function present(dataset: ChartDataset, spec: ChartSpec, wordsInChart = false) {
  const formatValue = (value: number) => `${value} ریال`;
  return presentChart({ dataset, spec, presentation, rtl: true, formatValue, wordsInChart });
}

describe('axis scale', () => {
  it.each([
    [999, 1, null],
    [1_000, 1_000, 'هزار'],
    [-5_000_000, 1_000_000, 'میلیون'],
    [2_400_000_000, 1_000_000_000, 'میلیارد'],
    [7_000_000_000_000, 1_000_000_000_000, 'هزار میلیارد'],
  ])('of %d', (value, divisor, label) => {
    // The null and NaN in front must not affect the scale, and a negative value counts by its
    // size: -5,000,000 is scaled in millions.
    expect(axisScale(datasetOf({ values: [null, NaN, value] }))).toEqual({ divisor, label });
  });

  it.each([
    [2_500_000, '۲٫۵'],
    [12_600_000, '۱۳'],
    [3_000_000, '۳'],
    [-1_250_000, '-۱٫۳'],
    [9_960_000, '۱۰'],
    [-40_000, '۰'],
  ])('writes %d in millions as %s', (value, text) => {
    // Below ten, one decimal is kept unless it is zero; from ten on, there is none. The last two
    // cases depend on rounding first: 9.96 becomes a plain 10, and -0.04 becomes 0 without a minus
    // sign.
    expect(scaledTick(value, 1_000_000)).toBe(text);
  });
});

describe('colours', () => {
  it('go by position, else by the text itself', () => {
    expect(chartSeriesColor('b', presentation.colors, ['a', 'b'])).toBe(success);
    expect(chartSeriesColor('sale', presentation.colors)).toBe(success);
    expect(chartSeriesColor('sale', [])).toBe('');
  });

  // The first case would give the accent colour if slot came before tone. Slot 7 wraps round to
  // the third colour, which fits a palette of five, as 7 - 5 = 2. A negative or fractional slot
  // and a blank value are skipped, and with nothing usable left, the series takes the colour of
  // its position.
  it.each([
    [{ tone: 'danger', slot: 0 } as const, presentation.tones.danger],
    [{ slot: 7 }, warning],
    [{ slot: -1 }, accent],
    [{ slot: 1.5, value: '#123456' }, '#123456'],
    [{ value: '  ' }, accent],
  ])('of a series with %j', (color, fill) => {
    const series = { id: 'a', label: 'A', values: [], appearance: { color } };
    expect(chartSeriesFill(series, ['a'], presentation)).toBe(fill);
  });
});

describe('option building', () => {
  it('stacks columns with columns, lines with lines, and each axis apart', () => {
    const dataset = datasetOf({}, { kind: 'column' }, { kind: 'line' }, { kind: 'line', axis: 'secondary' });
    const { series } = buildChartOption(dataset, { kind: 'combo', stacked: true });
    // The first series has no kind and still shares a stack with the column. The two lines differ
    // only in their axis, which is enough to part their stacks.
    expect(series.map(({ stack, type }) => [stack, type])).toEqual([
      ['total-column', 'bar'],
      ['total-column', 'bar'],
      ['total-line', 'line'],
      ['total-line-secondary', 'line'],
    ]);
  });

  it('draws an unknown kind as columns, and gaps as nothing', () => {
    const dataset = datasetOf({ values: [Infinity] });
    const option = buildChartOption(dataset, { kind: 'foo' });
    expect(option).toEqual(buildChartOption(dataset, { kind: 'column' }));
    // The dataset has two categories but one value, so the first null stands for Infinity and the
    // second for the missing entry.
    expect(option.series[0].data).toEqual([null, null]);
  });

  it('pairs the values with their times on a time axis', () => {
    const dataset = { ...datasetOf({ values: [5, 6] }), timestamps: [1000, NaN] };
    const timed = (kind: string) => buildChartOption(dataset, { kind, axisType: 'time' }).series[0].data;
    expect(timed('line')).toEqual([
      [1000, 5],
      [null, 6],
    ]);
    // Bars lie on their side, so the value comes first and the time second. A time that is not
    // finite becomes null, but its row stays.
    expect(timed('bar')).toEqual([
      [5, 1000],
      [6, null],
    ]);
  });
});

describe('presentation', () => {
  it('gives a series on the second axis an axis with a scale of its own', () => {
    const dataset = datasetOf(
      { values: [3_000_000_000, 1] },
      { values: [40, 20], axis: 'secondary', kind: 'line' },
    );
    const { yAxis, series } = present(dataset, { kind: 'combo' });
    const [first, second] = yAxis as {
      position: string;
      axisLabel: { formatter: (value: number) => string };
    }[];
    expect([first.position, second.position]).toEqual(['right', 'left']);
    // The largest value on the first axis is 3e9, so its ticks count billions and 2e9 reads as 2.
    // The second axis reaches only 40 and stays unscaled; with the first axis's divisor, its 40
    // would read as 0.
    expect([first.axisLabel.formatter(2e9), second.axisLabel.formatter(40)]).toEqual(['۲', '۴۰']);
    expect(series[1].yAxisIndex).toBe(1);
  });

  it('scales percent stacks by their percentages', () => {
    const dataset = datasetOf({ values: [3e9, 1e9] }, { values: [1e9, 1e9] });
    const spec: ChartSpec = { kind: 'column', percentStacked: true };
    // The raw values would call for billions, and a tick of 75 would then read as 0. In the first
    // row, 3e9 of 4e9 makes 75 percent; in the second, 1e9 of 2e9 makes 50.
    expect(valueAxisScales(dataset, spec)).toEqual([{ divisor: 1, label: null }]);
    const { yAxis, series } = present(dataset, spec);
    expect((yAxis as { axisLabel: { formatter: (value: number) => string } }).axisLabel.formatter(75)).toBe(
      '۷۵',
    );
    expect(series.map(({ data }) => data)).toEqual([
      [75, 50],
      [25, 50],
    ]);
  });

  it.each([
    [['1402/01', '1402/02'], true],
    [['1402/01', '۱۴۰۲/۰۲'], false],
    [['1402/01', 'Total'], false],
  ])('keeps words out of the category axis %j', (categories, isShown) => {
    const option = present({ ...datasetOf({}), categories }, { kind: 'line' });
    // One label with Persian digits or with letters hides the labels of the whole axis. The
    // tooltip's content stays hidden in all three cases, even where the labels are shown.
    expect(option.xAxis).toMatchObject({ inverse: true, axisLabel: { show: isShown } });
    expect(option.tooltip).toMatchObject({ trigger: 'axis', showContent: false });
  });

  it('gives each slice the palette colour of its position, with and without ids', () => {
    const dataset = datasetOf({ values: [3, NaN] });
    for (const categoryIds of [undefined, ['x', 'y']]) {
      const { series, ...option } = present({ ...dataset, categoryIds }, { kind: 'donut', title: 'T' });
      // The NaN slice stays in the list as null and keeps its own colour. The ids x and y must not
      // change the colours, which go by position here and not by the text of the id.
      expect(series[0]).toMatchObject({
        radius: ['62%', '88%'],
        data: [
          { value: 3, itemStyle: { color: accent } },
          { value: null, itemStyle: { color: success } },
        ],
      });
      expect(option).not.toHaveProperty('title');
      expect(option).not.toHaveProperty('xAxis');
    }
  });
});
