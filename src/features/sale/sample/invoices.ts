/*
 * Shapes orders of the shared order book into the answers of the sale: header, summary row, totals
 * and lines. Each answer is computed from the order when it is asked for, with amounts from
 * totalsOf and warehouse quantities from sharesOf, so changes to an order show up in the next
 * answer. What the order itself does not hold is kept in notes beside it, created on first use.
 * The opening step also adds sample sales to the book and relies on a draft sale being there
 * already.
 */
import { ORDER_STATE } from '@/core/server/orderStates';
import {
  customers,
  type SampleCustomer,
  type SampleSupplier,
  suppliers,
} from '@/features/sampleBusiness/businesses';
import { pickBy, wholeBy } from '@/features/sampleBusiness/chance';
import { goods, type SampleGood, services } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { living } from '@/features/sampleBusiness/living/living';
import {
  allOrders,
  type LivingOrder,
  moveOrder,
  openSale,
  STATE_TEXTS,
  totalsOf,
} from '@/features/sampleBusiness/living/orderBook';
import type { SampleOrderLine } from '@/features/sampleBusiness/orders';
import { moneyText } from '@/features/sampleBusiness/serverTexts';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import type {
  CustomerChangeEntry,
  InvoiceTotalsAnswer,
  OrderHeader,
  OrderLine,
  OrderSummaryRow,
} from '../records';
import { FACE_TO_FACE_ORDER_TYPE } from '../rules';
import { sharesOf } from './allocation';

/** Data of an order that only the sale's fixtures use. */
interface DeskNotes {
  /**
   * Stays undefined until it is set; summaryOf answers null for it then.
   */
  purchaseNo?: string;
  /**
   * Set just for orders whose origin is 'Pull'; the summary's three pull fields depend on it.
   */
  pullSource?: SampleSupplier;
  customerChanges: CustomerChangeEntry[];
}

/**
 * The key is the order object, not its id, so a copy of an order would get notes of its own.
 */
const notesByOrder = living(() => new Map<LivingOrder, DeskNotes>());

/**
 * Creates the notes at the first call and returns the same object afterwards. Callers may
 * therefore write to the result, as openSampleSales does with the purchase number.
 */
export function notesOf(order: LivingOrder): DeskNotes {
  if (!notesByOrder().has(order)) {
    const { orderHeaderId: changeLogId, customer, userName: insertUserName, insertDate } = order;
    // The change list starts with the order's first customer: there is no old value, and the
    // order's own id serves as the id of the change.
    notesByOrder().set(order, {
      pullSource: order.origin === 'Pull' ? pickBy(order.number, suppliers) : undefined,
      customerChanges: [
        { changeLogId, oldValue: null, newValueDisplay: customer?.businessName, insertUserName, insertDate },
      ],
    });
  }
  return notesByOrder().get(order)!;
}

/** Marks the newest seeded draft as returned, and adds a service order and an order with 300 lines. */
export function openSampleSales(): void {
  // The search runs before the two sales below are opened, so it finds an order that was there
  // before. Without a draft sale the next line would fail.
  const returned = allOrders().find(({ kind, state }) => kind === 'sale' && state === 'draft')!;
  // The way through 'proforma' and back is what makes the order a returned one: summaryOf looks
  // for a 'draft' step that is not the first step.
  moveOrder(returned, 'proforma');
  moveOrder(returned, 'draft', 'مشتری تعداد کمتری می‌خواهد.');
  // The number loses its base of 12,000, so order 12,345 gets PO-345.
  notesOf(returned).purchaseNo = `PO-${returned.number - 12_000}`;

  // The item kind of the whole order comes from the first item, so the list must not be empty and
  // should hold a single kind.
  const open = (number: number, { shopId }: SampleCustomer, items: SampleGood[]) =>
    openSale({
      orderHeaderId: sampleId('order', number),
      customer: findCustomer(shopId),
      itemKind: items[0].kind,
      isInPersonDelivery: true,
      lines: items.map((good, place) => {
        // A multiple of the minimum order, so a line starts with a quantity that an edit would
        // also accept. With a minimum of 4 and a factor of 3 it is 12.
        const qty = wholeBy(number + place, 1, 3) * good.minimumOrder;
        // Services are allocated in full. Goods at places 1, 6, 11 and so on stay unallocated, as
        // do goods with too little stock, so the order shows both kinds of line.
        const isAllocated = good.kind === 'service' || (place % 5 !== 1 && good.stockQty >= qty);
        // Each order has room for 1,000 line ids: place 299 of order 9,001 uses 9,001,299. A
        // longer order would run into the ids of the next number.
        const orderDetailId = sampleId('orderLine', number * 1_000 + place);
        return {
          orderDetailId,
          good,
          qty,
          assignmentQty: isAllocated ? qty : 0,
          price: good.salePrice,
          discount: 0,
        };
      }),
    });
  open(9_002, customers[3], services.slice(0, 2));
  open(9_001, customers[2], goods.slice(0, 300));
}

/**
 * The `||` fallbacks turn empty ids and a zero account code into null, which is how a walk-in
 * customer from passerBy appears. An order without a customer takes its name from the supplier,
 * and its contact fields stay undefined.
 */
