/*
 * Checks how typed and stored numbers are read. The main difficulty is telling a thousands
 * separator from a decimal mark, since points and slashes can be either.
 */
import { formatMoneyInput, wholeRial } from './money';
import { parseAmount, parseNumberInput, parseQty } from './numberInput';

const NOT_A_NUMBER = { value: null, error: 'فقط عدد وارد کنید.' };

test.each([
  ['۱٬۲۵۰٬۰۰۰', { value: 1_250_000 }],
  ['1,250.5', { value: 1250.5 }],
  ['۱۲/۵', { value: 12.5 }],
  ['١٢٫٧٥', { value: 12.75 }],
  ['12.', { value: 12 }],
  ['  ', { value: null }],
  ['.5', NOT_A_NUMBER],
  ['-5', NOT_A_NUMBER],
  ['1.2.3', NOT_A_NUMBER],
])('%p is read as %p', (typed, reading) => {
  expect(parseNumberInput(typed)).toEqual(reading);
});

test('a whole number has no decimals', () => {
  expect(parseNumberInput('1.5', 0)).toEqual({ value: null, error: 'عدد اعشاری مجاز نیست.' });
});

// Everything but digits is dropped, even a point or a minus sign: "12.5" gives 125. 400 nines
// overflow to Infinity, which gives null.
test.each([
  ['۱٬۲۰۰', 1200],
  ['٣٤', 34],
  ['12.5', 125],
  ['-3', 3],
  ['دوازده', null],
  ['9'.repeat(400), null],
])('the quantity typed as %s is %s', (text, qty) => {
  expect(parseQty(text)).toBe(qty);
});

const NO_DECIMALS = { value: null, error: 'عدد اعشاری مجاز نیست.' };

// Separators count as thousands only if one to three digits are followed by full groups of three.
// "1250000.000" begins with seven digits, so its zeros are decimals, and `parseAmount` removes
// them. The date becomes "1403.05.06", which has two points and is refused.
test.each([
  ['5/000/000', { value: 5_000_000 }],
  ['5.000.000', { value: 5_000_000 }],
  ['5,000,000', { value: 5_000_000 }],
  ['\u2066۵٬۰۰۰٬۰۰۰\u2069 ریال', { value: 5_000_000 }],
  ['۵۰/۰۰۰', { value: 50_000 }],
  ['1,250,000.00', { value: 1_250_000 }],
  ['1250000.000', { value: 1_250_000 }],
  ['1,234,567.5', NO_DECIMALS],
  ['1.5', NO_DECIMALS],
  ['5,000,000 تومان', NOT_A_NUMBER],
  ['1403/05/06', NOT_A_NUMBER],
  ['', { value: null }],
])('the amount typed as %p is read as %p', (text, reading) => {
  expect(parseAmount(text)).toEqual(reading);
});

// Decimals are cut off, not rounded. The number 123.456 must be truncated before it becomes text,
// or it would read as 123 thousand.
test.each([
  [1_234_567.5, '1234567'],
  [123.456, '123'],
  [0, '0'],
  ['5000000.00', '5000000'],
  ['۱۵۰۰٫۵', '1500'],
  [null, ''],
])('the stored amount %p starts its field as %p', (amount, whole) => {
  expect(wholeRial(amount)).toBe(whole);
});

test('an amount can be typed with slashes between the thousands, as on paper', () => {
  // Feeds each key into the text shown so far. "5/00" still looks like a decimal; the third zero
  // turns it into 5,000.
  const shown = [...'5/000/000/000'].reduce((text, key) => formatMoneyInput(text + key), '');
  expect(shown).toBe('۵٬۰۰۰٬۰۰۰٬۰۰۰');
});
