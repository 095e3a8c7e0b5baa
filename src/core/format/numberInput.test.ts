import { parseNumberInput, parseQty } from './numberInput';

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