export function headerOf(order: LivingOrder): OrderHeader {
  const { customer } = order;
  return {
    orderHeaderId: order.orderHeaderId,
    orderState: ORDER_STATE[order.state],
    orderType: order.isFaceToFace ? FACE_TO_FACE_ORDER_TYPE : 1,
    orderOriginType: order.origin,
    poNo: order.number,
    invoiceNoStr: order.invoiceNo || null,
    insertDate: order.insertDate,
    ownerNetworkId: customer?.shopNetworkId || null,
    ownerNetworkGradeId: customer?.shopNetworkId ? customer.grade.shopGradeId : null,
    fullName: (customer ?? order.supplier)?.businessName,
    detailCode: customer?.detailCode || null,
    tel: customer?.person.mobileNumber,
    address: customer?.address,
    warehouseId: order.warehouseId,
    factorDescription: order.description,
  };
}

/** Some pull orders still wait for their supplier. */
export function isAwaitingSupply({ origin, number }: LivingOrder): boolean {
  // Depends on nothing but origin and number, so the result stays the same for an order: pull
  // order 12,004 waits, 12,005 does not. changeOrderState refuses to issue a proforma while this
  // is true.
  return origin === 'Pull' && number % 4 === 0;
}

/**
 * Builds the list row from the order, its notes and its totals. The first step of an order does
 * not count as a return even if it is 'draft'; a later 'draft' step does.
 */
export function summaryOf(order: LivingOrder): OrderSummaryRow {
  const { customer, lines } = order;
  // The null default matters: hasPurchaseOrder compares with null, so an undefined number would
  // count as a purchase order.
  const { purchaseNo = null, pullSource } = notesOf(order);
  const { allocated, lineDiscounts, net, headerDiscount, vat, payable } = totalsOf(order);
  return {
    orderHeaderId: order.orderHeaderId,
    poNo: order.number,
    ownerBusinessName: customer?.businessName,
    legalType: customer?.legalType,
    prev: customer?.province,
    warehouseCity: customer?.city,
    insertDate: order.insertDate,
    insertUserBusinessName: order.userName,
    saleTypeDesc: order.isFaceToFace ? 'فروش حضوری' : 'اپلیکیشن',
    isRejected: order.isRejected,
    hasReturn: order.steps.some(({ state }, place) => state === 'draft' && place > 0),
    itemCount: lines.length,
    totalItems: lines.reduce((sum, { qty }) => sum + qty, 0),
    assignmentQty: lines.reduce((sum, { assignmentQty }) => sum + assignmentQty, 0),
    assignmentAmount: allocated,
    totalDiscount: lineDiscounts,
    leakage: headerDiscount,
    vat,
    vatStr: moneyText(vat),
    totalNetAssignmentAmt: net,
    totalNetAssignmentAmtStr: moneyText(net),
    totalNetAssignmentPayableAmt: payable,
    totalNetAssignmentPayableAmtStr: moneyText(payable),
    orderStateId: ORDER_STATE[order.state],
    orderState: ORDER_STATE[order.state],
    orderStateDesc: STATE_TEXTS[order.state],
    purchaseNo,
    hasPurchaseOrder: purchaseNo !== null,
    orderOriginType: order.origin,
    pullProcurementStatus: pullSource && (isAwaitingSupply(order) ? 'Pending' : 'Finalized'),
    pullOwnerSourceId: pullSource?.ownerSourceId,
    pullOwnerSourceName: pullSource?.businessName,
    warehouseId: order.warehouseId,
  };
}

/**
 * Here `order.leakage` is the header discount as a percentage, whereas the `leakage` field of
 * summaryOf is the discount amount. The two must not be swapped.
 */
export function totalsAnswerOf(order: LivingOrder): InvoiceTotalsAnswer {
  const { net, lineDiscounts, headerDiscount, vat, payable } = totalsOf(order);
  return {
    headerDiscountBase: net,
    totalDiscount: lineDiscounts,
    headerDiscountAmt: headerDiscount,
    discountPercent: order.leakage,
    vatStr: moneyText(vat),
    totalStr: moneyText(payable),
  };
}

/**
 * The complete list is returned without paging, so the total is its length.
 */
export function linesAnswerOf({ lines }: LivingOrder) {
  return { list: lines.map(lineOf), totalRecords: lines.length };
}

/**
 * The row number is the place plus one. Bulk allocation addresses lines by the same numbers, so
 * both must keep counting from 1 in the order of `lines`.
 */
function lineOf(line: SampleOrderLine, place: number): OrderLine {
  const { orderDetailId, good, qty, assignmentQty, price, discount } = line;
  const shares = sharesOf(line);
  // A share of 0 is dropped here. If no warehouse is left, the joined text is empty and the answer
  // becomes null.
  const sources = warehouses.filter(({ warehouseId }) => shares.get(warehouseId));
  // Amounts come in pairs, for the ordered and for the allocated quantity. With qty 10,
  // assignmentQty 4, price 100 and discount 50, amount is 1,000 and assignmentAmt 400; the net
  // texts are for 950 and 350.
  return {
    orderDetailId,
    rowNumber: place + 1,
    itemNumber: good.ownerMarketSourceBaseItemId,
    partNumber: good.partNumber,
    itemDesc: good.name,
    producer: good.brand.title,
    qty,
    price,
    discount,
    assignmentQty,
    assignmentAmt: assignmentQty * price,
    amount: qty * price,
    amountStr: moneyText(qty * price),
    netAmountStr: moneyText(qty * price - discount),
    netAssignmentAmtStr: moneyText(assignmentQty * price - discount),
    warehouseQty:
      sources.map(each => `${each.warehouseName}: ${shares.get(each.warehouseId)}`).join('، ') || null,
    hasDisplayColor: good.isSalePolicy,
  };
}
