/*
 * Checks the price texts of ordinary lines and of sale policy lines.
 */
import { netValueTextOf, priceTextOf } from './rules';

// In the first case the empty `netAmountStr` gives way to the number 2400. The last three are sale
// policy lines: their net value is zero even with a `netAmount` of 900, and the price text '900'
// keeps its Latin digits.
test.each([
  [{ priceStr: '1,200 ریال', netAmountStr: '', netAmount: 2400 }, '۱,۲۰۰ ریال', '۲٬۴۰۰ ریال'],
  [{ priceStr: '5', amountStr: '10' }, '۵', '۱۰'],
  [{ priceStr: 'توافقی', netAmount: 900 }, 'توافقی', '۰ ریال'],
  [{ price: 900, netAmount: 900 }, 'سیاست فروش', '۰ ریال'],
  [{ priceStr: '900', redFlag: true, netAmount: 900 }, '900', '۰ ریال'],
])('%j costs %s each, %s in all', (figures, price, netValue) => {
  const line = { orderDetailId: 'line', ...figures };
  expect([priceTextOf(line), netValueTextOf(line)]).toEqual([price, netValue]);
});
