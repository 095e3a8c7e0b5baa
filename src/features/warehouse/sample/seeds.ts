/*
 * Builds the requisitions that the sample warehouse starts with. Showcase entries with fixed ids
 * each show a special case, sales that are being collected get a requisition of their own, and
 * routine transfers fill up the collection list. Goods are picked by their position in the
 * catalogue or in the list of well-stocked goods, so a change in those lists changes the lines
 * here. The entries are only built in their stages, which moves no stock.
 */
import { customers } from '@/features/sampleBusiness/businesses';
import { wholeBy } from '@/features/sampleBusiness/chance';
import { serverTime } from '@/features/sampleBusiness/days';
import { goods, type SampleGood } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { allOrders } from '@/features/sampleBusiness/living/orderBook';
import { type SampleWarehouse, warehouses } from '@/features/sampleBusiness/warehouses';

import {
  KEEPER,
  lineOf,
  requisitionOf,
  type SampleLine,
  type SampleRequisition,
  saleRequisitionOf,
  type Stage,
} from './requisition';

/**
 * Taken by position, so the first three warehouses must stay in this order.
 */
const [tehran, karaj, isfahan] = warehouses;
/**
 * The length of the collection list after the routine transfers have filled it up.
 */
const WAITING_FOR_COLLECTION = 40;
const CARRIER = 'باربری پیشگام';

/** Some requisitions show one special case each. Their numbers start at 701, and their ids end with the number. */
export function showcaseId(number: number): string {
  // 701 becomes an id that ends in `000000000701`. The second group stays `0000`, which `lineIdOf`
  // replaces with the line's number.
  return `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`;
}

function plentyIn({ warehouseId }: SampleWarehouse): SampleGood[] {
  // At least 20 pieces in this one warehouse; stock elsewhere doesn't count.
  return goods.filter(({ stock }) =>
    stock.some(entry => entry.warehouseId === warehouseId && entry.qty >= 20),
  );
}

/** Only four of each good are free, so that the platform lowers a higher quantity. */
function scarceLines(): SampleLine[] {
  // Takes places 10 to 12 of the well-stocked goods, so there must be at least 13. The first line
  // asks for 5 with 4 free, so a user who enters 5 gets 4.
  const [first, second, third] = plentyIn(tehran).slice(10);
  return [
    { ...lineOf(first, 5), collectedQty: 3, location: '3-1-2|5-2-1' },
    { ...lineOf(second, 4), location: '' },
    { ...lineOf(third, 2), location: null },
  ].map(line => ({ ...line, freeQty: 4 }));
}

function receiptLines(from: number, to: number): SampleLine[] {
  // Cuts off the start only after mapping, so `i` is the good's place in the catalogue and a good
  // has the same quantity in any range. For 5 to 8, the quantities are 1, 2 and 3, and the first
  // location is 6-2-3.
  return goods
    .slice(0, to)
    .map((good, i) => ({
      ...lineOf(good, (i % 5) + 1),
      location: `${(i % 6) + 1}-${(i % 4) + 1}-${(i % 3) + 1}`,
    }))
    .slice(from);
}

function showcase(number: number, stage: Stage, daysAgo: number) {
  return { id: showcaseId(number), number, stage, at: serverTime(daysAgo) };
}

function showcaseTransfer(
  number: number,
  stage: Stage,
  lines: SampleLine[],
  fields: SampleRequisition['fields'] = {},
) {
  const daysAgo = stage === 'collection' ? 1 : 3;
  return requisitionOf({
    ...showcase(number, stage, daysAgo),
    kind: 'warehouseTransfer',
    from: tehran,
    to: karaj,
    lines,
    fields,
  });
}

