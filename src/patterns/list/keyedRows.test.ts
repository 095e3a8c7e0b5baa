/*
 * Checks how `keyedRows` merges pages.
 */
import { keyedRows } from './keyedRows';

test('only a row that a later page repeats is listed once, with its newest values', () => {
  const pages = [
    [{ id: 'a' }, { id: 'b', stock: 1 }, { id: 'b', stock: 5 }, {}],
    [{ id: 'b', stock: 2 }, { id: 'c' }, {}],
  ];
  // Page one gives `b 0` and `b 1`; page two's `b 0` replaces stock 1 in place.
  expect([...keyedRows(pages, ({ id }) => id).values()]).toEqual([
    { id: 'a' },
    { id: 'b', stock: 2 },
    { id: 'b', stock: 5 },
    {},
    { id: 'c' },
    {},
  ]);
});
