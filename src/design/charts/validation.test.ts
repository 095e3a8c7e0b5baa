/*
 * Pins the issues that chart data, axis settings and value rules produce, including their order
 * and mostly their exact messages. Small builders make datasets with only the fields a case needs,
 * and the checks run on them directly, without drawing a chart. Bad input is expected to come back
 * as a list of issues or as a reduced set of usable options, not as an exception.
 */
import { chartAxisConfig, truncateChartLabel, validateChartAppearance } from './appearance';
import type { ChartAxisOptions, ChartDataset, ChartSeries, ChartSpec } from './model';
import { validateChart } from './validation';
import { chartRuleColumns, chartRuleMatch, validateChartRules } from './valueRules';

/**
 * A series gets the id 'a' unless the caller sets one, so two series without their own id count as
 * duplicates.
 */
function datasetOf(rowCount: number, ...series: Partial<ChartSeries>[]): ChartDataset {
  return {
    categories: Array.from({ length: rowCount }, (_, row) => `row ${row}`),
    series: series.map(each => ({ id: 'a', label: 'A', values: [], ...each })),
  };
}

/** One row with one value and its dimensions by role. */
function pointOf(value: number | null, roles: Record<string, number | null>): ChartDataset {
  // No key is set here, so the role also serves as the key in the uniqueness check.
  const dimensions = Object.entries(roles).map(([role, number]) => ({ role, label: role, values: [number] }));
  return datasetOf(1, { values: [value], dimensions });
}

function codes(dataset: ChartDataset, spec?: ChartSpec): string[] {
  return validateChart(dataset, spec).map(({ code }) => code);
}

describe('chart validation', () => {
  it('reports the whole chart first, then series by series in a fixed order', () => {
    // The first series is sound and adds no issue. The second repeats the id 'a' and has a
    // negative value, a NaN and only 2 values for 3 rows, which gives its four issues.
    const dataset = datasetOf(3, { values: [1, 2, 3] }, { values: [-1, NaN] });
    // Only `min` is given, so it is compared with the default maximum of 100, and 150 is not below
    // that. The dataset has no ids or parents, which a treemap needs.
    expect(validateChart(dataset, { kind: 'treemap', min: 150 })).toEqual([
      {
        code: 'invalid-hierarchy',
        message: 'Hierarchy IDs and parents must resolve uniquely, without cycles, at depth below 256.',
      },
      { code: 'invalid-domain', message: 'The numeric domain must have finite increasing bounds.' },
      {
        code: 'duplicate-series-id',
        seriesId: 'a',
        message: 'Series id "a" is declared more than once.',
      },
      { code: 'invalid-domain', seriesId: 'a', message: 'This plot requires non-negative values.' },
      {
        code: 'length-mismatch',
        seriesId: 'a',
        message: 'Series "a" has 2 values for 3 categories; missing values become gaps.',
      },
      {
        code: 'non-finite-value',
        seriesId: 'a',
        message: 'Series "a" has a NaN or infinite value; it is drawn as a gap.',
      },
    ]);
  });

  // Without a kind, -1 is an acceptable value and no role is required. The order of low and high
  // is still checked, so 5 above 3 fails.
  it('without a spec, only reports what no kind of chart can draw', () => {
    expect(codes(datasetOf(0))).toEqual(['empty-categories']);
    expect(codes(pointOf(-1, { low: 5, high: 3 }))).toEqual(['invalid-dimension']);
  });

  // A null switches off an order check: the second boxplot passes although q3 is below q1, because
  // its median is missing. The cohort group size, the correlation count and geographic coordinates
  // get no such leniency. A correlation of null is fine with a count of 1, while 0.5 needs at
  // least 2.
  it.each<[string, number | null, Record<string, number | null>, string[]]>([
    ['scatter', 1, {}, ['invalid-dimension']],
    ['boxplot', 2, { low: 1, q1: 2, median: 1, q3: 4, high: 5 }, ['invalid-dimension']],
    ['boxplot', 2, { low: 1, q1: 2, median: null, q3: 1, high: 5 }, []],
    ['candlestick', 2, { open: 6, close: 2, low: 1, high: 5 }, ['invalid-dimension']],
    ['bubble', 2, { x: 1, size: -1 }, ['invalid-dimension']],
    ['cohort', 120, { x: 0, y: 0, raw: 5, target: 10 }, ['invalid-domain']],
    ['cohort', 50, { x: 0, y: 0, raw: 11, target: 10 }, ['invalid-dimension']],
    ['cohort', null, { x: 0, y: 0, raw: null, target: 10 }, []],
    ['correlation', null, { x: 0, y: 0, count: 1 }, []],
    ['correlation', 0.5, { x: 0, y: 0, count: 1 }, ['invalid-dimension']],
    ['correlation', -1.2, { x: 0, y: 0, count: 2 }, ['invalid-domain']],
    ['bump', 0, {}, ['invalid-dimension']],
    ['bump', 7, {}, []],
    ['heatmap', 1, { x: 1, y: 0 }, []],
    ['heatmap', 1, { x: 2, y: 0 }, ['invalid-dimension']],
    ['geo-bubble', 1, { x: 51, y: null }, ['invalid-domain', 'invalid-dimension']],
  ])('of a %s with the value %d and %j', (kind, value, roles, expected) => {
    // The grid is two columns by one row, so x may be 0 or 1 and y only 0. The dataset has no map,
    // which is why the geo-bubble case also expects 'invalid-domain'.
    expect(codes(pointOf(value, roles), { kind, xCategories: ['a', 'b'], yCategories: ['a'] })).toEqual(
      expected,
    );
  });

  it('needs the same metrics in the same order in every parallel series', () => {
    const metrics = (...keys: string[]) => ({
      id: keys.join(''),
      values: [1],
      dimensions: keys.map(key => ({ role: 'metric', key, label: key, values: [1] })),
    });
    const parallel: ChartSpec = { kind: 'parallel' };
    expect(codes(datasetOf(1, metrics('a', 'b'), { ...metrics('a', 'b'), id: 'c' }), parallel)).toEqual([]);
    // Each series is compared with the whole list, so a single difference in order is reported for
    // both of them.
    expect(codes(datasetOf(1, metrics('a', 'b'), metrics('b', 'a')), parallel)).toEqual([
      'invalid-dimension',
      'invalid-dimension',
    ]);
  });
});

