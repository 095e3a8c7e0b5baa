/*
 * Checks the cart's rules: short stories of events are folded over an empty cart, and separate
 * tests cover the total, the purchase price and the notes.
 */
import {
  addToCart,
  applyCartEvent,
  approximateTotal,
  cartNoteFor,
  hasPurchasePrice,
  setPurchasePrice,
} from './cart';

const product = { product_id: 'p', name: 'لنت', min_order_qty: 6, unit_price_rial: 120_000 };

// 'add 1' is raised to the minimum of 6, and 'add 0' still adds 1, which makes 7. 'more' is no
// known action, so it counts as adding: 8 + 2 = 10.
test.each([
  ['add 1', [6]],
  ['add 1, add 0', [7]],
  ['add 10, set 2', [6]],
  ['set 9', [9]],
  ['add 8, set 0', []],
  ['add 8, remove 0, remove 0', []],
  ['more 8, more 2', [10]],
])('with a minimum of 6: %s', (story, quantities) => {
  const events = story
    .split(', ')
    .map(step => ({ action: step.split(' ')[0], qty: Number(step.split(' ')[1]), product }));
  expect(events.reduce(applyCartEvent, []).map(({ qty }) => qty)).toEqual(quantities);
});

test('a line without a price adds nothing to the total, and 0 is a purchase price', () => {
  // Product q has no price, so the total is 6 × 120,000 = 720,000.
  const lines = addToCart(addToCart([], product, 6), { product_id: 'q', name: '' }, 2);
  expect(approximateTotal(lines)).toBe(720_000);
  expect([lines, setPurchasePrice(lines, 'q', 0)].map(hasPurchasePrice)).toEqual([false, true]);
});

test('the note about a change says what was done', () => {
  expect(['add', 'set', 'remove'].map(action => cartNoteFor({ action, product, qty: 10 }))).toEqual([
    '۱۰ عدد لنت به سبد اضافه شد.',
    'تعداد لنت در سبد ۱۰ شد.',
    'لنت از سبد حذف شد.',
  ]);
});
