/*
 * Answers the warehouse dashboard from sample requisitions and stock. The steps of each
 * requisition are translated into finished operations, which are then counted by range, by day and
 * by keeper. Open work is counted separately, from the stage where a requisition stands now. The
 * request serves both as the warehouse filter and as the period, so one list of chosen
 * requisitions feeds nearly all the figures.
 */
import { goods } from '@/features/sampleBusiness/goods';
import { totalsOf } from '@/features/sampleBusiness/living/orderBook';
import { stockOf } from '@/features/sampleBusiness/living/stockBook';
import { fullName, personOf, type SamplePerson, staff } from '@/features/sampleBusiness/people';
import { type SampleWarehouse, warehouses } from '@/features/sampleBusiness/warehouses';
import { requisitions } from '@/features/warehouse/sample/pipeline';
import type { SampleRequisition, Stage } from '@/features/warehouse/sample/requisition';

import type { DashboardRequest } from '../kinds';
import { shareOf, sumOf } from '../rules';
import type {
  PriorityOrder,
  StockAlert,
  WarehouseDashboardData,
  WarehouseStaffRow,
} from '../warehouse/rules';
import { datedValues, isWithin, type Period, today } from './periods';

const OPERATION_TITLES = { collecting: 'جمع‌آوری', sent: 'ارسال', dispatched: 'تحویل', receipt: 'رسید' };
/** The last one is the sample account that sees the warehouse dashboards. */
const KEEPERS = [...staff.filter(({ isWarehouseStaff }) => isWarehouseStaff), personOf(3_000)];
/**
 * Stock must be below this to raise an alert: 4 does, 5 does not.
 */
const MINIMUM_STOCK = 5;
const LISTED = 5;
const HOUR_MS = 3_600_000;

/** The operation that a warehouse has finished when a requisition reaches a stage. */
const OPERATION_OF: Partial<Record<Stage, Operation['kind']>> = {
  shipping: 'collecting',
  onRoad: 'sent',
  permanent: 'dispatched',
  received: 'receipt',
};

/**
 * Groups current stages for display, so shipping and onRoad are counted together. This differs
 * from OPERATION_OF, which looks at steps already taken.
 */
const OPEN_STATES: { key: string; title: string; stages: Stage[] }[] = [
  { key: 'systemCreated', title: 'صادرشده توسط سیستم', stages: ['inProgress'] },
  { key: 'collecting', title: 'در حال جمع‌آوری', stages: ['collection'] },
  { key: 'sent', title: 'ارسال‌شده', stages: ['shipping', 'onRoad'] },
];

/**
 * One finished piece of work, dated by the step that ended it.
 */
interface Operation {
  kind: keyof typeof OPERATION_TITLES;
  at: string;
  keeper: SamplePerson;
}

function operationsOf({ number, steps }: SampleRequisition): Operation[] {
  // The remainder ties a requisition to the same keeper on every call. With four keepers, number
  // 10 goes to index 2.
  const keeper = KEEPERS[number % KEEPERS.length];
  // A stage without an entry in OPERATION_OF gives an empty array, which flatMap removes.
  return steps.flatMap(({ stage, at }) =>
    OPERATION_OF[stage] ? { kind: OPERATION_OF[stage], at, keeper } : [],
  );
}

function priorityOrderOf(requisition: SampleRequisition): PriorityOrder {
  const { id, number, order, from, to, lines, at } = requisition;
  // A requisition without an order shows its own number, the receiving warehouse as the customer,
  // and a value of asked quantity times sale price. The age can't go below 0, even if the time
  // lies slightly ahead of the clock.
  return {
    orderHeaderId: id,
    orderNo: String(order?.number ?? number),
    customerName: order?.customer?.businessName ?? to?.warehouseName,
    warehouseId: from?.warehouseId ?? '',
    ageHours: Math.max((Date.now() - Date.parse(at)) / HOUR_MS, 0),
    totalAmount: order ? totalsOf(order).payable : sumOf(lines, line => line.askedQty * line.good.salePrice),
  };
}

function countsOf(operations: Operation[], period: Period) {
  const countOf = (kind: Operation['kind']) =>
    operations.filter(each => each.kind === kind && isWithin(each.at, period)).length;
  // Lists the four kinds explicitly, so a kind without operations is 0 instead of missing;
  // activityMix and the series rely on that.
  return {
    collecting: countOf('collecting'),
    sent: countOf('sent'),
    dispatched: countOf('dispatched'),
    receipt: countOf('receipt'),
  };
}

