/*
 * Answers the proforma list request with orders from the sample business. The seed ids and the
 * returned ones among them are fixed at registration, while the order book is read again on each
 * request. The last seeds play the returned proformas, and `rowOf` turns each matching order into
 * the row that the screens expect.
 */
import { NEXT_DEV_FIXTURE, registerDevFixture } from '@/core/server/devFixtures';
import { PROFORMA_STATE_ID } from '@/core/server/orderStates';
import { seller } from '@/features/sampleBusiness/businesses';
import { allOrders, type LivingOrder, totalsOf } from '@/features/sampleBusiness/living/orderBook';
import { orders } from '@/features/sampleBusiness/orders';

import type { OrderSummaryRow } from './rules';

/** Why sellers took their proformas back; one of them gave no reason. */
const RETURN_REASONS = [
  'موجودی «لنت ترمز جلو» کافی نیست؛ لطفاً تعداد را به ۴ دست کاهش دهید یا تا رسیدن بار بعدی صبر کنید.',
  '',
  'قیمت‌ها از امروز تغییر کرده است.',
];

export function registerProformasDevFixtures(): void {
  const seeds = orders
    .filter(({ kind, state }) => kind === 'sale' && state === 'proforma')
    .map(({ orderHeaderId }) => orderHeaderId);
  // Reasons are paired with ids by position: with five seeds, the third, fourth and fifth get
  // reasons 0, 1 and 2. With only two seeds, both are returned and the last reason goes unused. An
  // id outside this list has index -1, which gives an undefined reason.
  const returnedIds = seeds.slice(-RETURN_REASONS.length);

  registerDevFixture(
    'sal',
    'GET',
    `order/orderConfirmdList/${PROFORMA_STATE_ID}`,
    (_body, _path, { params, shopId }) => {
      // Without the flag, the same address reads sales that are being prepared.
      if (!params.has('isRejected')) return NEXT_DEV_FIXTURE;
      // Query parameters arrive as text, so the flag is compared with a word; another value counts
      // as false.
      const wantsReturned = params.get('isRejected') === 'true';
      // Every sample buyer sees the seeded proformas besides its own, so that no list is empty.
      const list = allOrders()
        .filter(({ state }) => state === 'proforma')
        .filter(({ orderHeaderId, customer }) => seeds.includes(orderHeaderId) || customer?.shopId === shopId)
        .filter(({ orderHeaderId }) => returnedIds.includes(orderHeaderId) === wantsReturned)
        .map(order => ({
          ...rowOf(order),
          editStateBackDesc: RETURN_REASONS[returnedIds.indexOf(order.orderHeaderId)],
        }));
      return { list };
    },
  );
}

/**
 * Merges the discounts of the lines and of the header into one figure, e.g. 300 and 200 become
 * 500. An order without a customer leaves both warehouse fields undefined.
 */
function rowOf(order: LivingOrder): OrderSummaryRow {
  const { allocated, lineDiscounts, headerDiscount, net, vat, payable } = totalsOf(order);
  return {
    orderHeaderId: order.orderHeaderId,
    poNo: order.number,
    sellerBusinessName: seller.businessName,
    insertDate: order.insertDate,
    itemCount: order.lines.length,
    totalNetAmt: allocated,
    totalDiscount: lineDiscounts + headerDiscount,
    vat,
    totalNetAssignmentPayableAmt: payable,
    totalNetAssignmentAmt: net,
    warehouseCity: order.customer?.city,
    warehouseAddress: order.customer?.address,
  };
}
