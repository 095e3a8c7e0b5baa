/*
 * Pins down the pure rules of the cardex: presets and ranges of days, the texts of amounts and
 * times, and the matching of a product between the two modes. The current moment is passed in as
 * an argument, so the results don't depend on the day of the run.
 */
import { matchProductAcrossModes, toProductOptions } from './products';
import {
  amountText,
  dateRangeError,
  presetDates,
  presetOf,
  rowTimeText,
  toIsoDay,
  WHOLE_YEAR,
} from './rules';

test('a preset counts calendar days back, and is recognised on that day only', () => {
  // Months count from 0, so this is 15 May. Going back 30, 31 and 29 days, as 2024 is a leap year,
  // makes 90 and lands on 15 February; the late hour must not matter.
  const now = new Date(2024, 4, 15, 23, 30);
  const range = presetDates('days90', now);
  expect([range.from, range.to].map(toIsoDay)).toEqual(['2024-02-15', '2024-05-15']);
  expect(presetOf(range, now)).toBe('days90');
  // A day later the preset would start on 16 February, so the stored range no longer matches it.
  expect(presetOf(range, new Date(2024, 4, 16))).toBeNull();
  expect(presetOf({ ...range, to: null }, now)).toBeNull();
  expect(presetOf(WHOLE_YEAR, now)).toBe('all');
});

test('a range is wrong only when it ends on an earlier day', () => {
  // Noon is later than the midnight that starts the same day, so comparing moments instead of days
  // would wrongly reject the first range.
  const from = new Date(2024, 4, 15, 12);
  expect(dateRangeError({ from, to: new Date(2024, 4, 15) })).toBeUndefined();
  expect(dateRangeError({ from, to: new Date(2024, 4, 14) })).toBeDefined();
});

// The server's text wins over the number, and an empty text falls back to it. Zero is a real
// amount, unlike null.
test.each([
  [{ quantity: 12, quantityStr: '12.5' }, '۱۲.۵'],
  [{ quantity: -1234.56789 }, '-۱٬۲۳۴٫۵۶۷۸۹'],
  [{ quantity: 0, quantityStr: '' }, '۰'],
  [null, '—'],
])('the amount %j reads %s', (amount, text) => expect(amountText(amount)).toBe(text));

test('only times with two-digit hours and minutes are shown', () => {
  expect(['09:05', '9:05', '09:05:00'].map(timeStr => rowTimeText({ timeStr }))).toEqual(['۰۹:۰۵', '', '']);
});

describe('the items of the other mode', () => {
  // `false` asks for the batch ids, so the first item, which has only the other id, is dropped.
  const options = toProductOptions(
    [
      { ownerMarketSourceBaseItemId: 'no batch', partNumber: 'AB-1', baseItemName: 'کمک' },
      {
        purchaseOwnerMarketSourceBaseItemId: 'first',
        partNumber: 'AB-1',
        baseItemName: 'لنت',
        display: 'لنت جلو',
      },
      {
        purchaseOwnerMarketSourceBaseItemId: 'second',
        partNumber: 'AB-1',
        baseItemName: 'کمک',
        sourceName: 'آذر',
      },
    ],
    false,
  );

  test('need that mode’s id, and get a label', () => {
    expect(options.map(({ label }) => label)).toEqual(['لنت جلو', 'AB-1 / کمک / آذر']);
  });

  // The first case matches despite letter case, a Persian digit and Arabic letter forms. The third
  // has no name, so the name isn't compared, and its empty brand picks the item without one.
  test.each([
    ['ab-۱', 'كمك', 'آذر', 'second', 'ab-۱'],
    ['AB-1', 'کمک', 'سپند', undefined, 'AB-1'],
    ['AB-1', '', '', 'first', 'AB-1'],
    ['AB-1', 'دیسک', '', undefined, 'AB-1'],
    ['', 'لنت', '', undefined, 'لنت'],
  ])(
    '"%s", "%s" by "%s" is found as %s, or searched for by "%s"',
    (...[code, name, brand, value, search]) => {
      const found = matchProductAcrossModes({ partNumber: code, baseItemName: name, brand }, options);
      expect([found.match?.value, found.search]).toEqual([value, search]);
    },
  );
});
