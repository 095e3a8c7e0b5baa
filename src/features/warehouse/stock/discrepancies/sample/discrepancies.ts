/*
 * Keeps the sample discrepancies in one shared list that starts with two made-up entries, a
 * purchase and a transfer. `noteDiscrepancy` adds to that same list when a receipt differs from
 * what was expected, so readers of `allDiscrepancies` see seeded and new entries alike. A new row
 * has no reason and no verdict yet.
 */
import { serverNow, serverTime } from '@/features/sampleBusiness/days';
import { goods, type SampleGood } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { freshNumber, living } from '@/features/sampleBusiness/living/living';
import type { DifferingReceipt } from '@/features/sampleBusiness/living/stockBook';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import type { ReasonBody } from '../reasons';
import { DiscrepancyKind } from '../rules';

export type Verdict = 'approve' | 'reject';

export interface SampleRow extends Partial<ReasonBody> {
  discrepancyDetailId: string;
  good: SampleGood;
  expectedQty: number;
  actualQty: number;
  verdict?: Verdict;
}

export interface SampleDiscrepancy {
  discrepancyId: string;
  sourceRequisitionHeaderId: string;
  discrepancyKind: string;
  discrepancyKindDesc: string;
  insertDate: string;
  warehouseId: string;
  reference: string;
  /** The stock book already has the counted quantities. Otherwise it gets them when the difference is approved. */
  isBooked: boolean;
  rows: SampleRow[];
  verdict?: Verdict;
}

const PURCHASE = { discrepancyKind: DiscrepancyKind.Receipt, discrepancyKindDesc: 'رسید خرید' };
const TRANSFER = {
  discrepancyKind: DiscrepancyKind.WarehouseTransfer,
  discrepancyKindDesc: 'انتقال بین انبارها',
};
const FIRST_NUMBER = 29_000;

/** Makes one row for each difference, with goods of which the warehouse has plenty. */
function seed(
  place: number,
  kind: typeof PURCHASE | typeof TRANSFER,
  differences: number[],
): SampleDiscrepancy {
  // Place 1 gives 29010, and its rows get 29011, 29012 and so on. Ten or more differences for one
  // place would run into the numbers of the next.
  const number = FIRST_NUMBER + place * 10;
  // `place` indexes both the stock of a good and `warehouses`, so the two have to be in the same
  // order.
  const plentiful = goods.filter(({ stock }) => stock[place].qty >= 24);
  // A difference of -3 gives 20 expected and 17 counted. Taking every ninth good varies the rows,
  // and three differences need at least 19 plentiful goods. `isBooked` compares by identity, so
  // `kind` must be the constant `TRANSFER` itself, not a copy.
  return {
    ...kind,
    discrepancyId: sampleId('other', number),
    sourceRequisitionHeaderId: sampleId('requisition', number),
    insertDate: serverTime(1 + place * 2, '11:20'),
    warehouseId: warehouses[place].warehouseId,
    reference: String(number),
    isBooked: kind === TRANSFER,
    rows: differences.map((difference, index) => ({
      discrepancyDetailId: sampleId('other', number + index + 1),
      good: plentiful[index * 9],
      expectedQty: 20,
      actualQty: 20 + difference,
    })),
  };
}

/**
 * The seeded purchase is not booked yet, while the transfer is.
 */
export const allDiscrepancies = living(() => [seed(0, PURCHASE, [-3, 2]), seed(1, TRANSFER, [-1, -4, 1])]);

export function noteDiscrepancy({
  requisitionHeaderId,
  cause,
  warehouseId,
  reference,
  lines,
}: DifferingReceipt): void {
  // Changes the shared list in place and puts the newest first. Unlike a seeded purchase, a
  // receipt noted here is booked whatever its cause.
  allDiscrepancies().unshift({
    ...(cause === 'transfer' ? TRANSFER : PURCHASE),
    discrepancyId: sampleId('other', freshNumber()),
    sourceRequisitionHeaderId: requisitionHeaderId,
    insertDate: serverNow(),
    warehouseId,
    reference,
    isBooked: true,
    rows: lines.map(({ good, expectedQty, countedQty }) => ({
      discrepancyDetailId: sampleId('other', freshNumber()),
      good,
      expectedQty,
      actualQty: countedQty,
    })),
  });
}