describe('axis settings', () => {
  const bounds = 'The value axis needs finite bounds with min below max.';
  const log = 'The logarithmic value axis cannot show zero or negative values.';
  const currency = 'The value axis currency format needs an ISO 4217 code.';
  const ticks = 'The value axis tick count must be a positive integer.';

  // Each case lists the options, the part of them that stays usable, and the messages. Unusable
  // settings are dropped one by one: a NaN minimum leaves the maximum in place, and a logarithmic
  // scale with a minimum of 0 loses the scale but keeps the minimum.
  it.each<[ChartAxisOptions, ChartAxisOptions, string[]]>([
    [{ min: 10, max: 5 }, {}, [bounds]],
    [{ min: NaN, max: 5 }, { max: 5 }, [bounds]],
    [{ min: 5 }, { min: 5 }, []],
    [{ scale: 'log', min: 0 }, { min: 0 }, [log]],
    [{ scale: 'log' }, { scale: 'log' }, []],
    [{ format: 'currency', currency: 'IRR' }, { format: 'currency', currency: 'IRR' }, []],
    [{ format: 'currency', currency: 'irr' }, { currency: 'irr' }, [currency]],
    [{ tickCount: 2.5 }, {}, [ticks]],
  ])('%j', (options, usable, messages) => {
    // The null is a gap and must not count as zero, or the logarithmic scale without bounds would
    // be refused.
    const dataset = datasetOf(3, { values: [1, null, 100] });
    expect(chartAxisConfig(options, dataset.series[0].values)).toEqual(usable);
    const issues = validateChartAppearance(dataset, { kind: 'line', valueAxis: options });
    expect(issues.map(({ message }) => message)).toEqual(messages);
  });

  it('are checked with the values of their own axis, after the colours', () => {
    // Both axes are logarithmic, but only the secondary one has a value below zero. An issue for
    // the value axis here would mean that the values of the two axes were mixed.
    const dataset = datasetOf(
      1,
      { values: [1], appearance: { color: { slot: 1.5 } } },
      { id: 'b', values: [-3], axis: 'secondary', appearance: { color: { value: 'teal' } } },
    );
    const log: ChartAxisOptions = { scale: 'log' };
    const spec: ChartSpec = {
      kind: 'line',
      valueAxis: log,
      secondaryAxis: log,
      categoryAxis: { labelLimit: 0 },
    };
    // The colour test is passed in by the caller. This one accepts only texts that start with '#',
    // so 'teal' is refused, while the slot 1.5 fails because it is not whole.
    expect(validateChartAppearance(dataset, spec, { isColor: color => color.startsWith('#') })).toEqual([
      {
        code: 'invalid-appearance',
        seriesId: 'a',
        message: 'Series "a" has an invalid color; it uses its palette slot.',
      },
      {
        code: 'invalid-appearance',
        seriesId: 'b',
        message: 'Series "b" has an invalid color; it uses its palette slot.',
      },
      {
        code: 'invalid-axis',
        message: 'The logarithmic secondary axis cannot show zero or negative values.',
      },
      { code: 'invalid-axis', message: 'The category label limit must be a positive integer.' },
    ]);
  });

  // The limit counts whole characters, not UTF-16 units: each fruit takes two units, yet a limit
  // of 2 keeps two fruits. The ellipsis comes on top of the limit, a label of exactly that length
  // stays as it is, and a limit of 0 cuts nothing.
  it.each([
    ['فروردین', 3, 'فرو…'],
    ['تیر', 3, 'تیر'],
    ['🍎🍏🍐', 2, '🍎🍏…'],
    ['فروردین', 0, 'فروردین'],
  ])('cut the label %s after %d characters', (label, limit, cut) => {
    expect(truncateChartLabel(label, limit)).toBe(cut);
  });
});