function staffOf(operations: Operation[], period: Period): WarehouseStaffRow[] {
  return KEEPERS.map(keeper => {
    // Comparing by identity works because operationsOf takes its keepers from this same list.
    // Keepers with no work stay in the result with zeros.
    const own = operations.filter(operation => operation.keeper === keeper);
    const { collecting, sent, dispatched, receipt } = countsOf(own, period);
    return {
      userId: keeper.userId,
      name: fullName(keeper),
      collectingCount: collecting,
      sentCount: sent,
      dispatchedCount: dispatched,
      receiptCount: receipt,
      total: collecting + sent + dispatched + receipt,
    };
  });
}

function alertsOf({ warehouseId, warehouseName }: SampleWarehouse): StockAlert[] {
  // The minimum is the same for every good, and the check is made separately in each warehouse.
  return goods
    .map(good => ({ good, onHandQty: stockOf(good, warehouseId) }))
    .filter(({ onHandQty }) => onHandQty < MINIMUM_STOCK)
    .map(({ good, onHandQty }) => ({
      warehouseId,
      warehouseName,
      partNumber: good.partNumber,
      itemName: good.name,
      onHandQty,
      minQty: MINIMUM_STOCK,
      statusTitle: onHandQty > 0 ? 'کم' : 'تمام‌شده',
    }));
}

export function warehouseAnswer(request: DashboardRequest): WarehouseDashboardData {
  // Without warehouseIds everything is chosen, even a side without an id. An empty list chooses
  // nothing, because ?? replaces only null and undefined, not false.
  const isChosen = (id = '') => request.warehouseIds?.includes(id) ?? true;
  // One chosen side is enough, and a transfer between two chosen warehouses is still listed once.
  const own = requisitions().filter(
    ({ from, to }) => isChosen(from?.warehouseId) || isChosen(to?.warehouseId),
  );
  const operations = own.flatMap(operationsOf);
  const [inRange, ofToday] = [countsOf(operations, request), countsOf(operations, today())];
  // Only the sending warehouse collects, so the receiving side is not enough here. The oldest come
  // first, which makes the cut to LISTED keep those waiting longest.
  const waiting = own
    .filter(({ stage, from }) => stage === 'collection' && isChosen(from?.warehouseId))
    .sort((one, other) => one.at.localeCompare(other.at));
  const alerts = warehouses.filter(({ warehouseId }) => isChosen(warehouseId)).flatMap(alertsOf);
  // Alerts are split by whether anything is left: quantities 3, 0 and 4 give two low and one out
  // of stock.
  const lowStockCount = alerts.filter(({ onHandQty }) => onHandQty).length;
  // The part of today's collecting that remains: 3 waiting and 9 already collected give 25
  // percent.
  const sharePercent = shareOf(waiting.length, waiting.length + ofToday.collecting);

  // The counts cover all matches, while the lists are cut to LISTED. All warehouses are offered as
  // choices, not just the chosen ones. The average collection time is a fixed sample number, and
  // null when nothing was collected today.
  return {
    isSupervisor: true,
    warehouses: warehouses.map(({ warehouseId, warehouseName }) => ({
      key: warehouseId,
      title: warehouseName,
      count: 0,
    })),
    awaitingCollectionCount: waiting.length,
    requisitionStates: OPEN_STATES.map(({ key, title, stages }) => ({
      key,
      title,
      count: own.filter(({ stage, from }) => stages.includes(stage) && isChosen(from?.warehouseId)).length,
    })),
    collectedInRange: inRange.collecting,
    sentInRange: inRange.sent,
    dispatchedInRange: inRange.dispatched,
    receiptsInRange: inRange.receipt,
    sentToday: ofToday.sent,
    receiptsToday: ofToday.receipt,
    series: datedValues(request, day => countsOf(operations, day)),
    activityMix: Object.entries(inRange).map(([key, count]) => ({
      key,
      title: OPERATION_TITLES[key as Operation['kind']],
      count,
    })),
    priorityOrders: waiting.slice(0, LISTED).map(priorityOrderOf),
    lowStockCount,
    outOfStockCount: alerts.length - lowStockCount,
    lowStock: alerts.slice(0, LISTED),
    staff: staffOf(operations, request),
    today: {
      avgCollectionMinutes: ofToday.collecting > 0 ? 35 : null,
      collectionSampleCount: ofToday.collecting,
      remainingTasks: [{ key: 'collecting', title: 'جمع‌آوری', count: waiting.length, sharePercent }],
    },
  };
}
