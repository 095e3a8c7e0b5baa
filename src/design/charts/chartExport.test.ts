/*
 * Checks the text that a chart can export: CSV of the data, CSV of the reference lines, a text
 * table and a column of notes. It also checks that references and annotations which can't be used
 * are reported. The tests share one small dataset and spread it into new objects, so no test
 * changes it for the next.
 */
import { chartReferencesCsv, chartToCsv, csvCell } from './csv';
import { toTextTable } from './dataColumns';
import type { ChartDataset, ChartReference, ChartSpec } from './model';
import { chartAnnotationColumn, chartReferences, validateChartReferences } from './references';

/**
 * The null in row B must come out as an empty cell, not as 0 or "null".
 */
const sales: ChartDataset = {
  categories: ['A', 'B'],
  series: [{ id: 'sales', label: 'Sales', values: [5, null] }],
};

describe('CSV', () => {
  it('starts with the byte-order mark and ends without a line break', () => {
    expect(chartToCsv(sales, [0, 1], [], 'Month')).toBe('\uFEFF"Month","Sales"\r\n"A",5\r\n"B",');
  });

  // Text that a spreadsheet might run as a formula gets a leading apostrophe, even if a blank or
  // no-break space precedes the sign. An equals sign further in, as in "a=b", is harmless to the
  // cell and stays as it is.
  it.each([
    ['plain', '"plain"'],
    ['say "hi"', '"say ""hi"""'],
    ['=SUM(A1)', `"'=SUM(A1)"`],
    [' -5', `"' -5"`],
    ['\u00A0@x', `"'\u00A0@x"`],
    [' \tx', `"' \tx"`],
    ['a=b', '"a=b"'],
  ])('writes the text %j as %s', (text, cell) => {
    expect(csvCell(text)).toBe(cell);
  });

  it('writes the requested rows, with numbers in full and without quotes', () => {
    const dataset = { ...sales, series: [{ ...sales.series[0], values: [-5, 1234567890123456] }] };
    // Rows follow the requested order, 1 before 0. Row 7 doesn't exist and yields empty cells
    // instead of an error. The number -5 gets no apostrophe, unlike the text " -5" above.
    expect(chartToCsv(dataset, [1, 0, 7]).split('\r\n').slice(1)).toEqual([
      '"B",1234567890123456',
      '"A",-5',
      '"",',
    ]);
  });

  it('leaves out a hidden series with its dimensions and samples; the text table keeps them', () => {
    const [series] = sales.series;
    const dataset: ChartDataset = {
      ...sales,
      parentIds: [null, 'A'],
      series: [
        {
          ...series,
          dimensions: [{ role: 'target', label: 'Plan', values: [9, 8] }],
          samples: [[1, 2], []],
          sampleLabel: 'Run',
        },
      ],
    };
    // Parent IDs belong to the dataset, not to a series, so they remain when the only series is
    // hidden.
    expect(chartToCsv(dataset, [1], ['sales'])).toBe('\uFEFF"","Parent ID"\r\n"B","A"');
    // The longest sample list sets the number of "Run" columns: row A has two samples, so row B
    // gets two blanks.
    expect(toTextTable(dataset, String, 'Month')).toEqual({
      headers: ['Month', 'Sales', 'Sales · Plan', 'Run · 1', 'Run · 2', 'Parent ID'],
      rows: [
        ['A', '5', '9', '1', '2', ''],
        ['B', '', '8', '', '', 'A'],
      ],
    });
  });
});

describe('references', () => {
  const limit: ChartReference = { id: 'limit', label: 'Limit', value: 10 };

  it('with the same id: only the first one counts, even if it cannot be drawn', () => {
    // The open band has no `to` and can't be drawn, yet it claims the id "t", so the valid line
    // after it is dropped as well.
    const spec: ChartSpec = {
      kind: 'line',
      references: [
        { id: 't', label: 'Open band', value: 1, kind: 'band' },
        { id: 't', label: 'Line', value: 1 },
        limit,
        limit,
        { id: 'band', label: '=Band', value: 1, kind: 'band', to: 3 },
      ],
    };
    expect(chartReferences(spec).map(({ id }) => id)).toEqual(['limit', 'band']);
    // The first "t" is reported for its missing end, the second "t" and the second "limit" for
    // their repeated ids.
    expect(validateChartReferences(sales, spec)).toEqual(
      ['t', 't', 'limit'].map(id => ({
        code: 'invalid-reference',
        message: `Reference "${id}" needs a unique id, a finite value and, for a band, a different finite end.`,
      })),
    );
    expect(chartReferencesCsv(spec, { reference: 'R', value: 'V', to: 'To' })).toBe(
      `"R","V","To"\r\n"Limit",10,\r\n"'=Band",1,3`,
    );
  });

  it('export their notes, and report those without an existing point', () => {
    // The dataset has no category ids, so "1" means the row with index 1, which is B.
    const spec: ChartSpec = {
      kind: 'line',
      annotations: [
        { id: '1', categoryId: '1', seriesId: 'sales', label: 'Strike' },
        { id: '2', categoryId: '1', seriesId: 'sales', label: 'Holiday' },
        { id: '3', categoryId: '1', seriesId: 'gone', label: 'Lost' },
      ],
    };
    expect(chartAnnotationColumn(sales, spec, 'Notes')?.values).toEqual([null, 'Strike; Holiday']);
    expect(validateChartReferences(sales, spec)).toEqual([
      {
        code: 'invalid-reference',
        seriesId: 'gone',
        message: 'Annotation "3" needs a unique id and an existing category and series.',
      },
    ]);
    expect(chartAnnotationColumn(sales, { kind: 'line' }, 'Notes')).toBeUndefined();
  });
});
