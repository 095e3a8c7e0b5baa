/*
 * Fixes how discount texts are read, converted to Rial and shown in their other form, including
 * the border at 100.
 */
import {
  discountCounterpartText,
  itemDiscountAmountOf,
  lineDiscountHint,
  parseNumberText,
  percentText,
} from './amounts';

// A single slash is a decimal point, but repeated slashes group thousands. The minus sign is
// dropped.
test.each([
  ['۱۲٬۵۰۰', 12_500],
  ['۱۲٫۵', 12.5],
  ['12/5', 12.5],
  ['12/500/000', 12_500_000],
  ['-3', 3],
  ['1.2.3', null],
  ['.', null],
  ['abc', null],
])('"%s" reads as %s', (text, value) => {
  expect(parseNumberText(text)).toBe(value);
});

// 10 % of 1,005 is 100.5, which rounds to 101. Above 100 the number is already Rial and isn't
// rounded, and with a base of 0 even 10 stays as it is.
test.each([
  ['10', 1_005, 101],
  ['100', 1_005, 1_005],
  ['101', 1_005, 101],
  ['1.15', 1_000, 12],
  ['150.5', 1_000, 150.5],
  ['10', 0, 10],
  ['', 1_000, null],
])('a discount of "%s" on %s is %s Rial', (text, base, amount) => {
  expect(itemDiscountAmountOf(text, base)).toBe(amount);
});

test.each([
  [10, 250_000, '۲۵٬۰۰۰ ریال'],
  [5_000, 200_000, '۲.۵٪'],
  [0, 1_000, ''],
  [10, 0, ''],
])('the other form of %s on %s is "%s"', (value, base, text) => {
  expect(discountCounterpartText(value, base)).toBe(text);
});

test('50 is Rial where it was stored, and a percentage where it was typed', () => {
  expect(lineDiscountHint(null, 50, 1_000)).toBe('۵٪');
  expect(lineDiscountHint('50', 50, 1_000)).toBe('۵۰۰ ریال');
});

test('a percentage field starts without trailing zeros', () => {
  expect([12.5, 9.999, 100].map(percentText)).toEqual(['12.5', '10', '100']);
});
