/*
 * Pins down how the product details' rules convert HTML, order pictures and merge the values of
 * the two item tables.
 */
import { fittingCars, htmlToText, mergedDescriptions, mergedFeatures, sortedPaths } from './rules';

// In the third row, the second `<br />` and the three line breaks after it make four, which shrink
// to two.
test.each([
  ['<p>یک</p><P >دو</P>', 'یک\nدو'],
  ['<ul><li class="x">سبک</li><LI>محکم</LI></ul>', '• سبک\n• محکم'],
  ['الف<br/>ب<br />\n\n\nج', 'الف\nب\n\nج'],
  ['۵&nbsp;&lt;&nbsp;۶ &amp;lt;', '۵ < ۶ &lt;'],
  ['<div><img src="a.png"></div>', ''],
  [null, ''],
])('%j reads as %j', (html, text) => {
  expect(htmlToText(html)).toBe(text);
});

test('covers come first, and the market item’s picture before an equal one', () => {
  const market = [
    { filePath: 'm2', sortOrder: 2 },
    { filePath: 'm1', sortOrder: 1 },
  ];
  const base = [
    { filePath: 'b1', sortOrder: 1 },
    { filePath: 'cover', isCover: true, sortOrder: 9 },
  ];
  // The cover wins despite its order of 9. `m1` and `b1` tie at 1 and keep their input order,
  // market first.
  expect(sortedPaths(market, base)).toEqual(['cover', 'm1', 'b1', 'm2']);
});

test('the market item’s values replace those of the platform', () => {
  const features = mergedFeatures(
    [
      { featureName: 'خودروهای سازگار', value: 'سمند، دنا,رانا' },
      { featureName: 'رنگ', value: 'مشکی' },
    ],
    [
      { featureName: 'رنگ', value: 'سفید' },
      { featureName: 'خودروهای سازگار', value: '' },
    ],
  );
  // The empty market value replaces nothing, and the replaced colour keeps its original second
  // place.
  expect(features.map(({ value }) => value)).toEqual(['سمند، دنا,رانا', 'سفید']);
  expect(fittingCars(features)).toEqual(['سمند', 'دنا', 'رانا']);

  const texts = mergedDescriptions(
    [{ fieldName: 'ShortDesc', desc: null }],
    [{ fieldName: 'ShortDesc', desc: 'کوتاه' }],
  );
  // A null text of the market item falls through to the platform's text.
  expect(texts).toEqual({ short: 'کوتاه', long: null, article: null });
});
