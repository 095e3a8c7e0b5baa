/*
 * Answers the warehouse requests from sample data during development, with one function for
 * requisitions and one for transfers between warehouses. Each handler looks up a sample record,
 * checks whether the step is allowed, changes the record in place where needed, and shapes the
 * answer. Later requests therefore see the effect of earlier ones. Moves in the sample order book
 * also reach the requisitions, through a listener.
 */
import { lastSegment, refuse, registerDevFixture } from '@/core/server/devFixtures';
import { goods } from '@/features/sampleBusiness/goods';
import { orderMoved } from '@/features/sampleBusiness/living/orderBook';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import {
  PERMANENT_LIST_BOL,
  type RequisitionStateChange,
  STATE_COLLECTION,
  STATE_SHIPPING,
} from './requisitions/rules';
import type { BillOfLadingBody } from './requisitions/transport';
import { bolSummary, collectedItemsOf, historyOf, listAnswer, receiptItemsOf } from './sample/answers';
import {
  changeState,
  findRequisition,
  followOrder,
  moveTo,
  requisitionById,
  requisitions,
  setLineQty,
} from './sample/pipeline';
import { printOf, type PrintRequest } from './sample/prints';
import { isOnRoad, rowOf, type Stage } from './sample/requisition';
import {
  draftById,
  isIssued,
  issue,
  openDraft,
  stockRowsOf,
  transferItemsOf,
  transferRowOf,
  transfers,
  usableQty,
} from './sample/transfers';
import type { NewTransfer } from './transfers/records';
import { STATE_PRIORITY_COLLECTION } from './transfers/rules';

/**
 * Translates the state id of a list request into a sample stage. An id that isn't here gives
 * undefined, which equals no stage, so the list comes back empty.
 */
const STAGE_OF_STATE: Record<string, Stage> = {
  [STATE_PRIORITY_COLLECTION]: 'inProgress',
  [STATE_COLLECTION]: 'collection',
  [STATE_SHIPPING]: 'shipping',
};

export function registerRequisitionDevFixtures(): void {
  // Keeps the requisitions in step with the orders. Each call of this function adds a listener, so
  // it is meant to run once.
  orderMoved.listen(({ order }) => followOrder(order));

  registerDevFixture('inv', 'GET', 'sellerRequisition', ({ showHistory, rStateId }) => {
    // The history flag wins over the state: with it, shipped requisitions are listed whatever
    // their stage, and `rStateId` is not looked at.
    const listed = requisitions().filter(({ stage, isShipped }) =>
      showHistory ? isShipped : stage === STAGE_OF_STATE[rStateId],
    );
    return listAnswer(listed.map(rowOf));
  });
  registerDevFixture('inv', 'GET', 'requisitionDetail/*', (_, path) => {
    // The lookup may find nothing, and the answer is then an empty list. The handlers that change
    // a requisition use `requisitionById` instead and work with its result directly.
    const requisition = findRequisition(lastSegment(path));
    return listAnswer(requisition ? collectedItemsOf(requisition) : []);
  });
  // Answers with the quantity that `setLineQty` returns, which the caller should show in place of
  // the one it sent.
  registerDevFixture<{ requisitionDetailId: string; qty: number }>(
    'inv',
    'PUT',
    'requisitionDetail',
    body => ({
      qty: setLineQty(body.requisitionDetailId, body.qty),
    }),
  );
  registerDevFixture<RequisitionStateChange>('inv', 'PUT', 'requisition/stateChange', changeState);
  // The id is taken out of the body, so that `carrier` holds only the values to write onto the
  // requisition.
  registerDevFixture<BillOfLadingBody>('inv', 'PUT', 'requisition', ({ requisitionHeaderId, ...carrier }) => {
    const { stage, order, fields } = requisitionById(requisitionHeaderId);
    if (stage !== 'shipping') refuse('این درخواست در انتظار ثبت بارنامه نیست.');
    // A requisition without an order passes this check; only an order that has no invoice number
    // yet stops it.
    if (order && !order.invoiceNo) refuse('فاکتور این درخواست هنوز صادر نشده است.');
    // Writes into the existing `fields` object. A key that the body doesn't have keeps its old
    // value.
    Object.assign(fields, carrier);
  });
  registerDevFixture('inv', 'POST', 'requisition/del', ({ requisitionHeaderId }) => {
    const requisition = requisitionById(requisitionHeaderId);
    // Both conditions must hold: only an initial stock receipt that is already permanent can be
    // cancelled. The move below relies on `refuse` not returning.
    if (requisition.kind !== 'initialStock' || requisition.stage !== 'permanent')
      refuse('این رسید قابل لغو نیست.');
    moveTo(requisition, 'returned');
  });
  registerDevFixture('inv', 'GET', 'requisition/bol/summery', bolSummary);
  registerDevFixture('inv', 'GET', 'requisition/bol/*', ({ searchText }, path) => {
    const bill = lastSegment(path);
    // One path serves two lists. The special bill number `PERMANENT_LIST_BOL` asks for all
    // permanent receipts; any other number asks for the requisitions on the road with that bill. A
    // search text then keeps those with at least one matching item.
    const listed = requisitions()
      .filter(each =>
        bill === PERMANENT_LIST_BOL
          ? each.stage === 'permanent'
          : isOnRoad(each) && each.fields.billOfLanding === bill,
      )
      .filter(each => !searchText || receiptItemsOf(each, searchText).length > 0);
    return listAnswer(listed.map(rowOf));
  });
  registerDevFixture('inv', 'GET', 'requisition/bol/rhid/*', ({ searchText, pageSize, pageNumber }, path) => {
    const items = receiptItemsOf(requisitionById(lastSegment(path)), searchText);
    // Without a page size, or with 0, all items form one page.
    const size = Number(pageSize) || items.length;
    // Pages count from 1, and a missing number means the first. With 25 items and a size of 10,
    // page 3 starts at 20 and holds the last 5.
    const start = ((Number(pageNumber) || 1) - 1) * size;
    // The total counts the matching items before the page is cut, so the caller can tell whether
    // more pages follow.
    return { ...listAnswer(items.slice(start, start + size)), totalRecords: items.length };
  });
  registerDevFixture<PrintRequest>('user', 'POST', 'report', printOf);
}

