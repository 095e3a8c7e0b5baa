/*
 * Checks that a search ignores case and keyboard, but needs its words in the field's order, and
 * that a null field doesn't match "null".
 */
import { matchesOnAnyKeyboard } from './matchesSearch';

test.each([
  [' ', true],
  ['كريمي', true],
  ['۱۰۳', true],
  ['bosch', true],
  ['کریمی یدکی', false],
  ['null', false],
])('a search for %p', (query, isFound) => {
  expect(matchesOnAnyKeyboard(query, ['یدکی کریمی', null, 1036, 'Bosch'])).toBe(isFound);
});
