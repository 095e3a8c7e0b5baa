/*
 * Pins down the rounding, scaling and signs of amounts and quantities, from rough figures for
 * lists to exact Rial and the text of a field being typed.
 */
import { formatMoney, formatMoneyCompact, formatMoneyInput, signedAmount } from './money';
import { formatQuantity } from './quantity';
import { amountViewOf, formatRial, moneyKpi } from './rial';

// `Math.round` takes a negative half upwards, so -1234.5 becomes -1234. 1.15 is stored slightly
// below its value and shortens to 1.1, while 1.25 is exact and goes up to 1.3. The short form
// picks its scale before rounding, hence 1000 million.
test.each([
  [0, '۰', '۰'],
  [-1234.5, '-۱٬۲۳۴', '-۱٬۲۳۴'],
  [-0.4, '۰', '۰'],
  [999_999, '۹۹۹٬۹۹۹', '۹۹۹٬۹۹۹'],
  [1_150_000, '۱٬۱۵۰٬۰۰۰', '۱٫۱ میلیون'],
  [1_250_000, '۱٬۲۵۰٬۰۰۰', '۱٫۳ میلیون'],
  [999_960_000, '۹۹۹٬۹۶۰٬۰۰۰', '۱۰۰۰ میلیون'],
  [-12_345_678_901, '-۱۲٬۳۴۵٬۶۷۸٬۹۰۱', '-۱۲٫۳ میلیارد'],
  [null, '—', '—'],
  [NaN, '—', '—'],
])('%p in full and in short', (amount, full, short) => {
  expect(formatMoney(amount)).toBe(full);
  expect(formatMoneyCompact(amount)).toBe(short);
});

// Scaling starts at 100,000,000. Here the scale is corrected after rounding: 999,999,999 would be
// 1000 million, so it becomes 1 of the next scale.
test.each([
  [99_999_999, '۹۹٬۹۹۹٬۹۹۹ ریال'],
  [100_000_000, '۱۰۰ میلیون ریال'],
  [100_000_001, '≈ ۱۰۰ میلیون ریال'],
  ['۱۲۳٬۴۵۶٬۷۸۹', '≈ ۱۲۳٫۴۶ میلیون ریال'],
  [-999_999_999, '≈ -۱ میلیارد ریال'],
  [999_999_999_999, '≈ ۱ هزار میلیارد ریال'],
  ['1000000000000000', '۱٬۰۰۰ هزار میلیارد ریال'],
  [9_007_199_254_740_993n * 1000n, '≈ ۹٬۰۰۷٬۱۹۹٫۲۵ هزار میلیارد ریال'],
  ['12.5', '—'],
  ['', '—'],
])('the exact figure of %p', (amount, text) => {
  expect(formatRial(amount).text).toBe(text);
});

// Text goes straight to a bigint. A number above 2^53 - 1 may already have lost digits, so it is
// refused.
test('an amount beyond the reach of numbers keeps every digit', () => {
  expect(formatRial('-9007199254740993').fullText).toBe('-۹٬۰۰۷٬۱۹۹٬۲۵۴٬۷۴۰٬۹۹۳ ریال');
  expect(formatRial(9_007_199_254_740_993).error).toBe('مبلغ باید عدد صحیح و در محدودهٔ امن باشد.');
});

test('figures of server totals', () => {
  // Halves round away from zero here, unlike in `formatMoney`.
  expect(moneyKpi(-2.5)).toEqual({ value: '-۳', unit: 'ریال' });
  expect(moneyKpi(99_999_999.5)).toEqual({ value: '۱۰۰', unit: 'میلیون ریال' });
  expect(amountViewOf('−150,000,000')).toEqual({
    value: '-۱۵۰',
    unit: 'میلیون ریال',
    full: '-۱۵۰٬۰۰۰٬۰۰۰ ریال',
    compact: true,
  });
  expect(amountViewOf('۱۲٫۵')).toBeNull();
});

test.each([
  ['1234567', '۱٬۲۳۴٬۵۶۷'],
  ['۱۲۳۴٫۵', '۱٬۲۳۴٫۵'],
  ['12/5', '۱۲٫۵'],
  ['12.', '۱۲٫'],
  ['-500', '۵۰۰'],
  ['', ''],
])('typing %p into an amount field', (typed, shown) => {
  expect(formatMoneyInput(typed)).toBe(shown);
});

// A sign at both ends still counts as one minus.
test('the sign of a server text stands in front', () => {
  expect(['۱۲۳٬۰۰۰-', '− ۵۰۰', '-۵۰۰-', '۵۰۰', ''].map(signedAmount)).toEqual([
    '-۱۲۳٬۰۰۰',
    '-۵۰۰',
    '-۵۰۰',
    '۵۰۰',
    '',
  ]);
});

// -0.0001 rounds to zero and must lose its sign, too.
test.each([
  [1234.5, '۱٬۲۳۴٫۵'],
  [2.0004, '۲'],
  [-1500, '-۱٬۵۰۰'],
  [-0.0001, '۰'],
  [null, '—'],
  [NaN, '—'],
])('the quantity %p reads %s', (value, text) => expect(formatQuantity(value)).toBe(text));
