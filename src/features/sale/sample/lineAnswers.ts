/*
 * Registers the development answers for order lines, warehouse allocation and the item catalogue.
 * A handler finds its order or line through the helpers in states, and those that change something
 * insist on a draft. Quantities are changed through allocation, which keeps the warehouse shares,
 * the allocated total and the discount in step. The handlers change the shared order objects in
 * place, so later answers see the result.
 */
import { DevFixtureRefusal, lastSegment, refuse, registerDevFixture } from '@/core/server/devFixtures';
import { itemTypeFor } from '@/core/server/itemKinds';
import { suppliers } from '@/features/sampleBusiness/businesses';
import { goods, services } from '@/features/sampleBusiness/goods';
import { matchesWords, pageAnswer } from '@/features/sampleBusiness/grid';
import { sampleId } from '@/features/sampleBusiness/ids';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { freshNumber } from '@/features/sampleBusiness/living/living';
import { newPrices } from '@/features/sampleBusiness/living/priceBook';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import type { LineField } from '../invoice/lines/service';
import type { Assignment, BulkAllocation } from '../invoice/service';
import { allocate, freeStock, setQty, sharesOf } from './allocation';
import type { Paging } from './calls';
import { linesAnswerOf } from './invoices';
import { customerItemSales } from './itemSales';
import { draftLineOf, draftOf, findLine } from './states';

/**
 * Goods and services share one list, so an item id is looked up the same way for both kinds.
 */
const ITEMS = [...goods, ...services];
/** The only item without a base price. */
const UNPRICED = goods[1];

/**
 * Registers adding, editing and deleting a line. All three refuse an order that is no longer a
 * draft.
 */
export function registerLines(): void {
  registerDevFixture<{ ownerMarketSourceBaseItemId: string; orderQty: number }>(
    'sal',
    'POST',
    'order/*',
    (body, path) => {
      const order = draftOf(lastSegment(path));
      const good = ITEMS.find(item => item.ownerMarketSourceBaseItemId === body.ownerMarketSourceBaseItemId);
      if (!good) throw new DevFixtureRefusal(404);
      // An item gets at most one line here. Posting 3 and then 2 of the same item gives one line
      // with 5, because the new line starts at 0 and the quantity is added below.
      if (!order.lines.some(line => line.good === good)) {
        const orderDetailId = sampleId('orderLine', freshNumber());
        order.lines.push({
          orderDetailId,
          good,
          qty: 0,
          assignmentQty: 0,
          price: good.salePrice,
          discount: 0,
        });
      }
      const line = order.lines.find(each => each.good === good)!;
      // Going through setQty allocates a service at once, while a new line of goods stays
      // unallocated until warehouses are assigned.
      setQty(line, line.qty + body.orderQty);
      return linesAnswerOf(order);
    },
  );
  registerDevFixture<{ orderDetailId: string } & Partial<Record<LineField, number>>>(
    'sal',
    'PUT',
    'order/orderDetail',
    body => {
      const { line } = draftLineOf(body.orderDetailId);
      // A field that is missing from the body keeps its present value, so a request may change
      // just one of them.
      const { orderQty = line.qty, price = line.price, discount = line.discount } = body;
      if (orderQty < line.good.minimumOrder) refuse('تعداد از حداقل سفارش کمتر است.');
      // The limit is the allocated value at the new price, not the ordered value: with 4 of 10
      // allocated at 100, the discount may be at most 400.
      if (discount > line.assignmentQty * price) refuse('تخفیف از ارزش ردیف بیشتر است.');
      // Price and discount are stored first because setQty caps the discount of goods with the
      // line's price. Both checks come earlier still, so a refused edit changes nothing.
      setQty(Object.assign(line, { price, discount }), orderQty);
      return null;
    },
  );
  registerDevFixture('sal', 'DELETE', 'order/orderDetail', ({ orderDetailId }) => {
    const { order, line } = draftLineOf(orderDetailId);
    order.lines = order.lines.filter(each => each !== line);
    return null;
  });
}

