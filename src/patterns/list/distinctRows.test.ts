/*
 * Checks how `distinctRows` merges repeated keys.
 */
import { distinctRows } from './distinctRows';

test('a row that a later page repeats is listed once, as it was read last', () => {
  const rows = [{ id: 'a' }, { id: 'b', stock: 1 }, { id: 'b', stock: 2 }, {}, {}];
  // `b` keeps its first place but has stock 2; the `{}` rows get keys from their positions.
  expect(distinctRows(rows, row => row.id)).toEqual([{ id: 'a' }, { id: 'b', stock: 2 }, {}, {}]);
});
