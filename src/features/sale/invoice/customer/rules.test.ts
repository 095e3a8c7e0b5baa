/*
 * Covers the title and the grouping of mobile numbers, including missing values.
 */
import { customerTitle, groupedMobile } from './rules';

// A code of 0 is shown, while an empty one disappears together with its dash.
test.each([
  [' آریا ', 0, '۰ - آریا'],
  ['آریا', '', 'آریا'],
  ['  ', null, '—'],
])('the title of "%s" with the code %j', (name, code, title) => {
  expect(customerTitle(name, code)).toBe(title);
});

test.each([
  ['۰۹۱۲-345-6789', '۰۹۱۲ ۳۴۵ ۶۷۸۹'],
  ['9123456789', '۹۱۲۳۴۵۶۷۸۹'],
  [null, '—'],
])('the mobile number %s', (mobile, text) => {
  expect(groupedMobile(mobile)).toBe(text);
});
