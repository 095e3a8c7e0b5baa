/*
 * Checks how column descriptions become a flat list of titled columns, and how a cell's text
 * follows from its value and its column's header.
 */
import { columnText, flattenMeta } from './columns';

test('a leaf carries the title of its nearest group only', () => {
  // The group around d has no title, so d gets none, not even the outer G. A group with no
  // children and no field yields nothing.
  const meta = [
    { field: 'a', headerName: 'A' },
    null,
    { headerName: 'empty', children: [] },
    {
      field: 'ignored',
      headerName: 'G',
      children: [
        { field: 'b', headerName: 'B' },
        { headerName: 'H', children: [null, { field: 'c' }] },
        { children: [{ field: 'd', headerName: 'D' }] },
      ],
    },
  ];
  expect(flattenMeta(meta)).toEqual([
    { field: 'a', header: 'A' },
    { field: 'b', header: 'G · B' },
    { field: 'c', header: 'H · c' },
    { field: 'd', header: 'D' },
  ]);
});

// The same 1500 is grouped under an amount word but plain under سریال, which merely ends in ریال.
// An empty xStr still hides xstr, because only null or undefined falls through, so the number
// itself is formatted. Text such as 0015 keeps its zeros.
test.each([
  [{ x: 1500, xStr: '1,500' }, 'مبلغ', '1,500'],
  [{ x: 1500, xStr: null, xstr: 'ready' }, 'مبلغ', 'ready'],
  [{ x: 1500, xStr: '', xstr: 'ready' }, 'جمع کل', '۱٬۵۰۰'],
  [{ x: 1500 }, 'شماره', '۱۵۰۰'],
  [{ x: 1500 }, 'سریال', '۱۵۰۰'],
  [{ x: 1500 }, 'ارزش (ریال)', '۱٬۵۰۰'],
  [{ x: 0 }, 'بدهکار', '۰'],
  [{ x: '' }, 'بدهکار', '—'],
  [{ x: '0015' }, 'مبلغ', '0015'],
  [{ x: false }, 'فعال', 'خیر'],
  [{ x: 'true' }, 'فعال', 'بله'],
  [{ x: 'True' }, 'فعال', 'True'],
  [{ x: '2026-03-21T00:00:00' }, 'تاریخ', '۱۴۰۵/۰۱/۰۱'],
  [{ x: '2026-03-21T14:05:00' }, 'تاریخ', '۱۴۰۵/۰۱/۰۱ ۱۴:۰۵'],
  [{ x: '2026-13-45' }, 'تاریخ', '—'],
  [{ x: '1405/01/01' }, 'تاریخ', '1405/01/01'],
])('the cell %j under %p', (row, header, text) => {
  expect(columnText(row, { field: 'x', header })).toBe(text);
});
