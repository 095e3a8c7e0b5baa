/*
 * Pins down the rules of discrepancies with tables of cases: how quantities read, when a
 * discrepancy may be finished, what an entered reason lacks, what a final approval tells the user
 * and how search matches. The functions are called directly with plain values, so no screen or
 * server is involved.
 */
import { confirmMessage } from './decisions';
import { OTHER_REASON, reasonBody, reasonChanged, reasonErrors } from './reasons';
import { canFinalize, DiscrepancyKind, formatQty, matchesText } from './rules';

test.each([
  [1500.25, false, '۱٬۵۰۰٫۲۵'],
  [0.12345, false, '۰٫۱۲۳'],
  [-2, true, '-۲'],
  [1, true, '+۱'],
  [0, true, '۰'],
  [null, true, '—'],
])('%p (signed: %p) reads %s', (value, isSigned, text) => expect(formatQty(value, isSigned)).toBe(text));

// Of two rows with one pending by the count, a single decided row proves nothing, as 1 < 2. Two
// decided rows do, even against the count. A null count is not zero, so it allows nothing by
// itself.
test.each([
  [{ detailCount: 0, pendingDetailCount: 0 }, [], false],
  [{ detailCount: 2, pendingDetailCount: 0 }, [], true],
  [{ detailCount: 2, pendingDetailCount: null }, [], false],
  [{ detailCount: 2, pendingDetailCount: 1 }, [true], false],
  [{ detailCount: 2, pendingDetailCount: 1 }, [true, false], false],
  [{ detailCount: 2, pendingDetailCount: 1 }, [true, true], true],
  [undefined, [], false],
  [undefined, [true, false], false],
  [undefined, [true], true],
])('%j with rows decided %j may be finished: %p', (master, decided, isAllowed) => {
  expect(
    canFinalize(
      master,
      decided.map(isDecided => ({ isDecided })),
    ),
  ).toBe(isAllowed);
});

// 'another' is not one of the options and still passes, because the id is checked just for being
// there.
test.each([
  ['', 'شکسته', ['reason']],
  [OTHER_REASON, '  ', ['description']],
  [OTHER_REASON, 'شکسته', []],
  ['another', '', []],
])('the reason "%s" described as "%s" lacks %j', (reason, description, lacking) => {
  expect(Object.keys(reasonErrors({ reason, description }) ?? {})).toEqual(lacking);
});

test('blanks around a description change nothing, and are not sent', () => {
  const row = { reason: 'one', reasonDescription: 'شکسته' };
  expect(reasonChanged(row, { reason: 'one', description: ' شکسته ' })).toBe(false);
  expect(reasonChanged(row, { reason: 'one', description: '' })).toBe(true);
  expect(reasonChanged(row, { reason: 'two', description: 'شکسته' })).toBe(true);
  expect(reasonBody({ reason: 'one', description: '  ' })).toEqual({ reason: 'one', description: null });
});

// The id is sent in upper case to prove that the kind is recognised whatever its case. An empty
// kind has to get the general wording.
test.each([
  [DiscrepancyKind.ReturnedSale.toUpperCase(), 'سند اصلاحی حساب مشتری'],
  ['', 'اصلاحات لازم'],
])('a final approval of the kind "%s" tells of «%s»', (discrepancyKind, effect) => {
  expect(confirmMessage({ kind: 'approveMaster', masterId: 'id', label: 'رسید', discrepancyKind })).toContain(
    effect,
  );
});

// The field has Arabic letters and Persian digits, the query Persian letters and Latin digits.
// Reversed words must not match.
test.each([
  [' کسری 12', true],
  ['', true],
  ['12 کسری', false],
])('the search "%s" is matched as one piece: %p', (query, isFound) => {
  expect(matchesText(['', 'كسري ۱۲ قلم'], query)).toBe(isFound);
});