describe('value rules', () => {
  const high = { when: { op: 'gt', value: 100 }, label: 'high' };
  const medium = { when: { op: 'gte', value: 50 }, label: 'medium' };
  const blank = { when: { op: 'lt', value: 1000 }, label: ' ' };
  const reversed = { when: { op: 'between', value: 20, to: 10 }, label: 'never' };
  // The operator 'eq' is not one that the matching knows, so this rule matches no value, not even
  // 49.
  const unknown = { when: { op: 'eq', value: 49 }, label: 'equal' };

  it('give a value the label of the first matching rule', () => {
    // The first three rules must be passed over, otherwise `blank` would take every number here.
    // 100 is not greater than 100 and falls through to `medium`. The sixth row has no value at all
    // and gets null, like the fifth.
    const dataset = datasetOf(6, {
      values: [150, 100, 50, 49, null],
      rules: [blank, reversed, unknown, high, medium],
    });
    const [column] = chartRuleColumns(dataset, [], label => `${label} status`);
    expect(column).toEqual({
      id: 'a:status',
      seriesId: 'a',
      label: 'A status',
      values: ['high', 'medium', 'medium', null, null, null],
    });
    expect(chartRuleColumns(dataset, ['a'], String)).toEqual([]);
  });

  it('between includes both ends', () => {
    // The dataset has no rows, which doesn't matter here: the match reads the values of the series
    // directly.
    const series = datasetOf(0, {
      values: [9, 10, 20, 21],
      rules: [{ when: { op: 'between', value: 10, to: 20 }, label: 'in' }],
    }).series[0];
    expect([0, 1, 2, 3].map(row => chartRuleMatch(series, row)?.label)).toEqual([
      undefined,
      'in',
      'in',
      undefined,
    ]);
  });

  it('are reported once per series if one can never match', () => {
    // Two bad rules in series 'a' give one issue. Series 'b' gives none, because the check looks
    // at bounds, label and range, not at the operator.
    const dataset = datasetOf(1, { rules: [blank, reversed] }, { id: 'b', rules: [unknown] });
    expect(validateChartRules(dataset)).toEqual([
      {
        code: 'invalid-appearance',
        seriesId: 'a',
        message:
          'Series "a" has a color rule without a finite bound, a label or an ordered range; it is ignored.',
      },
    ]);
  });
});
