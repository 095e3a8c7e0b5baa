/*
 * Builds the payments that the payment book starts with. The ids of the partly paid orders are
 * picked once, at module load, from the seeded orders. The payments themselves point at the order
 * book's own objects, because `paymentsOf` compares orders by identity, so each reset needs new
 * payments for the new orders.
 */
import { banks } from '../banks';
import { pickBy, wholeBy } from '../chance';
import { serverTime } from '../days';
import { sampleId } from '../ids';
import { orders } from '../orders';
import { allOrders, totalsOf } from './orderBook';
import type { LivingPayment } from './paymentBook';

/**
 * The shares add up to 0.8 and amounts are rounded down to 100,000 Rial, so a part stays unpaid: a
 * payable of 12,345,678 gives 1,200,000 in cash.
 */
const SHARES = { cash: 0.1, pos: 0.15, voucher: 0.25, cheque: 0.3 };
const METHODS = ['cash', 'pos', 'voucher', 'cheque'] as const;
const PART_PAID = new Set(
  orders
    .filter(({ kind, invoiceNo }) => kind === 'sale' && invoiceNo)
    .filter((_, place) => place % 2 === 0)
    .map(({ orderHeaderId }) => orderHeaderId),
);

/** Every second seeded invoice is partly paid, with one payment of each method. */
export function seedPayments(): LivingPayment[] {
  return allOrders()
    .filter(order => PART_PAID.has(order.orderHeaderId))
    .flatMap(order =>
      METHODS.map((method, place) => {
        // Four methods fit into the last digit, so seeds of different orders never meet: order
        // 14060 gets 140600 to 140603.
        const seed = order.number * 10 + place;
        const isPaper = method === 'cheque' || method === 'voucher';
        return {
          paymentId: sampleId(method === 'cheque' ? 'cheque' : 'receipt', seed),
          order,
          method,
          amount: Math.floor((totalsOf(order).payable * SHARES[method]) / 100_000) * 100_000,
          insertDate: order.steps[order.steps.length - 1].at,
          number: method === 'cash' ? '' : String(wholeBy(seed, 100_000, 999_999)),
          bankName: method === 'cash' ? '' : pickBy(seed, banks).bankName,
          dueDate: method === 'cheque' ? serverTime(-wholeBy(seed, 10, 90), '00:00') : null,
          description: '',
          imagePaths: isPaper ? [`papers/${method === 'cheque' ? 'cheque' : 'slip'}-${seed}.svg`] : [],
        };
      }),
    );
}
