/*
 * Pins two rules: a brand is cut from a name only if it is that product's own, and a null quantity
 * has no stock label.
 */
import { shownNameOf, stockOf } from './rules';

test('a name loses only its own brand', () => {
  const names = ['پایا', 'آرمان', null].map(brand =>
    shownNameOf({ product_id: '', name: 'لنت — پایا', brand }),
  );
  expect(names).toEqual(['لنت', 'لنت — پایا', 'لنت — پایا']);
});

test('stock is low up to five', () => {
  expect([null, 0, 5, 6].map(qty => stockOf(qty)?.tone)).toEqual([undefined, 'danger', 'warning', 'success']);
});
