/*
 * Checks that a correction finds its record by the given fields deep inside a paged answer and
 * leaves the rest equal.
 */
import { correction } from './cachedRecords';

interface Line {
  id?: string;
  qty: number;
}

/**
 * The second row has no id, so an undefined id would wrongly match it if undefined values were
 * compared.
 */
const answer = { pages: [{ rows: [{ id: 'a', qty: 1 }, { qty: 2 }] }], total: 2 };

test.each([
  ['changes its record', correction<Line>({ id: 'a' }, { qty: 5 }), [{ id: 'a', qty: 5 }, { qty: 2 }]],
  ['removes its record', correction<Line>({ id: 'a' }, null), [{ qty: 2 }]],
  ['without an id changes nothing', correction<Line>({ id: undefined }, null), answer.pages[0].rows],
])('a correction %s', (_title, correct, rows) => {
  expect(correct(answer)).toEqual({ ...answer, pages: [{ rows }] });
});
