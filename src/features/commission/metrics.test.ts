/*
 * Pins down how metrics and step results are rounded, signed and given a unit, and how titles are
 * found.
 */
import { formatDecimal, formatMetric, formatStepResult, metricLookup } from './metrics';

// -0.004 rounds to 0.00 and so loses its sign.
test.each([
  [1234567.891, '۱٬۲۳۴٬۵۶۷٫۸۹'],
  [100, '۱۰۰'],
  [-2.5, '-۲٫۵'],
  [-0.004, '۰'],
  [null, '—'],
])('%s is written %s', (value, text) => {
  expect(formatDecimal(value)).toBe(text);
});

// The code can outweigh the unit: `CommissionRate` is a ratio in spite of «ریال», so 0.02 becomes
// 2%. `SharePercent` isn't multiplied, though its unit says ratio.
test.each([
  ['SharePercent', 60, 'نسبت', '۶۰٪'],
  ['percentOfTarget', 0.6, null, '۶۰٪'],
  ['CommissionRate', 0.02, 'ریال', '۲٪'],
  ['NetSales', 0.825, 'نسبت', '۸۲٫۵٪'],
  ['X', 1500.4, 'ریال', '۱٬۵۰۰'],
  ['NetSales', 1500.4, null, '۱٬۵۰۰'],
  ['Days', 12.5, null, '۱۲٫۵'],
  ['SharePercent', null, null, '—'],
])('%s of %s in %s is %s', (code, value, unit, text) => {
  expect(formatMetric(code, value, unit)).toBe(text);
});

// The limit applies to the absolute value, so -1000.4 loses its decimals, too, while 999.5 keeps
// them.
test("a step's result is an amount from a thousand on", () => {
  expect([999.5, 1000.4, -1000.4, null].map(formatStepResult)).toEqual(['۹۹۹٫۵', '۱٬۰۰۰', '-۱٬۰۰۰', '—']);
});

// The title also loses its diacritics.
test('a metric that isn’t in the catalogue is shown by its code', () => {
  const { titleOf } = metricLookup([{ code: 'Rate', title: 'نرخِ پایهٔ فروش' }]);
  expect(['Rate', 'Days'].map(titleOf)).toEqual(['نرخ پایه فروش', 'Days']);
});
