/*
 * Keeps a mutable list of sample warehouse transfers and derives stock figures and response rows
 * from it. A transfer begins as a draft from openDraft, and issue then gives it a requisition
 * number and puts a matching requisition at the front of the shared requisitions list. From that
 * moment usableQty stops counting the transfer itself and counts the collected quantities of its
 * requisition instead, so the two lists have to change together. The remaining functions turn
 * these records into the row shapes that the transfers feature reads.
 */
import { DevFixtureRefusal, refuse } from '@/core/server/devFixtures';
import { serverNow, serverTime } from '@/features/sampleBusiness/days';
import { goods, type SampleGood } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { freshNumber, living } from '@/features/sampleBusiness/living/living';
import { stockOf } from '@/features/sampleBusiness/living/stockBook';
import { type SampleWarehouse, warehouses } from '@/features/sampleBusiness/warehouses';

import type { InventoryRow, NewTransfer, TransferItem, TransferRow } from '../transfers/records';
import { nextRequisitionNumber, requisitionById, requisitions } from './pipeline';
import { KEEPER, lineOf, requisitionOf } from './requisition';
import { showcaseId } from './seeds';

/**
 * The id of the requisition is fixed while the transfer is still a draft, but its number comes
 * only on issue. Lines are keyed by the good object itself, so a good has one quantity per
 * transfer and lookups need the same object, not a copy.
 */
interface SampleTransfer {
  id: string;
  number: number;
  from: SampleWarehouse;
  to: SampleWarehouse;
  at: string;
  lines: Map<SampleGood, number>;
  requisitionId: string;
  /** Set when the transfer is issued. */
  requisitionNumber?: number;
}

/** Newest first. */
export const transfers = living((): SampleTransfer[] => {
  const [tehran, karaj, isfahan] = warehouses;
  // The issued sample copies its date, lines, id and number from this requisition, so both lists
  // tell the same story about it.
  const issued = requisitionById(showcaseId(701));
  // The draft reserves the whole stock of this good, so no other transfer can include it.
  const scarce = goods.find(({ stock: [{ qty }] }) => qty > 0 && qty < 20)!;
  return [
    {
      id: sampleId('other', 102),
      number: 102,
      from: tehran,
      to: karaj,
      at: serverTime(1, '16:20'),
      lines: new Map([[scarce, scarce.stock[0].qty]]),
      requisitionId: showcaseId(799),
    },
    {
      id: sampleId('other', 101),
      number: 101,
      from: tehran,
      to: isfahan,
      at: issued.at,
      lines: new Map(issued.lines.map(({ good, askedQty }) => [good, askedQty])),
      requisitionId: issued.id,
      requisitionNumber: issued.number,
    },
  ];
});

/**
 * The requisition number is the only mark of an issued transfer; no separate status has to be kept
 * in step with it.
 */
export function isIssued({ requisitionNumber }: SampleTransfer): boolean {
  return requisitionNumber !== undefined;
}

/**
 * Returns the object held in the list, so changes to it are changes to the stored transfer. An
 * unknown id gives a 404, and an issued transfer is refused because it can no longer change.
 */
export function draftById(id: string): SampleTransfer {
  const transfer = transfers().find(each => each.id === id);
  if (!transfer) throw new DevFixtureRefusal(404);
  return isIssued(transfer) ? refuse('این حواله صادر شده است و دیگر تغییر نمی‌کند.') : transfer;
}

/** The stock in a warehouse, minus the quantities in drafts and in issued transfers that aren't collected yet. */
export function usableQty(good: SampleGood, warehouse: SampleWarehouse, except?: SampleTransfer): number {
  // The exception is matched by identity, so it must be the object from transfers(); passing a
  // draft leaves its own quantities out of the reservation. Issued transfers are skipped here
  // because their requisitions are counted below.
  const inDrafts = transfers()
    .filter(transfer => transfer !== except && transfer.from === warehouse && !isIssued(transfer))
    .map(({ lines }) => lines.get(good) ?? 0);
  // Counts what was collected, not what was asked, and leaves out requisitions that belong to an
  // order.
  const uncollected = requisitions()
    .filter(
      ({ from, order, stage }) =>
        from === warehouse && !order && (stage === 'inProgress' || stage === 'collection'),
    )
    .flatMap(({ lines }) => lines.filter(line => line.good === good).map(line => line.collectedQty));
  // With 12 in stock, 5 in drafts and 3 uncollected, 4 remain. If 9 were uncollected the sum would
  // be -2, which is raised to 0.
  return Math.max(
    [...inDrafts, ...uncollected].reduce((rest, qty) => rest - qty, stockOf(good, warehouse.warehouseId)),
    0,
  );
}

