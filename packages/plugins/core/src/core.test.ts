/*
 * Pins down the locale, formula, list window and warning helpers, mostly with worked inputs and
 * results. Only the warning test changes shared state (the console, the warning cache and the
 * environment).
 */
import { computeUniformWindow, isSpreadsheetFormula, resolveNumberingLocale, warnOnce } from '.';
import { resetWarnOnceCache } from './warnOnce';

// A given system replaces the locale's own, and other keywords such as `ca` stay. Without one, the
// locale's own system is kept, or else `latn` is added. In the last row `nu` stands after `x`,
// where it is private text, so `latn` still goes in before it.
test.each([
  ['fa', undefined, 'fa-u-nu-latn'],
  ['fa', 'arabext', 'fa-u-nu-arabext'],
  ['fa-IR-u-nu-arabext', undefined, 'fa-IR-u-nu-arabext'],
  ['fa-u-nu-arabext-ca-persian', 'latn', 'fa-u-ca-persian-nu-latn'],
  ['en-t-fa-x-u-nu-arab', undefined, 'en-t-fa-u-nu-latn-x-u-nu-arab'],
])('the locale %s with the numbering system %s gives %s', (locale, system, expected) => {
  expect(resolveNumberingLocale(locale, system)).toBe(expected);
});

test('a malformed locale or numbering system throws, and a missing one gets the default', () => {
  expect(() => resolveNumberingLocale('not a locale')).toThrow(RangeError);
  expect(() => resolveNumberingLocale('fa', 'ab')).toThrow(RangeError);
  expect(resolveNumberingLocale()).toMatch(/-u-nu-latn$/);
});

// Leading white space doesn't hide a formula, and a sign alone doesn't make one: `-12.5` is a
// number, but `-1+1` is a formula. Filtering leaves the wrongly judged texts in the failure
// output.
test('numbers, amounts and plain text aren’t formulas', () => {
  const formulas = ['=SUM(A1:A3)', ' @cmd', '\tabc', '\n-x', '--1', '+۱۲ ۳۴۵', '-1+1'];
  const texts = ['', '-', ' + ', '1+1', '-12.5', '-12.', '+.5', '+1e5', '-5%', '+۱۲۳', '-۱٬۲۰۰٫۵', '-$1,200'];
  expect(formulas.filter(text => !isSpreadsheetFormula(text))).toEqual([]);
  expect(texts.filter(isSpreadsheetFormula)).toEqual([]);
});

// Offset 210 lies in row 10, and three rows of overscan make the start 7, with 7 * 20 = 140 above
// it. `endIndex` is exclusive, so (100 - 18) * 20 = 1640 remains below.
test('the window of a long list holds the visible rows and the overscan', () => {
  const list = { itemCount: 100, itemHeight: 20, scrollTop: 210, viewportHeight: 100, overscan: 3 };
  expect(computeUniformWindow(list)).toEqual({
    startIndex: 7,
    endIndex: 18,
    paddingStart: 140,
    paddingEnd: 1640,
    totalSize: 2000,
  });
  expect(computeUniformWindow({ ...list, itemCount: 0 }).totalSize).toBe(0);
});

// The offsets lie above the top, beyond the furthest normal scroll of 1900, and past the whole
// list. The paddings and drawn rows must still add up to 2000.
test.each([-500, 1990, 5000])('a list scrolled to %i keeps its window in order and its height', scrollTop => {
  const window = computeUniformWindow({
    itemCount: 100,
    itemHeight: 20,
    scrollTop,
    viewportHeight: 100,
    overscan: 3,
  });
  expect(window.startIndex).toBeLessThanOrEqual(window.endIndex);
  const drawn = (window.endIndex - window.startIndex) * 20;
  expect(window.paddingStart + drawn + window.paddingEnd).toBe(2000);
});

test('a warning is given once a key, and never in production', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  resetWarnOnceCache();
  warnOnce('a', 'first');
  warnOnce('a', 'second');
  expect(warn.mock.calls).toEqual([['[qandor] first']]);

  // Key `b` is new, so the silence comes from the production setting and not from the cache.
  const production = jest.replaceProperty(process, 'env', { ...process.env, NODE_ENV: 'production' });
  warnOnce('b', 'third');
  expect(warn).toHaveBeenCalledTimes(1);
  production.restore();
  warn.mockRestore();
});
