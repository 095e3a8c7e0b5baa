/*
 * Answers the order requests from sample data during development: the list, the state history and
 * the items. The list depends on which shop asks, while the other two find their order by the id
 * that ends the path. Living and archived orders are joined in both cases.
 */
import { lastSegment, registerDevFixture } from '@/core/server/devFixtures';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { allOrders, type LivingOrder, orderOf } from '@/features/sampleBusiness/living/orderBook';

import type { OrderListRequest } from './listRequest';
import { type OrderKind, type OrderTrackingRow, REQUEST_KIND } from './rules';
import { archivedSales } from './sample/archive';
import { listAnswer } from './sample/listAnswer';
import { buyersRowOf, historyOf, itemsOf, trackingRowOf } from './sample/records';

export function registerOrdersDevFixtures(): void {
  registerDevFixture<OrderListRequest>(
    'sal',
    'POST',
    'order/orderStateSellerList',
    (request, _, { shopId }) => {
      // Any request kind other than purchase is treated as a sale.
      const kind = request.requestKind === REQUEST_KIND.purchase ? 'purchase' : 'sale';
      return listAnswer(rowsSeenBy(shopId, kind), request);
    },
  );
  registerDevFixture('sal', 'GET', 'order/stateHistory/*', (_, path) => ({ list: historyOf(orderAt(path)) }));
  registerDevFixture('sal', 'GET', 'order/orderConfirmdListDetail/*', (_, path) => itemsOf(orderAt(path)));
}

/**
 * A shop found in the customer book is a buyer and sees only orders in which it is the customer,
 * as purchases; its list of sales is empty. Any other shop sees all orders of the asked kind.
 */
function rowsSeenBy(shopId: string, kind: OrderKind): OrderTrackingRow[] {
  const everything = [...allOrders(), ...archivedSales()];
  const isBuyer = findCustomer(shopId) !== undefined;
  if (!isBuyer) return everything.filter(order => order.kind === kind).map(trackingRowOf);
  // `?.` lets orders without a customer fail the comparison instead of throwing.
  return kind === 'purchase'
    ? everything.filter(({ customer }) => customer?.shopId === shopId).map(buyersRowOf)
    : [];
}

function orderAt(path: string): LivingOrder {
  const id = lastSegment(path);
  // The archive is searched first; an id that isn't in it is left to `orderOf`.
  return archivedSales().find(({ orderHeaderId }) => orderHeaderId === id) ?? orderOf(id);
}
