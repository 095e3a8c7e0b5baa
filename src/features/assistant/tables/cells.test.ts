import { formatCell, nextSort, sortRows, type SortState } from './cells';

const columnOf = (type: string) => ({ key: 'v', label: '', type });

test.each([
  ['money', '1,250,000 ریال', '۱٬۲۵۰٬۰۰۰'],
  ['money', '۱٬۲۵۰٬۰۰۰', '۱٬۲۵۰٬۰۰۰'],
  ['money', '12.5 میلیون ریال', '12.5 میلیون ریال'],
  ['number', '3 از 12', '3 از 12'],
  ['money', '-', '-'],
  ['number', -2.5, '-۲'],
  ['number', 0, '۰'],
  ['percent', 12.5, '۱۲٫۵٪'],
  ['text', 'A-12', '\u200f\u2066A-۱۲\u2069'],
  ['text', null, '—'],
])('a %s cell of %j', (type, value, text) => {
  expect(formatCell(columnOf(type), value)).toBe(text);
});

test.each([
  [
    'number',
    [9, null, 10, ''],
    [
      [10, 9, null, ''],
      [9, 10, null, ''],
      [9, null, 10, ''],
    ],
  ],
  [
    'text',
    ['ی', '', 'پ', 'ت'],
    [
      ['پ', 'ت', 'ی', ''],
      ['ی', '', 'پ', 'ت'],
    ],
  ],
])('presses on the header of a %s column', (type, values, orders) => {
  const rows = values.map(v => ({ v }));
  let sort: SortState | null = null;
  for (const order of orders) {
    sort = nextSort(sort, columnOf(type));
    expect(sortRows(rows, sort).map(({ v }) => v)).toEqual(order);
  }
});
