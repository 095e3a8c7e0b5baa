/*
 * Checks how a chart decides which part of its data is in view. The reducer tests cover the state:
 * selected ids, zoom window and drill path. The other tests cover the functions that turn a zoom
 * window, another chart's selection or a drill path into row indices, and the cut of a dataset
 * down to such rows. Windows are percentages from 0 to 100, and ids fall back to row numbers where
 * a dataset has none.
 */
import { chartCrossFilterRows, chartDatasetRows, chartViewIndices } from './datasetRows';
import { chartDrillLabels, chartDrillLevel, chartDrillPath, validateChartDrill } from './drill';
import { chartPointId, type ChartDataset } from './model';
import { CHART_VIEW_INITIAL, chartViewReducer, type ChartViewAction } from './viewState';

/**
 * Starts from the initial state on each call, so the expectations don't depend on one another.
 */
function after(...actions: ChartViewAction[]) {
  return actions.reduce(chartViewReducer, CHART_VIEW_INITIAL);
}

/**
 * Without category ids, a row is known by its number as text: the third row is "2".
 */
function rowsOf(count: number): ChartDataset {
  return { categories: Array.from({ length: count }, (_, row) => `row ${row}`), series: [] };
}

describe('view state', () => {
  const select = (id: string, known?: string[]): ChartViewAction => ({ type: 'select', id, known });
  const down = (id: string): ChartViewAction => ({ type: 'drillDown', id });
  const zoom = (start: number, end: number): ChartViewAction => ({ type: 'zoom', range: { start, end } });

  it('selects, and forgets what is no longer known', () => {
    // Selecting "a" a second time takes it out again, which leaves "b".
    expect(after(select('a'), select('b'), select('a')).selectedIds).toEqual(['b']);
    // The known ids prune the old selection only: "a" goes, while the new "c" stays although it
    // isn't in the list.
    expect(after(select('a'), select('b'), select('c', ['b'])).selectedIds).toEqual(['b', 'c']);
    expect(after(select('a'), select('c', [])).selectedIds).toEqual(['c']);
  });

  it('orders and bounds the zoom window', () => {
    expect(after(zoom(80, 20)).range).toEqual({ start: 20, end: 80 });
    // A bound below 0 is raised to 0, and NaN as the end falls back to 100.
    expect(after(zoom(-5, NaN)).range).toEqual({ start: 0, end: 100 });
  });

  it('drills down and up, and resets the zoom each time', () => {
    const deep = after(down('a'), down('b'), zoom(10, 20), down('c'));
    expect(deep).toMatchObject({ drillPath: ['a', 'b', 'c'], range: { start: 0, end: 100 } });
    // `toBe` demands the very same object: drilling into the node that already ends the path, or
    // going up to a depth beyond it, must not create a new state.
    expect(chartViewReducer(deep, down('c'))).toBe(deep);
    expect(chartViewReducer(deep, { type: 'drillUp', depth: 7 })).toBe(deep);
    // A fractional depth is cut to 1, which keeps the first id; a negative one counts as 0 and
    // returns to the top.
    expect(chartViewReducer(deep, { type: 'drillUp', depth: 1.9 }).drillPath).toEqual(['a']);
    expect(chartViewReducer(deep, { type: 'drillUp', depth: -3 }).drillPath).toEqual([]);
  });
});

