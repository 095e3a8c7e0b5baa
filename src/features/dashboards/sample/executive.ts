/*
 * Builds the executive's sample dashboard by adding purchases, provinces, the order pipeline and
 * waiting queues to the common sales overview. The open states and their waiting limits come from
 * one table, which drives both the pipeline and the queues. Open orders are counted as they stand
 * now, while billed and canceled orders are limited to the period.
 */
import type { OrderStateKey } from '@/core/server/orderStates';
import { allOrders, type LivingOrder, STATE_TEXTS } from '@/features/sampleBusiness/living/orderBook';

import type { ExecutiveDashboardData, QueueEntry } from '../executive/rules';
import { shareOf, sumOf } from '../rules';
import { datedValues, daysSince, isWithin, type Period } from './periods';
import { allSales, billedIn, netOf, rankedBy, salesOverview } from './sales';

/**
 * Other sample targets are derived from this one: salesTeam divides it among regions and sellers,
 * so a change here moves those too.
 */
export const MONTHLY_TARGET = 9_000_000_000;

/** The open states, with the days that an order may wait in each. */
const SERVICE_LEVELS: [OrderStateKey, number][] = [
  ['draft', 9],
  ['proforma', 7],
  ['financialReview', 3],
  ['collecting', 2],
];
const STATUS_TITLES = ['مطلوب', 'نیاز به توجه', 'بحرانی'];

const inState = (state: OrderStateKey) => allSales().filter(order => order.state === state);
/**
 * Relies on steps being in time order and not empty.
 */
const lastMovedAt = ({ steps }: LivingOrder) => steps[steps.length - 1].at;

function queueOf([state, slaDays]: [OrderStateKey, number]): QueueEntry {
  // The age runs from the last step, so an order that moves to another state starts again at 0
  // days.
  const ages = inState(state).map(order => daysSince(lastMovedAt(order)));
  const overSlaPercent = shareOf(ages.filter(age => age > slaDays).length, ages.length);
  // Each threshold passed adds one level, and the titles are indexed by status - 1. One of four
  // orders over the limit is 25 percent, which passes 5 but not 50, so the status is 2. An order
  // exactly at its limit is not over it.
  const status = 1 + Number(overSlaPercent > 5) + Number(overSlaPercent > 50);
  // Ages of 1, 2 and 2 days average to 1.7. The divisor of at least 1 and the 0 in Math.max keep
  // an empty queue at 0 instead of NaN and -Infinity.
  return {
    key: state,
    title: STATE_TEXTS[state],
    openCount: ages.length,
    avgAgeDays: Math.round((sumOf(ages, Number) / Math.max(ages.length, 1)) * 10) / 10,
    maxAgeDays: Math.max(0, ...ages),
    overSlaPercent,
    status,
    statusTitle: STATUS_TITLES[status - 1],
  };
}

function stageOf(state: OrderStateKey, orders: LivingOrder[]) {
  return { key: state, title: STATE_TEXTS[state], count: orders.length, amount: sumOf(orders, netOf) };
}

export function executiveAnswer(period: Period): ExecutiveDashboardData {
  const invoices = billedIn(allSales(), period);
  const purchases = billedIn(allOrders(), period).filter(({ kind }) => kind === 'purchase');
  // A canceled order is dated by its last step, not by its billing.
  const canceled = inState('canceled').filter(order => isWithin(lastMovedAt(order), period));
  return {
    ...salesOverview(allSales(), period, MONTHLY_TARGET),
    provinceMix: rankedBy(invoices, ({ customer }) => customer?.province),
    purchaseAmount: sumOf(purchases, netOf),
    purchaseCount: purchases.length,
    saleVsPurchase: datedValues(period, day => ({
      sale: sumOf(billedIn(invoices, day), netOf),
      purchase: sumOf(billedIn(purchases, day), netOf),
    })),
    orderPipeline: [
      ...SERVICE_LEVELS.map(([state]) => stageOf(state, inState(state))),
      stageOf('invoice', invoices),
      stageOf('canceled', canceled),
    ],
    queues: SERVICE_LEVELS.map(queueOf),
  };
}
