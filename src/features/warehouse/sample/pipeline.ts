/*
 * Keeps the list of sample requisitions and moves them from stage to stage. Forward steps and
 * returns go through `changeState`, which updates the requisition and, where goods leave or
 * arrive, the stock book and the sale's order. `followOrder` works the other way: it creates or
 * returns a requisition when its order changes. All functions share one list and change its
 * objects in place.
 */
import { DevFixtureRefusal, refuse } from '@/core/server/devFixtures';
import { serverNow } from '@/features/sampleBusiness/days';
import { living } from '@/features/sampleBusiness/living/living';
import { type LivingOrder, moveOrder } from '@/features/sampleBusiness/living/orderBook';
import { moveStock, receiptDiffered, stockOf } from '@/features/sampleBusiness/living/stockBook';

import type { RequisitionStateChange } from '../requisitions/rules';
import { isOnRoad, lineIdOf, type SampleRequisition, saleRequisitionOf, type Stage } from './requisition';
import { seedRequisitions } from './seeds';

/** The requisition that was moved last comes first. */
export const requisitions = living(seedRequisitions);

export function findRequisition(id: string): SampleRequisition | undefined {
  return requisitions().find(each => each.id === id);
}

/**
 * Ends with a 404 refusal for an unknown id, so callers needn't check the result.
 */
export function requisitionById(id: string): SampleRequisition {
  const requisition = findRequisition(id);
  if (!requisition) throw new DevFixtureRefusal(404);
  return requisition;
}

/**
 * The functions here reorder the list but never remove from it, so a number isn't given twice.
 * After the seeds, whose highest is 711, the next is 712.
 */
export function nextRequisitionNumber(): number {
  return Math.max(...requisitions().map(({ number }) => number)) + 1;
}

export function moveTo(requisition: SampleRequisition, stage: Stage, reason?: string): void {
  const all = requisitions();
  // Moves the entry to the front of the same array. The requisition must be the listed object
  // itself, not a copy, because `indexOf` compares by identity.
  all.unshift(...all.splice(all.indexOf(requisition), 1));
  requisition.stage = stage;
  requisition.steps.push({ stage, at: serverNow(), reason });
}

/** Creates a requisition when a sale goes to the warehouse, and returns it if the sale is called back. */
export function followOrder(order: LivingOrder): void {
  // Only a requisition still in collection can be called back by its order; one that has moved on
  // isn't found here.
  const waiting = requisitions().find(each => each.order === order && each.stage === 'collection');
  if (order.kind !== 'sale') return;
  if (order.state !== 'collecting' && waiting) moveTo(waiting, 'returned');
  if (order.state === 'collecting' && !waiting) {
    requisitions().unshift(
      saleRequisitionOf(order, { number: nextRequisitionNumber(), stage: 'collection' }),
    );
  }
}

/** Returns the accepted quantity. */
export function setLineQty(requisitionDetailId: string, qty: number): number {
  if (!Number.isInteger(qty) || qty < 0) refuse('تعداد معتبر نیست.');
  for (const requisition of requisitions()) {
    const line = requisition.lines.find((_, place) => lineIdOf(requisition, place) === requisitionDetailId);
    if (!line) continue;
    const { stage, kind, from } = requisition;
    // The receiver's count is stored as entered, even above the collected quantity. Other lines
    // are limited further down.
    if (stage === 'permanent') return (line.receivedQty = qty);
    if (stage !== 'collection' || kind !== 'warehouseTransfer')
      refuse('تعداد این ردیف دیگر قابل تغییر نیست.');
    // The lowest limit wins: with 5 asked and 4 free, an entry of 6 is stored and returned as 4.
    // Stock counts only if the line has no `freeQty`.
    return (line.collectedQty = Math.min(
      qty,
      line.askedQty,
      line.freeQty ?? stockOf(line.good, from?.warehouseId),
    ));
  }
  throw new DevFixtureRefusal(404);
}

