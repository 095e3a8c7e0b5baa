/*
 * Turns orders of the sample order book into the rows, history and items that the order screens
 * read. The buyer's row is the seller's row with some fields replaced, so a change to the seller's
 * row reaches both sides. The orders themselves are only read. Waiting times are measured against
 * the current clock, so a row that is kept past midnight shows an outdated number of days.
 */
import { differenceInCalendarDays, format } from 'date-fns-jalali';

import { ORDER_STATE } from '@/core/server/orderStates';
import { seller } from '@/features/sampleBusiness/businesses';
import { isOpen, type LivingOrder, STATE_TEXTS, totalsOf } from '@/features/sampleBusiness/living/orderBook';

import { ORIGIN_OPTIONS } from '../filters';
import type { OrderStateHistoryRow, OrderTrackingRow } from '../rules';

/** The order as the seller's staff see it. */
export function trackingRowOf(order: LivingOrder): OrderTrackingRow {
  // With 1000 requested, 100 of line discounts and 50 on the header, `netAmount` is 850. The
  // assigned net comes from `net` minus the header discount and stops at 0: a `net` of 30 would
  // otherwise give -20.
  const { requested, lineDiscounts, headerDiscount, net } = totalsOf(order);
  const discount = lineDiscounts + headerDiscount;
  const party = order.customer ?? order.supplier;
  // Spreading `false` adds nothing, so a closed order has no waiting fields at all instead of
  // empty ones.
  return {
    orderHeaderId: order.orderHeaderId,
    poNoStr: order.poNo,
    invoiceNoStr: order.invoiceNo,
    refNo: null,
    counterpartyRefNo:
      order.origin === 'Mirrored' ? `${order.kind === 'sale' ? 'PO' : 'SO'}-${order.number}` : '',
    sellerBusinessName: party?.businessName,
    city: party?.city,
    prev: party?.province,
    insertDate: order.insertDate,
    isRejected: order.isRejected,
    orderState: ORDER_STATE[order.state],
    orderStateStr: STATE_TEXTS[order.state],
    totalItems: order.lines.length,
    totalAssignmentQty: order.lines.reduce((sum, line) => sum + line.assignmentQty, 0),
    sumGrossAmount: requested,
    sumDiscount: discount,
    netAmount: requested - discount,
    netAssignmentAmount: Math.max(net - headerDiscount, 0),
    orderTypeDesc: order.itemKind === 'goods' ? 'کالا' : 'خدمت',
    userName: order.userName,
    isFaceToFace: order.isFaceToFace,
    isInPersonDelivery: order.isInPersonDelivery,
    ...originOf(order.origin),
    progressStr: order.steps.map(({ state }) => STATE_TEXTS[state]).join('، '),
    isOpen: isOpen(order),
    ...(isOpen(order) && waitingOf(order)),
  };
}

/** The seller's sale as the buyer sees it: a purchase. */
export function buyersRowOf(order: LivingOrder): OrderTrackingRow {
  // The replacements must follow the spread, or the seller's values would win. The two order
  // numbers trade places: the seller's number becomes the counterparty's reference. The origin
  // flips too, because an order entered on one side is the mirrored one on the other.
  return {
    ...trackingRowOf(order),
    poNoStr: `PO-${order.number}`,
    counterpartyRefNo: order.poNo,
    sellerBusinessName: seller.businessName,
    city: null,
    prev: null,
    ...originOf(order.origin === 'Mirrored' ? 'Direct' : 'Mirrored'),
  };
}

function originOf(origin: LivingOrder['origin']) {
  return {
    orderOriginType: origin,
    orderOriginTypeDesc: ORIGIN_OPTIONS.find(({ value }) => value === origin)?.label,
  };
}

/**
 * Takes the last step as the current state, so `steps` must be in order of time and hold at least
 * one entry. An empty list would throw here.
 */
function waitingOf({ steps }: LivingOrder) {
  const since = new Date(steps[steps.length - 1].at);
  // Counts changes of date, not full 24 hours: a step at 23:50 is one day old at 00:10. Zero
  // therefore means today.
  const days = differenceInCalendarDays(new Date(), since);
  return {
    currentStateSinceStr: format(since, 'yyyy/MM/dd HH:mm'),
    daysInCurrentState: days,
    daysInCurrentStateStr: days === 0 ? 'امروز' : `${days} روز`,
  };
}

/**
 * Each step takes its `fromState` from the step before it, so the order of `steps` matters and the
 * first row has null. The time is cut out of the text, "14:30" from "2026-03-05T14:30:00", while
 * the date is formatted in the Jalali calendar.
 */
export function historyOf({ steps, invoiceNo }: LivingOrder): OrderStateHistoryRow[] {
  return steps.map(({ state, at, userName, reason }, index) => ({
    rowNumber: index + 1,
    stage: state === 'collecting' || state === 'goodsReceived' ? 'حواله' : 'سفارش',
    referenceTitle: state === 'invoice' ? `فاکتور ${invoiceNo}` : null,
    fromState: index > 0 ? STATE_TEXTS[steps[index - 1].state] : null,
    toState: STATE_TEXTS[state],
    changeDateStr: format(new Date(at), 'yyyy/MM/dd'),
    changeTimeStr: at.slice(11, 16),
    changeUserName: userName,
    reason: reason || null,
  }));
}

/**
 * The line total uses the requested quantity, not the assigned one: 3 pieces at 100 with a
 * discount of 20 give 280. The order of the keys in `meta` is the order of the columns.
 */
export function itemsOf({ lines }: LivingOrder) {
  return {
    list: lines.map(({ orderDetailId, good, qty, assignmentQty, price, discount }) => ({
      orderDetailId,
      itemDesc: good.name,
      partNumber: good.partNumber,
      qty,
      assignmentQty,
      price,
      discount,
      totalPrice: qty * price - discount,
    })),
    meta: Object.entries({
      itemDesc: 'شرح کالا',
      partNumber: 'کد کالا',
      qty: 'تعداد درخواست',
      assignmentQty: 'تعداد',
      price: 'فی (ریال)',
      discount: 'تخفیف (ریال)',
      totalPrice: 'مبلغ کل (ریال)',
      action: 'عملیات',
    }).map(([field, headerName]) => ({ field, headerName })),
  };
}
