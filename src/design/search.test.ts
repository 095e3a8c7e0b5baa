/*
 * Tests the search through its public functions: first the folding of texts, then which texts a
 * query finds, and last the order, limit and count of the results.
 */
import { normalizeSearchText, searchOptions } from './search';

/**
 * With a single option, a total of 1 means that it matches.
 */
const matches = (text: string, query: string) =>
  searchOptions([text], query, option => option, 1).total === 1;

test('folds digits, Arabic letters, white space and case', () => {
  expect(normalizeSearchText('\u00a0 كيك  ۱۲\t٣4\ufeffABC ')).toBe('کیک 12 34 abc');
});

// A non-joiner in the query keeps it one word, which a text with a space doesn't contain. With a
// space, the query is two words, and the joined text contains both.
test.each([
  ['کالای 120', ' ۱۲۰ ', true],
  ['کالای ۱۲۰', '120', true],
  ['کرمان', 'كرمان', true],
  ['يزد', 'یزد', true],
  ['def-xyz ABC', 'abc DEF', true],
  ['A12', '12 12', true],
  ['cabin', 'ab', true],
  ['می\u200cشود', 'می\u200cشود', true],
  ['می شود', 'می\u200cشود', false],
  ['می\u200cشود', 'می شود', true],
  ['تهران', 'تهران یزد', false],
])('«%s» searched for «%s»: %s', (text, query, expected) => {
  expect(matches(text, query)).toBe(expected);
});

test('gives the first matches in list order and counts them all', () => {
  // Every fourth row is `b`, so 75 of the 100 are `a`, more than the limit of 60. A query of
  // spaces matches every row.
  const rows = Array.from({ length: 100 }, (_, index) => ({ name: index % 4 ? 'a' : 'b', index }));
  const found = searchOptions(rows, 'a', row => row.name, 60);
  expect(found.total).toBe(75);
  expect(found.items).toEqual(rows.filter(row => row.name === 'a').slice(0, 60));
  expect(searchOptions(rows, '  ', row => row.name, 60)).toEqual({ items: rows.slice(0, 60), total: 100 });
  expect(searchOptions(rows, 'c', row => row.name, 60)).toEqual({ items: [], total: 0 });
});
