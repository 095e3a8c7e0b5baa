import type { Maybe } from '@/core/server/records';
import type { Tone } from '@/design';

import type { DatedValues, MixEntry, RankedSales, SalesComparison, SalesOverview } from '../records';
import { percent, sumOf } from '../rules';

export interface QueueEntry {
  /** The state of the orders in this queue. */
  key: string;
  title: Maybe<string>;
  openCount: Maybe<number>;
  avgAgeDays: Maybe<number>;
  maxAgeDays: Maybe<number>;
  /** The percentage of orders that have waited longer than the queue allows. */
  overSlaPercent: Maybe<number>;
  /** 1 is good, 2 needs attention, 3 is critical. */
  status: number;
  statusTitle: Maybe<string>;
}

export interface ExecutiveDashboardData extends SalesOverview {
  provinceMix: RankedSales[];
  purchaseAmount: Maybe<number>;
  purchaseCount: Maybe<number>;
  /** Each has the values "sale" and "purchase". */
  saleVsPurchase: DatedValues[];
  orderPipeline: MixEntry[];
  queues: QueueEntry[];
}

/** In the order in which an order passes these states. Open states are counted now, the last two over the period. */
export const PIPELINE_TONES: Record<string, Tone> = {
  draft: 'info',
  proforma: 'info',
  financialReview: 'warning',
  collecting: 'warning',
  invoice: 'success',
  canceled: 'danger',
};

const OPEN_STATES = ['draft', 'proforma', 'financialReview', 'collecting'];
const SHOWN_PROVINCES = 5;
const GOOD_QUEUE = 1;
const QUEUE_TONES: Record<number, Tone | undefined> = { 1: 'success', 2: 'warning', 3: 'danger' };

export function ordersInProgress(pipeline: MixEntry[]): number {
  return sumOf(pipeline, ({ key, count }) => (OPEN_STATES.includes(key) ? count : 0));
}

export function todayChange(kpi: Maybe<SalesComparison>): { note: string; tone: Tone } {
  const change = kpi?.previous ? kpi.saleAmountChangePercent : null;
  if (change == null) return { note: 'جدید', tone: 'accent' };
  const size = percent(Math.abs(change));
  return change >= 0 ? { note: `▲ ${size}`, tone: 'success' } : { note: `▼ ${size}`, tone: 'danger' };
}

/** The largest provinces, then all others in one row. */
export function provinceRows(provinces: RankedSales[]): RankedSales[] {
  const sorted = [...provinces].sort((one, other) => (other.saleAmount ?? 0) - (one.saleAmount ?? 0));
  const rest = sorted.slice(SHOWN_PROVINCES);
  if (rest.length === 0) return sorted;
  return [
    ...sorted.slice(0, SHOWN_PROVINCES),
    {
      key: '__other',
      rank: null,
      label: 'سایر استان‌ها',
      saleAmount: sumOf(rest, ({ saleAmount }) => saleAmount),
      sharePercent: sumOf(rest, ({ sharePercent }) => sharePercent),
    },
  ];
}

/** Late orders are computed from a percentage, so each queue's number is rounded before the sum. */
export function queueTotals(queues: Pick<QueueEntry, 'openCount' | 'overSlaPercent' | 'status'>[]) {
  const over = sumOf(queues, ({ openCount, overSlaPercent }) =>
    Math.round(((openCount ?? 0) * Math.min(Math.max(overSlaPercent ?? 0, 0), 100)) / 100),
  );
  return {
    within: sumOf(queues, ({ openCount }) => openCount) - over,
    over,
    attention: sumOf(queues, ({ openCount, status }) => (status === GOOD_QUEUE ? 0 : openCount)),
  };
}

export function queueTone({ status }: QueueEntry): Tone {
  return QUEUE_TONES[status] ?? 'neutral';
}

/** Keeps the text after a Latin term from taking on its left-to-right direction. */
export function latinTerm(term: string): string {
  return `${term}\u200F`;
}