describe('rows in view', () => {
  it('keeps the rows on the edges of the window', () => {
    // Eleven rows lie 10 points apart, so row 5 sits exactly on 50 and is kept.
    expect(chartViewIndices(rowsOf(11), { start: 0, end: 50 })).toEqual([0, 1, 2, 3, 4, 5]);
    // Row 29 sits exactly on 29. This guards against rounding, since 0.29 * 100 is slightly less
    // than 29 in floating point.
    expect(chartViewIndices(rowsOf(101), { start: 29, end: 29 })).toEqual([29]);
    // A lone row sits at 0, outside a window that starts at 10.
    expect(chartViewIndices(rowsOf(1), { start: 10, end: 100 })).toEqual([]);
  });

  it('can go by time, and then leaves out rows without a time', () => {
    // The times span 1000 to 2000, so a window up to 50 ends at 1500. Row 2 at 1010 is inside,
    // though by position it would lie at about 67.
    const dataset = { ...rowsOf(4), timestamps: [1000, null, 1010, 2000] };
    expect(chartViewIndices(dataset, { start: 0, end: 100 }, true)).toEqual([0, 2, 3]);
    expect(chartViewIndices(dataset, { start: 0, end: 50 }, true)).toEqual([0, 2]);
  });

  it("follows another chart's selection, never its own", () => {
    const selection = { key: 'customer', sourceId: 'other', categoryIds: ['2', '0'] };
    // The result is in row order, not in the order of the selected ids.
    expect(chartCrossFilterRows(rowsOf(3), selection, 'me', 'customer')).toEqual([0, 2]);
    // `undefined` means that no filter applies, which differs from an empty list of rows. The same
    // holds for another key and for an empty selection.
    expect(chartCrossFilterRows(rowsOf(3), selection, 'other', 'customer')).toBeUndefined();
    expect(chartCrossFilterRows(rowsOf(3), selection, 'me', 'city')).toBeUndefined();
    expect(
      chartCrossFilterRows(rowsOf(3), { ...selection, categoryIds: [] }, 'me', 'customer'),
    ).toBeUndefined();
  });

  it('cuts every list of the dataset down to the same rows', () => {
    // The lists differ in length on purpose. Row 3 has no value and no samples, so the cut fills
    // in null and an empty list to keep all lists aligned.
    const dataset: ChartDataset = {
      ...rowsOf(4),
      timestamps: [1, 2, 3, 4],
      series: [
        {
          id: 's',
          label: 'S',
          values: [1, 2, 3],
          samples: [[1], [2]],
          dimensions: [{ role: 'x', label: 'X', values: [10, 20, 30, 40] }],
        },
      ],
    };
    const cut = chartDatasetRows(dataset, [3, 1]);
    expect(cut).toMatchObject({
      categories: ['row 3', 'row 1'],
      timestamps: [4, 2],
      series: [{ values: [null, 2], samples: [[], [2]], dimensions: [{ values: [40, 20] }] }],
    });
    expect(chartPointId(cut, 1)).toBe('1');
  });
});

describe('drill-down', () => {
  // The tree has "t" at the top, "s" and "r" below it, and "j" below "s".
  const dataset: ChartDataset = {
    categories: ['تهران', 'شمیران', 'ری', 'تجریش'],
    categoryIds: ['t', 's', 'r', 'j'],
    parentIds: [null, 't', 't', 's'],
    series: [{ id: 'v', label: 'V', values: [1, 2, 3, 4] }],
  };

  // A path ends at the first id that isn't a child of the one before: "j" is not directly below
  // "t". It must also begin at the top level, so ["s", "j"] yields nothing.
  it.each([
    [
      ['t', 's'],
      ['t', 's'],
    ],
    [['t', 'j'], ['t']],
    [['s', 'j'], []],
    [['gone'], []],
  ])('follows the path %j as far as it exists', (path, kept) => {
    expect(chartDrillPath(dataset, path)).toEqual(kept);
  });

  it('shows the children of the last node', () => {
    const level = chartDrillLevel(dataset, ['t']);
    expect(level.dataset.categories).toEqual(['شمیران', 'ری']);
    // These indices lead from the rows of the level back to those of the full dataset. Only "s" is
    // drillable, because "r" has no children.
    expect(level.sourceIndices).toEqual([1, 2]);
    expect([...level.drillable]).toEqual(['s']);
    expect(chartDrillLabels(dataset, ['t', 's'])).toEqual(['تهران', 'شمیران']);
  });

  it('reports charts that cannot drill', () => {
    const drill = { mode: 'hierarchy' };
    expect(validateChartDrill(dataset, { kind: 'column', drill })).toEqual([]);
    expect(validateChartDrill(dataset, { kind: 'sunburst', drill })).toEqual([
      {
        code: 'invalid-hierarchy',
        message: 'A sunburst chart draws its whole hierarchy and cannot drill.',
      },
    ]);
    // One parent id for four categories is misaligned, so the rows can't be matched to their
    // parents.
    expect(validateChartDrill({ ...dataset, parentIds: [null] }, { kind: 'column', drill })).toEqual([
      {
        code: 'invalid-hierarchy',
        message: 'Drill-down needs categoryIds and parentIds aligned with the categories.',
      },
    ]);
  });
});