interface LineBody {
  transferBetweenWarehouseId: string;
  ownerMarketSourceBaseItemId: string;
  qty: number;
}

/**
 * Finds the draft and the good that a line request names. The good is the object from the shared
 * `goods` list, which matters because `draft.lines` is a map keyed by that object: a copy would
 * not find its line.
 */
function draftLineOf(body: LineBody) {
  const draft = draftById(body.transferBetweenWarehouseId);
  const good = goods.find(each => each.ownerMarketSourceBaseItemId === body.ownerMarketSourceBaseItemId);
  return { draft, good: good ?? refuse('این کالا پیدا نشد.') };
}

export function registerTransferDevFixtures(): void {
  type ListBody = {
    transferBetweenWarehousesDto: { isApproved?: boolean | null; transferBetweenWarehouseId?: string };
  };
  registerDevFixture<ListBody>(
    'inv',
    'POST',
    'transferbetweenwarehouses/list',
    ({ transferBetweenWarehousesDto: asked }) => {
      // A missing or null `isApproved` compares each transfer with itself, so issued ones and
      // drafts both pass. A missing id works in the same way.
      const listed = transfers()
        .filter(transfer => isIssued(transfer) === (asked.isApproved ?? isIssued(transfer)))
        .filter(({ id }) => id === (asked.transferBetweenWarehouseId ?? id));
      return listAnswer(listed.map(transferRowOf));
    },
  );
  registerDevFixture(
    'inv',
    'POST',
    'transferbetweenwarehousesDetails/list',
    ({ transferBetweenWarehouseId }) =>
      listAnswer(
        transfers()
          .filter(({ id }) => id === transferBetweenWarehouseId)
          .flatMap(transferItemsOf),
      ),
  );
  registerDevFixture('inv', 'POST', 'warehouse/repinv', ({ warehouseId }) => ({
    list: warehouses.filter(warehouse => warehouse.warehouseId === warehouseId).flatMap(stockRowsOf),
  }));
  registerDevFixture<NewTransfer>('inv', 'POST', 'transferbetweenwarehouses', body => {
    const { id, number } = openDraft(body);
    return { transferBetweenWarehouseId: id, transferBetweenWarehouseNo: number };
  });
  registerDevFixture(
    'inv',
    'POST',
    'transferbetweenwarehousesHeader/del',
    ({ transferBetweenWarehouseId }) => {
      // `indexOf` compares by reference, so `draftById` must return the very object that the list
      // holds. The list itself is shortened, not replaced.
      transfers().splice(transfers().indexOf(draftById(transferBetweenWarehouseId)), 1);
      return true;
    },
  );
  registerDevFixture('inv', 'PUT', 'updatetransferbetweenwarehouses', ({ transferBetweenWarehouseId }) =>
    issue(draftById(transferBetweenWarehouseId)),
  );
  registerDevFixture<LineBody>('inv', 'POST', 'transferbetweenwarehousesdetails', body => {
    const { draft, good } = draftLineOf(body);
    // Cuts the request down to what the source warehouse can still give.
    const qty = Math.min(body.qty, usableQty(good, draft.from));
    // Adds to an existing line instead of replacing it. With 2 in the draft, 8 asked and 5 usable,
    // the line becomes 7. Nothing usable means no new line, and the answer is still true.
    if (qty > 0) draft.lines.set(good, (draft.lines.get(good) ?? 0) + qty);
    return true;
  });
  registerDevFixture<LineBody>('inv', 'PUT', 'transferbetweenwarehousesdetails', body => {
    const { draft, good } = draftLineOf(body);
    // A good that isn't in the draft gets no line from an update; the asked quantity is simply
    // returned.
    if (!draft.lines.has(good)) return body.qty;
    // The draft is passed as well, unlike when adding, because here the quantity replaces the
    // draft's own line.
    const qty = Math.min(body.qty, usableQty(good, draft.from, draft));
    draft.lines.set(good, qty);
    // May be lower than the quantity asked for: 8 asked with 5 usable gives 5.
    return qty;
  });
  registerDevFixture<LineBody>('inv', 'POST', 'transferbetweenwarehouses/del', body => {
    const { draft, good } = draftLineOf(body);
    // Deleting a line that isn't there changes nothing and also answers true.
    draft.lines.delete(good);
    return true;
  });
  registerDevFixture('inv', 'GET', 'requisition/stateHistory/*', (_, path) => {
    const requisition = findRequisition(lastSegment(path));
    return listAnswer(requisition ? historyOf(requisition) : []);
  });
}