/**
 * Only the first two warehouses can send, while any of them can receive. An unknown id on either
 * side, or the same warehouse on both, is refused before anything is stored.
 */
export function openDraft({ senderWarehouseId, receiverWarehouseId }: NewTransfer): SampleTransfer {
  const from = warehouses.slice(0, 2).find(({ warehouseId }) => warehouseId === senderWarehouseId);
  const to = warehouses.find(({ warehouseId }) => warehouseId === receiverWarehouseId);
  if (!from || !to || from === to) refuse('انتقال بین این دو انبار ممکن نیست.');
  // The number is one above the highest in the list, so the first draft after the samples 102 and
  // 101 gets 103. This relies on the list having at least one transfer.
  const draft = {
    id: sampleId('other', freshNumber()),
    number: Math.max(...transfers().map(({ number }) => number)) + 1,
    from,
    to,
    at: serverNow(),
    lines: new Map(),
    requisitionId: sampleId('requisition', freshNumber()),
  };
  // Adding at the front keeps the newest first. The caller gets the same object that is stored, so
  // lines added to it later count in usableQty.
  transfers().unshift(draft);
  return draft;
}

/**
 * Turns a draft into an issued transfer in place. The check for lines comes first, so a refused
 * draft takes no requisition number and stays a draft.
 */
export function issue(draft: SampleTransfer): void {
  if (draft.lines.size === 0) refuse('حواله بدون کالا صادر نمی‌شود.');
  draft.requisitionNumber = nextRequisitionNumber();
  // The requisition takes the id that the draft has carried since it was opened, so links made
  // from the transfer's rows lead to it. Its reference points back to the transfer's number.
  requisitions().unshift(
    requisitionOf({
      id: draft.requisitionId,
      number: draft.requisitionNumber,
      kind: 'warehouseTransfer',
      stage: 'inProgress',
      from: draft.from,
      to: draft.to,
      lines: [...draft.lines].map(([good, qty]) => lineOf(good, qty)),
      fields: { referenceId: draft.number, referenceInsertUserName: KEEPER },
    }),
  );
}

/**
 * Sender and receiver share one requisition number and differ only in the prefix of the text form.
 * A draft has no number, so its texts are just the prefixes. Two goods with quantities 3 and 4
 * give an itemCount of 2 and a totalItems of 7.
 */
export function transferRowOf({
  id,
  number,
  from,
  to,
  at,
  lines,
  requisitionId,
  requisitionNumber,
}: SampleTransfer): TransferRow {
  return {
    transferBetweenWarehouseId: id,
    transferBetweenWarehouseNo: number,
    senderWarehouseId: from.warehouseId,
    senderWarehouseName: from.warehouseName,
    receiverWarehouseId: to.warehouseId,
    receiverWarehouseName: to.warehouseName,
    senderRequisitionHeaderId: requisitionId,
    senderRequisitionNo: requisitionNumber,
    senderRequisitionNoStr: `RH-${requisitionNumber ?? ''}`,
    receiverRequisitionNo: requisitionNumber,
    receiverRequisitionNoStr: `RC-${requisitionNumber ?? ''}`,
    insertDate: at,
    insertUser: KEEPER,
    itemCount: lines.size,
    totalItems: [...lines.values()].reduce((sum, qty) => sum + qty, 0),
  };
}

function productOf({ ownerMarketSourceBaseItemId, partNumber, name }: SampleGood) {
  return { ownerMarketSourceBaseItemId, partNumber, baseItemName: name };
}

export function transferItemsOf({ lines, requisitionId }: SampleTransfer): TransferItem[] {
  return [...lines].map(([good, qty]) => ({
    ...productOf(good),
    senderRequisitionHeaderId: requisitionId,
    qty,
  }));
}

/**
 * Rows are filtered by the stock itself, not by what is usable, so a good that is fully reserved
 * still appears with 0 in onHandOty.
 */
export function stockRowsOf(warehouse: SampleWarehouse): InventoryRow[] {
  return goods
    .map(good => ({
      ...productOf(good),
      invQty: stockOf(good, warehouse.warehouseId),
      onHandOty: usableQty(good, warehouse),
    }))
    .filter(({ invQty }) => invQty > 0);
}
