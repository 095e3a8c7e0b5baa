/*
 * Checks the path of a price from typed text to the saved patch, and the words and comparisons
 * shown along the way.
 */
import type { ProductRow } from '../rules';
import { amountInWords } from './amountInWords';
import { impactLines } from './impact';
import { buildPatch, formOf } from './rules';
import { salePriceText, timesThousand } from './salePriceText';

/**
 * There is no batch size, and the saves below still pass, so a pack field that was empty may stay
 * so.
 */
const row: ProductRow = { itemNumber: 'item', salePrice: 1000, showPrice: 'all', mrq: 2, cartonQty: 24 };
const form = formOf(row);

test('a save sends only what has changed', () => {
  // A third has endless decimals, yet an untouched form must not count as a change.
  const third: ProductRow = { ...row, salePrice: 100_000 / 3 };
  expect(buildPatch(third, formOf(third), 'goods')).toEqual({ errors: {}, patch: null });
  // '1000.0' equals the old price, so only the carton quantity is sent.
  expect(buildPatch(row, { ...form, salePrice: '1000.0', cartonQty: '۱۲' }, 'goods').patch).toEqual({
    ownerMarketSourceBaseItemId: 'item',
    cartonQty: 12,
  });
  // Services have no pack fields, so the unreadable one causes no error.
  expect(buildPatch(row, { ...form, mrq: 'x', displayPrice: 'none' }, 'service').patch).toEqual({
    ownerMarketSourceBaseItemId: 'item',
    displayPrice: 'none',
  });
});

test('nothing is sent if one field has an error', () => {
  // The valid new price is held back too; a field that had a value can't be emptied.
  expect(buildPatch(row, { ...form, salePrice: '1200', mrq: '' }, 'goods')).toEqual({
    errors: { mrq: 'مقدار را وارد کنید.' },
    patch: null,
  });
});

// One slash is a decimal point, but several separate thousands. '1.2.3' fits neither reading, so
// it stays unmultiplied.
test.each([
  ['۱٬۲۵۰', '1250', '1250000'],
  ['۱۲٫۵', '12.5', '12500'],
  ['12/34', '12.34', '12340'],
  ['5/000/000', '5.000.000', '5000000000'],
  ['0.5 ریال', '0.5', '500'],
  ['1.2.3', '1.2.3', '1.2.3'],
  ['', '', ''],
])('the typed price %p becomes %p, and times a thousand %p', (typed, kept, thousandfold) => {
  expect(salePriceText(typed)).toBe(kept);
  expect(timesThousand(kept)).toBe(thousandfold);
});

test.each([
  [0, 'صفر ریال'],
  [15, 'پانزده ریال'],
  [110, 'صد و ده ریال'],
  [1001, 'هزار و یک ریال'],
  [1_001_000, 'یک میلیون و هزار ریال'],
  [1_250_000, 'یک میلیون و دویست و پنجاه هزار ریال'],
  [1e12, 'یک هزار میلیارد ریال'],
  [100_000_000_000_000_980, 'صد میلیون میلیارد و نهصد و هشتاد ریال'],
  [2.5, 'سه ریال'],
  [-1500, 'منفی هزار و پانصد ریال'],
  [-0.4, 'صفر ریال'],
  [Infinity, ''],
])('%p in words', (amount, words) => {
  expect(amountInWords(amount)).toBe(words);
});

test('a new price is compared with the current one and the purchase prices', () => {
  const bought = { ...row, averagePrice: { prc: 1000 }, lastPrice: { prc: 800 } };
  expect(impactLines(900, bought)).toEqual([
    { text: 'کاهش: ۱۰۰ ریال · نسبت به قیمت فعلی: ۱۰٪', isLoss: false },
    { text: 'زیان ۱۰٪ نسبت به میانگین خرید · سود ۱۲٫۵٪ نسبت به آخرین خرید', isLoss: true },
  ]);
  // A current price of 0 and no purchase prices leave nothing to compare.
  expect(impactLines(900, { salePrice: 0 })).toEqual([]);
  // 63.75 percent: an exact half is rounded up.
  expect(impactLines(145_000, { salePrice: 400_000 })[0].text).toContain('۶۳٫۸٪');
});