export function changeState({
  requisitionHeaderId,
  stateForward,
  currentState,
  ...entered
}: RequisitionStateChange): void {
  const requisition = requisitionById(requisitionHeaderId);
  const { stage } = requisition;
  // Received and returned are final. A request that gives `currentState` is accepted only while
  // the requisition is in its first stage.
  if (stage === 'received' || stage === 'returned' || (currentState && stage !== 'inProgress')) {
    refuse('وضعیت این درخواست تغییر کرده است.');
  }
  // Sending back comes before the bill check and before the entered values are stored, so it needs
  // no bill and leaves `fields` as they were.
  if (!stateForward) return sendBack(requisition, entered.description);

  // Checks the stored bill number, so one that arrives in this same request doesn't count.
  if (stage === 'shipping' && !isOnRoad(requisition)) refuse('بارنامه این درخواست هنوز ثبت نشده است.');
  Object.assign(requisition.fields, entered);
  if (stage === 'inProgress') {
    moveTo(requisition, 'collection');
  } else if (stage === 'collection') {
    // Goods leave the sender's stock when collection ends, not when they are received.
    moveAtSender(requisition, -1);
    moveTo(requisition, 'shipping');
  } else if (stage === 'permanent') {
    receive(requisition);
  } else {
    // Reached from both shipping and onRoad.
    requisition.isShipped = true;
    moveTo(requisition, 'permanent');
  }
}

/**
 * The sale's invoice number is the reference if there is one; otherwise it is the requisition's
 * own code.
 */
function paperOf({ order, kind, number }: SampleRequisition) {
  const cause = order ? 'sale' : kind === 'warehouseTransfer' ? 'transfer' : 'receipt';
  return { cause, reference: order?.invoiceNo || `RH-${number}` } as const;
}

function moveAtSender(requisition: SampleRequisition, sign: 1 | -1): void {
  const { from, lines } = requisition;
  if (!from) return;
  // A line without shares is taken whole from `from`. Shares of 3 and 2 with sign -1 become two
  // moves, -3 and -2.
  for (const { good, collectedQty, shares = [[from.warehouseId, collectedQty] as const] } of lines) {
    for (const [warehouseId, qty] of shares) {
      if (qty > 0) moveStock({ good, warehouseId, qty: sign * qty, ...paperOf(requisition) });
    }
  }
}

function sendBack(requisition: SampleRequisition, reason: string | undefined): void {
  if (!reason?.trim()) refuse('توضیحات برگشت الزامی است.');
  const { stage, order } = requisition;
  // Until collection ends no stock has been moved, so there is nothing to put back.
  if (stage !== 'inProgress' && stage !== 'collection') moveAtSender(requisition, 1);
  // Leaves the collection stage before the order moves, so that `followOrder` wouldn't find it
  // waiting and return it again.
  moveTo(requisition, 'returned', reason);
  if (order?.state === 'collecting') moveOrder(order, 'financialReview', reason);
}

function receive(requisition: SampleRequisition): void {
  const { id, to, order, lines } = requisition;
  moveTo(requisition, 'received');
  if (order?.state === 'collecting') moveOrder(order, 'goodsReceived');
  // The seller's stock book doesn't include the customers' warehouses.
  if (!to) return;

  const paper = { warehouseId: to.warehouseId, ...paperOf(requisition) };
  // Without a count, the collected quantity is taken as received. A count of 0 is kept and only
  // adds no stock.
  const counts = lines.map(({ good, collectedQty, receivedQty = collectedQty }) => ({
    good,
    expectedQty: collectedQty,
    countedQty: receivedQty,
  }));
  counts
    .filter(({ countedQty }) => countedQty > 0)
    .forEach(({ good, countedQty }) => moveStock({ ...paper, good, qty: countedQty }));
  // If 5 were collected and 3 counted, stock rises by 3 and the line is reported with both
  // numbers.
  const differing = counts.filter(({ expectedQty, countedQty }) => expectedQty !== countedQty);
  if (differing.length > 0) receiptDiffered.tell({ ...paper, requisitionHeaderId: id, lines: differing });
}
