/*
 * Pins down how a search, the filters and the row counts turn into grid requests and page starts.
 */
import { buildListRequest, EMPTY_FILTERS, nextStartRow } from './filters';

// Only a text that looks like a number as a whole is sought as a ticket number, with its digits
// made Latin. A space is enough to make it a title search, which keeps its Persian digits.
test.each([
  [' TK-1026 ', 'ticketNo', 'TK-1026'],
  ['tk۱۰۲', 'ticketNo', 'tk102'],
  ['۱۰-۲۶', 'ticketNo', '10-26'],
  ['TK 1026', 'title', 'TK 1026'],
  ['فاکتور ۱۲', 'title', 'فاکتور ۱۲'],
])('"%s" is looked for in %s', (search, column, filter) => {
  expect(buildListRequest(EMPTY_FILTERS, search, 0).filterModel).toEqual({
    [column]: { filterType: 'text', type: 'contains', filter },
  });
});

// The strict comparison also fails on a key that is present but undefined, so the open start must
// be left out entirely.
test('a range can have only one end, and includes its whole last day', () => {
  const filters = { ...EMPTY_FILTERS, statuses: ['a'], toDate: '2026-03-05' };
  expect(buildListRequest(filters, '', 20).filterModel).toStrictEqual({
    statusId: { filterType: 'set', values: ['a'] },
    insertDate: { filterType: 'date', type: 'inRange', filterTo: '2026-03-05T23:59:59' },
  });
});

// The second case is a full page that reaches the total. The third is a short page, which ends the
// list although the total promises more.
test.each([
  [20, 21, 20],
  [20, 20, undefined],
  [19, 60, undefined],
])('after %i rows out of %i, the next page starts at %s', (size, totalRows, start) => {
  const page = { rows: Array(size).fill({ ticketId: 't' }), totalRows };
  expect(nextStartRow(page, [page])).toBe(start);
});
