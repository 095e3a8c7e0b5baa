/*
 * Registers sample answers for the sale requests on buyers, invoices and invoice changes, and
 * calls the helpers that register those for lines, allocation and the catalogue. The handlers work
 * on shared sample books of customers and orders instead of fixed replies. An order opened or
 * changed by one request is thus the same object that later requests read. Side facts such as
 * customer changes, the supplier and the purchase number are kept in the order's notes.
 */
import { lastSegment, NEXT_DEV_FIXTURE, refuse, registerDevFixture } from '@/core/server/devFixtures';
import { orderCategoryFor } from '@/core/server/itemKinds';
import { suppliers } from '@/features/sampleBusiness/businesses';
import { serverNow } from '@/features/sampleBusiness/days';
import { matchesWords, pageAnswer } from '@/features/sampleBusiness/grid';
import { sampleId } from '@/features/sampleBusiness/ids';
import { allCustomers, findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { freshNumber } from '@/features/sampleBusiness/living/living';
import { allOrders, openSale, orderOf, totalsOf } from '@/features/sampleBusiness/living/orderBook';

import type { NewBuyerBody, NewInvoiceBody } from './buyers/rules';
import type { PurchaseOrder } from './invoice/service';
import type { ReportRequest } from './printing';
import { type BuyerChange, type OrderStateChange, PENDING_STATE_ID } from './rules';
import { buyerEntry, passerBy, registerBuyer } from './sample/buyers';
import type { Paging } from './sample/calls';
import {
  headerOf,
  linesAnswerOf,
  notesOf,
  openSampleSales,
  summaryOf,
  totalsAnswerOf,
} from './sample/invoices';
import { registerAllocation, registerCatalogue, registerLines } from './sample/lineAnswers';
import { printOf } from './sample/prints';
import { changeOrderState, draftOf } from './sample/states';

export function registerSaleDevFixtures(): void {
  openSampleSales();
  registerBuyers();
  registerInvoices();
  registerInvoiceChanges();
  registerLines();
  registerAllocation();
  registerCatalogue();
}

function registerBuyers(): void {
  // A function rather than a list, so the customer book is read at each request and not once at
  // registration.
  const ofType = (legalType: number) => allCustomers().filter(customer => customer.legalType === legalType);

  registerDevFixture<Paging & { legalType: number; searchText: string | null }>(
    'shop',
    'POST',
    'buyer/lov/search',
    body => {
      // The words are matched against the business name, the detail code, the person's names and
      // the mobile number. `detailCode` is turned into text first.
      const found = ofType(body.legalType).filter(({ businessName, detailCode, person }) =>
        matchesWords(body.searchText, [
          businessName,
          String(detailCode),
          person.firstName,
          person.lastName,
          person.mobileNumber,
        ]),
      );
      return pageAnswer(found.map(buyerEntry), body.pageNumber, body.pageSize);
    },
  );
  // The legal type is the end of the path: `buyer/lov/2` lists the companies.
  registerDevFixture('shop', 'GET', 'buyer/lov/*', (_, path) => ({
    list: ofType(Number(lastSegment(path))).map(buyerEntry),
  }));
  // Every new buyer gets the same sample warehouse id; only the shop id comes from the
  // registration.
  registerDevFixture<NewBuyerBody>('shop', 'POST', 'buyer', body => ({
    shopNetworkId: registerBuyer(body).shopNetworkId,
    warehouseId: sampleId('warehouse', 999),
  }));
}

function registerInvoices(): void {
  // One route serves two uses. With an `orderHeaderId` it returns that order whatever its kind or
  // state; without one it lists the draft sales of the requested category.
  registerDevFixture(
    'sal',
    'GET',
    `order/orderConfirmdList/${PENDING_STATE_ID}`,
    ({ orderHeaderId, category }) => ({
      list: allOrders()
        .filter(order =>
          orderHeaderId
            ? order.orderHeaderId === orderHeaderId
            : order.kind === 'sale' &&
              order.state === 'draft' &&
              orderCategoryFor(order.itemKind) === category,
        )
        .map(summaryOf),
    }),
  );
  registerDevFixture('sal', 'GET', 'order/orderHeaderId/*', (_, path) =>
    headerOf(orderOf(lastSegment(path))),
  );
  registerDevFixture('sal', 'GET', 'order/orderHeaderListSummery/*', (_, path) =>
    linesAnswerOf(orderOf(lastSegment(path))),
  );
  // Answers only for the history of order headers. For other tables it returns `NEXT_DEV_FIXTURE`
  // instead of an answer of its own.
  registerDevFixture('cor', 'POST', 'auditLog/history', ({ tableName, referenceId }) =>
    tableName === 'OrderHeaders' ? { list: notesOf(orderOf(referenceId)).customerChanges } : NEXT_DEV_FIXTURE,
  );
  registerDevFixture<ReportRequest>('user', 'POST', 'report', printOf);

  registerDevFixture<NewInvoiceBody>('sal', 'POST', 'order', body => {
    // A body without a buyer id is a walk-in sale, so a customer is made from the body itself.
    const customer = body.ownerNetworkId ? findCustomer(body.ownerNetworkId) : passerBy(body);
    // An unknown buyer and an inactive one are refused with the same message, before any order is
    // opened.
    if (!customer?.isActive) refuse('این مشتری غیرفعال است.');
    // Stays undefined if no supplier has the requested id, and the order then counts as `Direct`,
    // not `Pull`.
    const pullSource = suppliers.find(({ ownerSourceId }) => ownerSourceId === body.requestedOwnerSourceId);
    // The body's own `isFaceToFace` isn't used, since it is true even for shipped goods. The
    // warehouse decides: 'w' means shipping, while null, missing or empty text means delivery in
    // person with no warehouse.
    const order = openSale({
      customer,
      itemKind: body.category === orderCategoryFor('service') ? 'service' : 'goods',
      origin: pullSource ? 'Pull' : 'Direct',
      warehouseId: body.warehouseId || null,
      isInPersonDelivery: !body.warehouseId,
    });
    notesOf(order).pullSource = pullSource;
    // The list with one header is the shape from which `createInvoice` takes the new id.
    return { list: [{ orderHeaderId: order.orderHeaderId }] };
  });
}

function registerInvoiceChanges(): void {
  registerDevFixture<OrderStateChange>('sal', 'PUT', 'order/orderStateChange', body => {
    changeOrderState(body);
    return null;
  });
  // A missing description counts as empty, so such a request clears the stored one.
  registerDevFixture('sal', 'PUT', 'order', ({ orderHeaderId, factorDescription = '' }) => {
    orderOf(orderHeaderId).description = factorDescription;
    return null;
  });
  registerDevFixture<{ orderHeaderId: string; leakage: number | null }>(
    'sal',
    'PUT',
    'order/orderUpdateBySeller',
    ({ orderHeaderId, leakage }) => {
      // With a null leakage, nothing is changed and the request only reads the current totals.
      if (leakage !== null) {
        const order = draftOf(orderHeaderId);
        // The limit is the net total but never below 100: a net of 40 allows up to 100, and a net
        // of 5000 allows up to 5000.
        if (leakage > Math.max(totalsOf(order).net, 100)) refuse('تخفیف از مبلغ فاکتور بیشتر است.');
        order.leakage = leakage;
      }
      // Computed after the change, so the answer already includes the new leakage.
      return totalsAnswerOf(orderOf(orderHeaderId));
    },
  );
  registerDevFixture<BuyerChange>(
    'sal',
    'PUT',
    'order/changeBuyer',
    ({ orderHeaderId, ownerNetworkId, warehouseId }) => {
      const order = draftOf(orderHeaderId);
      const customer = findCustomer(ownerNetworkId);
      if (!customer?.isActive) refuse('این مشتری غیرفعال است.');
      // Must come before the assignment below, because it reads the old customer from the order.
      // `unshift` puts the newest change first in the history.
      notesOf(order).customerChanges.unshift({
        changeLogId: sampleId('other', freshNumber()),
        oldValue: order.customer?.shopNetworkId,
        oldValueDisplay: order.customer?.businessName,
        newValueDisplay: customer.businessName,
        insertUserName: order.userName,
        insertDate: serverNow(),
      });
      // Customer, warehouse and delivery type change together, so that an order never keeps the
      // previous buyer's warehouse.
      Object.assign(order, { customer, warehouseId, isInPersonDelivery: !warehouseId });
      return null;
    },
  );
  registerDevFixture<PurchaseOrder>('sal', 'POST', 'order/purchaseOrder', ({ orderHeaderId }) => {
    const order = orderOf(orderHeaderId);
    // The stored number marks the purchase as done, so a second request for the same order is
    // refused.
    if (notesOf(order).purchaseNo) refuse('خرید این درخواست پیش‌تر ثبت شده است.');
    // Order 12034 gets `PO-34`.
    notesOf(order).purchaseNo = `PO-${order.number - 12_000}`;
    return null;
  });
}