export function registerAllocation(): void {
  registerDevFixture('sal', 'GET', 'order/orderWarehouseInv/*', (_, path) => {
    // Uses findLine, not draftLineOf, so the stock can be read for an order in any state.
    const { line } = findLine(lastSegment(path));
    // For a draft or proforma sale, the free stock already excludes this line's own share. With 10
    // in stock and 4 held by this line alone, the answer is qty 6 and assignmentQty 4.
    return warehouses.map(({ warehouseId, warehouseName }) => ({
      warehouseId,
      warehouseName,
      qty: freeStock(line, warehouseId),
      assignmentQty: sharesOf(line).get(warehouseId),
    }));
  });
  // Answers with the accepted quantity, which can be lower than the requested one.
  registerDevFixture<Assignment>('sal', 'POST', 'assignment', ({ orderDetailId, warehouseId, qty }) =>
    allocate(draftLineOf(orderDetailId).line, warehouseId, qty),
  );
  registerDevFixture<BulkAllocation>(
    'sal',
    'POST',
    'assignment/multilist',
    ({ orderHeaderId, assignmentRows }) => {
      const { lines } = draftOf(orderHeaderId);
      // Ranges are handled in the given order, so an earlier one has first claim on the free
      // stock.
      for (const { warehouseId = '', fromRowNumber, toRowNumber } of assignmentRows) {
        // Row numbers start at 1 and include both ends: rows 2 to 4 become slice(1, 4). The
        // Math.max matters for row 0, since a start of -1 would count from the end of the list.
        // Each line asks for its whole quantity, and allocate cuts that down to what is possible.
        lines
          .slice(Math.max(fromRowNumber - 1, 0), toRowNumber)
          .forEach(line => allocate(line, warehouseId, line.qty));
      }
      return null;
    },
  );
}

export function registerCatalogue(): void {
  registerDevFixture<Paging & { searchString: string; itemType: string }>(
    'inv',
    'POST',
    'msbiomsbi',
    body => {
      // The kind must match exactly, while the search words are tried on part number and name.
      const found = ITEMS.filter(
        ({ kind, partNumber, name }) =>
          itemTypeFor(kind) === body.itemType && matchesWords(body.searchString, [partNumber, name]),
      ).map(item => ({
        ownerMarketSourceBaseItemId: item.ownerMarketSourceBaseItemId,
        marketSourceBaseItemId: item.marketSourceBaseItemId,
        partNumber: item.partNumber,
        baseItemName: item.name,
        display: `${item.partNumber} | ${item.name}`,
        salePrice: item.salePrice,
        mrq: item.minimumOrder,
        hasDisplayColor: item.isSalePolicy,
      }));
      return pageAnswer(found, body.pageNumber, body.pageSize);
    },
  );
  // Answers null if either the item or the customer is unknown.
  registerDevFixture('sal', 'POST', 'report/itemCustomerSalesAnalytics', ({ partId, ownerNetworkId }) => {
    const good = ITEMS.find(item => item.ownerMarketSourceBaseItemId === partId);
    const customer = findCustomer(ownerNetworkId);
    return good && customer ? customerItemSales(good, customer) : null;
  });
  // A newly set price wins over the item's own, even for the unpriced item. The `??` also lets a
  // new price of 0 through.
  registerDevFixture('inv', 'GET', 'omsbi', () => ({
    list: ITEMS.map(item => ({
      itemNumber: item.ownerMarketSourceBaseItemId,
      salePrice:
        newPrices().get(item.ownerMarketSourceBaseItemId) ?? (item === UNPRICED ? 0 : item.salePrice),
    })),
  }));
  registerDevFixture('buz', 'GET', 'ownerSource', () =>
    suppliers
      .filter(({ isActive }) => isActive)
      .map(({ ownerSourceId, businessName, detailCode }) => ({
        ownerSourceId,
        ownerSourceName: businessName,
        detailCode,
      })),
  );
}
