/*
 * Turns the sample requisitions into the answers that the warehouse screens ask for: item lists, a
 * summary of the bills on the road and a history of states. Items and history are built from a
 * requisition that the caller passes in, while the summary reads the whole pipeline. Nothing here
 * changes a requisition.
 */
import { formatJalaliDate } from '@/core/format/dates';
import { toLatinDigits } from '@/core/format/digits';
import { seller, suppliers } from '@/features/sampleBusiness/businesses';
import { placeOf } from '@/features/sampleBusiness/living/stockBook';
import type { SampleWarehouse } from '@/features/sampleBusiness/warehouses';

import type { BolSummaryRow, RequisitionItem } from '../requisitions/rules';
import type { RequisitionStateHistoryRow } from '../transfers/records';
import { requisitions } from './pipeline';
import {
  isOnRoad,
  KEEPER,
  lineIdOf,
  rowOf,
  type SampleLine,
  type SampleRequisition,
  type Stage,
} from './requisition';

/**
 * For each stage, the document whose state changes and the name of its new state. `historyOf` uses
 * the document's name to keep the two chains of states apart.
 */
const STAGE_TEXTS: Record<Stage, [paper: string, state: string]> = {
  inProgress: ['حواله', 'اولویت جمع آوری'],
  collection: ['حواله', 'جمع آوری'],
  shipping: ['حواله', 'ارسال'],
  onRoad: ['حواله', 'در راه'],
  permanent: ['رسید', 'رسید موقت'],
  received: ['رسید', 'رسید دائم'],
  returned: ['حواله', 'برگشت'],
};

export function listAnswer<Row>(list: Row[]) {
  return { list, meta: [] };
}

/**
 * Only an undefined location falls back to the good's place in the warehouse `at`. A null location
 * is kept, so a line can deliberately have no place.
 */
function itemOf(
  requisition: SampleRequisition,
  { good, location }: SampleLine,
  place: number,
  at?: SampleWarehouse,
) {
  return {
    requisitionDetailId: lineIdOf(requisition, place),
    partNumber: good.partNumber,
    itemName: good.name,
    omsbiLocation: location === undefined && at ? placeOf(good, at.warehouseId) : location,
  };
}

export function collectedItemsOf(requisition: SampleRequisition): RequisitionItem[] {
  // Suppliers alternate with null: places 0 and 2 get one, place 1 doesn't. The remainder starts
  // the suppliers again when the lines outnumber them.
  return requisition.lines.map((line, place) => ({
    ...itemOf(requisition, line, place, requisition.from),
    sourceName: place % 2 === 0 ? suppliers[place % suppliers.length].businessName : null,
    assignmentQty: line.askedQty,
    qty: line.collectedQty,
  }));
}

export function receiptItemsOf(requisition: SampleRequisition, search = ''): RequisitionItem[] {
  const piece = search.toLowerCase();
  // Filtering comes after mapping because the line's id is made from its place. If only the third
  // line matches, it must still have the id of the third line.
  return requisition.lines
    .map((line, place) => ({
      ...itemOf(requisition, line, place, requisition.to),
      qty: line.receivedQty ?? line.collectedQty,
    }))
    .filter(({ partNumber, itemName }) => `${partNumber} ${itemName}`.toLowerCase().includes(piece));
}

/** The number of bills on the road to each warehouse. */
export function bolSummary(): BolSummaryRow[] {
  const rows = requisitions().filter(isOnRoad).map(rowOf);
  // The set keeps one entry per warehouse in order of first appearance: rows to A, B and A give A
  // with 2 and B with 1. `bills[0]` exists because each id was taken from these rows.
  return [...new Set(rows.map(row => row.toWarehouseId))].map(warehouseId => {
    const bills = rows.filter(row => row.toWarehouseId === warehouseId);
    return {
      sellerName: seller.businessName,
      requisitionCount: bills.length,
      warehouseName: bills[0].warehouseName,
      warehouseCity: bills[0].city,
    };
  });
}

export function historyOf({ number, at, steps }: SampleRequisition): RequisitionStateHistoryRow[] {
  // Starts with the draft, followed by the recorded steps. The first step is at index 1, so the
  // receipt's row inserted at index 2 comes right after it.
  const changes = [
    { paper: 'حواله', state: 'پیش نویس', at, reason: undefined },
    ...steps.map(({ stage, ...step }) => ({
      ...step,
      paper: STAGE_TEXTS[stage][0],
      state: STAGE_TEXTS[stage][1],
    })),
  ];
  // The receiver's document is created as soon as the sender's is issued.
  changes.splice(2, 0, { paper: 'رسید', state: 'در انتظار رسید', at, reason: undefined });
  // The previous state is the last earlier one of the same document, or null for its first row. A
  // shipping step after collection therefore skips the receipt's row between them. Place 2 is that
  // inserted row, the only one with the system as its actor.
  return changes.map((change, place) => ({
    rowNumber: place + 1,
    stage: change.paper,
    referenceTitle: `${change.paper === 'رسید' ? 'RC' : 'RH'}-${number}`,
    fromState:
      changes
        .slice(0, place)
        .filter(({ paper }) => paper === change.paper)
        .at(-1)?.state ?? null,
    toState: change.state,
    changeDateStr: toLatinDigits(formatJalaliDate(change.at)),
    changeTimeStr: change.at.slice(11, 16),
    actorText: place === 2 ? 'سیستم' : '',
    changeUserName: KEEPER,
    reason: change.reason,
  }));
}
