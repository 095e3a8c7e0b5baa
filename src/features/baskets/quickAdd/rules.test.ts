/*
 * Checks how a found item gets its starting quantity, its minimum order and its price texts, and
 * that a hidden price counts as zero rial.
 */
import { orderMinOf, priceTextOf, startQtyOf, valueTextOf } from './rules';

const ids = { ownerMarketSourceBaseItemId: 'own', marketSourceBaseItemId: 'market' };

// Zeros fall through to 1 like missing values; with 2 and 6 the start stays below the minimum.
test.each([
  [{}, 1, 1],
  [{ currentQty: 0, mrq: 0 }, 1, 1],
  [{ mrq: 6 }, 6, 6],
  [{ currentQty: 2, mrq: 6 }, 2, 6],
])('%j starts with %i and asks for at least %i', (item, start, min) => {
  expect([startQtyOf({ ...ids, ...item }), orderMinOf({ ...ids, ...item })]).toEqual([start, min]);
});

test('if the price is hidden, the value is zero, whatever the quantity', () => {
  const item = { ...ids, hasDisplayColor: true, salePrice: 900 };
  expect([priceTextOf(item), valueTextOf(item, 3)]).toEqual(['سیاست فروش', '۰ ریال']);
  expect(valueTextOf({ ...item, hasDisplayColor: false }, 3)).toBe('۲٬۷۰۰ ریال');
});