function routineTransfer(place: number): SampleRequisition {
  // The three routes take turns. Place 5 goes from Karaj to Tehran, with number 655 and a date 3
  // days ago.
  const [from, to] = [
    [tehran, karaj],
    [tehran, isfahan],
    [karaj, tehran],
  ][place % 3];
  // Starts past places 10 to 17, from which the showcases take their goods in Tehran, and moves on
  // by three for each transfer.
  const first = 20 + place * 3;
  return requisitionOf({
    number: 660 - place,
    kind: 'warehouseTransfer',
    stage: 'collection',
    from,
    to,
    at: serverTime(2 + Math.floor(place / 4), `${15 - (place % 4)}:${wholeBy(place, 10, 55)}`),
    lines: plentyIn(from)
      .slice(first, first + wholeBy(place, 1, 3))
      .map((good, index) => lineOf(good, wholeBy(first + index, 2, 12))),
  });
}

export function seedRequisitions(): SampleRequisition[] {
  const salesIn = (state: string) =>
    allOrders().filter(order => order.kind === 'sale' && order.state === state);
  // The last of these sales becomes number 704 in shipping and the others wait for collection, so
  // there must be at least one.
  const collecting = salesIn('collecting');
  // The last two invoiced sales, the older position first. Both must exist, because 705 and 707
  // are built from them.
  const [billed, delivered] = salesIn('invoice').slice(-2);
  const shipment = (billOfLanding: string, transportationCost?: number) => ({
    billOfLanding,
    transporterCompanyName: CARRIER,
    transportationCost,
  });

  // Sales count down from 699 and routine transfers from 660. With at most 40 entries waiting, the
  // sales end at 662 and the two ranges don't meet.
  const waiting = [
    showcaseTransfer(702, 'collection', scarceLines(), { referenceInsertUserName: KEEPER }),
    showcaseTransfer(703, 'collection', [lineOf(plentyIn(tehran)[14], 4)], {
      collectionWarehouses: `${tehran.warehouseName} (جمع آوری)، ${isfahan.warehouseName} (ارسال)`,
    }),
    ...collecting
      .slice(0, -1)
      .map((order, place) =>
        saleRequisitionOf(order, { number: 699 - place, stage: 'collection', at: order.steps.at(-1)!.at }),
      ),
  ];
  // With 7 waiting, 33 routine transfers are added, numbered 660 to 628.
  const routine = Array.from({ length: WAITING_FOR_COLLECTION - waiting.length }, (_, place) =>
    routineTransfer(place),
  );

  // 705 has a bill and can be received, while 704 and 706 have none and must get one first.
  return [
    requisitionOf({
      ...showcase(701, 'inProgress', 1),
      kind: 'warehouseTransfer',
      from: tehran,
      to: isfahan,
      lines: plentyIn(tehran)
        .slice(16, 18)
        .map(good => lineOf(good, 3)),
      fields: { referenceId: 101, referenceInsertUserName: KEEPER },
    }),
    ...waiting,
    ...routine,
    saleRequisitionOf(collecting.at(-1)!, showcase(704, 'shipping', 2)),
    saleRequisitionOf(billed, { ...showcase(705, 'shipping', 2), fields: shipment('48210', 3_500_000) }),
    requisitionOf({
      ...showcase(706, 'shipping', 3),
      kind: 'returnedSale',
      to: tehran,
      lines: receiptLines(20, 22),
      fields: {
        orderHeaderReturnId: sampleId('other', 706),
        detailOwnerBusinessName: customers[4].businessName,
      },
    }),
    saleRequisitionOf(delivered, {
      ...showcase(707, 'received', 9),
      isShipped: true,
      fields: shipment('47935', 5_200_000),
    }),
    showcaseTransfer(708, 'onRoad', receiptLines(0, 4), shipment('48155')),
    showcaseTransfer(709, 'permanent', receiptLines(0, 25), shipment('48102', 2_800_000)),
    showcaseTransfer(710, 'permanent', receiptLines(5, 8), shipment('48077')),
    requisitionOf({
      ...showcase(711, 'permanent', 5),
      kind: 'initialStock',
      to: isfahan,
      lines: receiptLines(10, 12),
    }),
  ];
}
