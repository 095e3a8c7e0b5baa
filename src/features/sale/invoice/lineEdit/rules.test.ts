/*
 * Checks which typed values of a line are sent, in what order, and which quantities are refused.
 */
import { lineChanges, type LineTexts, qtyError } from './rules';

/**
 * The stored 50 Rial are 5 percent of the allocated 1000, so typing '5' changes nothing, while
 * '12.5' becomes 125.
 */
const line = { orderDetailId: '1', qty: 2, price: 500, discount: 50, assignmentAmt: 1_000 };
/**
 * Turns each change into a text such as 'price 600', so the comparison covers the order too.
 */
const sent = (...args: Parameters<typeof lineChanges>) =>
  lineChanges(...args).map(({ field, value }) => `${field} ${value}`);

test.each<[string, LineTexts, string[]]>([
  ['nothing touched, with 50 Rial stored', {}, []],
  ['the same values typed again, or nothing', { orderQty: '2', price: '', discount: '5' }, []],
  [
    'all three',
    { discount: '12.5', price: '600', orderQty: '3' },
    ['orderQty 3', 'price 600', 'discount 125'],
  ],
])('what is sent for %s', (_, texts, changes) => {
  expect(sent(line, texts, false)).toEqual(changes);
});

test('a locked price, and a discount before any allocation, are never sent', () => {
  expect(sent({ ...line, assignmentAmt: 0 }, { price: '600', discount: '10' }, true)).toEqual([]);
});

test('a quantity below 1 is an error, an empty one counts as unchanged', () => {
  expect(['0', '', '1'].map(orderQty => !!qtyError({ orderQty }))).toEqual([true, false, false]);
});
