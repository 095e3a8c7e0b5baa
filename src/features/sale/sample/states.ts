/*
 * Finds orders and lines for the sale's handlers and moves an order from state to state. A sale
 * goes from draft to proforma and then to collecting or invoice; it can return from proforma to
 * draft, and be canceled from either. Each refusal throws before the first change, so a refused
 * request leaves the order as it was.
 */
import { DevFixtureRefusal, refuse } from '@/core/server/devFixtures';
import { ORDER_STATE } from '@/core/server/orderStates';
import { allOrders, type LivingOrder, moveOrder, orderOf } from '@/features/sampleBusiness/living/orderBook';
import { dropPayment, paymentsOf } from '@/features/sampleBusiness/living/paymentBook';

import { unpaidReason } from '../payment/sample/header';
import type { OrderStateChange } from '../rules';
import { handOver } from './allocation';
import { isAwaitingSupply } from './invoices';

export function draftOf(orderHeaderId: string): LivingOrder {
  const order = orderOf(orderHeaderId);
  return order.state === 'draft' ? order : refuse('این فاکتور دیگر قابل ویرایش نیست.');
}

/**
 * Searches all orders because the request carries just the line's id. Line ids must therefore be
 * unique across orders; the first match wins.
 */
export function findLine(orderDetailId: string) {
  for (const order of allOrders()) {
    const line = order.lines.find(each => each.orderDetailId === orderDetailId);
    if (line) return { order, line };
  }
  throw new DevFixtureRefusal(404);
}

/**
 * An unknown line gives 404; a known line of an order that is no longer a draft is refused by
 * draftOf.
 */
export function draftLineOf(orderDetailId: string) {
  const { order, line } = findLine(orderDetailId);
  return { order: draftOf(order.orderHeaderId), line };
}

export function changeOrderState({
  orderHeaderId,
  currentState,
  doCancel,
  stateForward,
  IsPreOrder,
}: OrderStateChange): void {
  const order = orderOf(orderHeaderId);
  const isDraft = order.state === 'draft';
  // Catches a caller whose screen is out of date. A request without currentState skips this check.
  if (currentState && currentState !== ORDER_STATE[order.state]) refuse('وضعیت این فاکتور تغییر کرده است.');
  if (!isDraft && order.state !== 'proforma') refuse('این فاکتور نهایی یا باطل شده است.');

  if (doCancel) {
    // The payments are dropped along with the order, so they do not stay behind for a canceled
    // sale.
    paymentsOf(order).forEach(dropPayment);
    moveOrder(order, 'canceled');
  } else if (!stateForward) {
    if (isDraft) refuse('این فاکتور هنوز پیش‌نویس است.');
    moveOrder(order, 'draft');
  } else if (isDraft) {
    // One allocated line is enough; the others may still be without stock.
    if (!order.lines.some(({ assignmentQty }) => assignmentQty > 0)) refuse('هیچ ردیفی تخصیص نگرفته است.');
    if (isAwaitingSupply(order)) refuse('تأمین کششی این درخواست هنوز قطعی نشده است.');
    moveOrder(order, 'proforma');
  } else {
    // IsPreOrder asks for a proforma, and this order already has one. Without this check the
    // request would finalize the sale.
    if (IsPreOrder) refuse('پیش‌فاکتور این درخواست صادر شده است.');
    const unpaid = unpaidReason(order);
    if (unpaid) refuse(unpaid);
    // With a warehouse the order goes on to collecting and the stock is not touched here. Without
    // one it is invoiced and handed over at once. Leaving 'proforma' also ends the hold that
    // freeStock counts, so the goods are not subtracted twice.
    moveOrder(order, order.warehouseId ? 'collecting' : 'invoice');
    if (!order.warehouseId) handOver(order);
  }
}
