import type { Maybe } from '@/core/server/records';
import type { Tone } from '@/design';

import type { DatedValues, MixEntry } from '../records';

export interface PriorityOrder {
  orderHeaderId: string;
  orderNo: Maybe<string>;
  customerName: Maybe<string>;
  warehouseId: string;
  /** How long the order has waited. */
  ageHours: Maybe<number>;
  totalAmount: Maybe<number>;
}

export interface StockAlert {
  warehouseId: string;
  warehouseName: Maybe<string>;
  partNumber: Maybe<string>;
  itemName: Maybe<string>;
  onHandQty: Maybe<number>;
  minQty: Maybe<number>;
  statusTitle: Maybe<string>;
}

/** One person's operations in the period. */
export interface WarehouseStaffRow {
  userId: string;
  name: Maybe<string>;
  collectingCount: Maybe<number>;
  sentCount: Maybe<number>;
  dispatchedCount: Maybe<number>;
  receiptCount: Maybe<number>;
  total: Maybe<number>;
}

export interface WarehouseToday {
  avgCollectionMinutes: Maybe<number>;
  /** The number of requisitions in the average. */
  collectionSampleCount: Maybe<number>;
  remainingTasks: MixEntry[];
}

export interface WarehouseDashboardData {
  isSupervisor: Maybe<boolean>;
  /** All warehouses that the user may see, even if the figures are for only one. */
  warehouses: MixEntry[];
  awaitingCollectionCount: Maybe<number>;
  requisitionStates: MixEntry[];
  collectedInRange: Maybe<number>;
  sentInRange: Maybe<number>;
  dispatchedInRange: Maybe<number>;
  receiptsInRange: Maybe<number>;
  sentToday: Maybe<number>;
  receiptsToday: Maybe<number>;
  /** Each has the values "collecting", "sent", "dispatched" and "receipt". */
  series: DatedValues[];
  activityMix: MixEntry[];
  priorityOrders: PriorityOrder[];
  lowStockCount: Maybe<number>;
  outOfStockCount: Maybe<number>;
  lowStock: StockAlert[];
  staff: WarehouseStaffRow[];
  today: Maybe<WarehouseToday>;
}

/** The open states, in the order in which a requisition passes them. */
export const REQUISITION_TONES: Record<string, Tone> = {
  systemCreated: 'info',
  collecting: 'info',
  sent: 'info',
};

const LATE_AFTER_HOURS = 24;

export function isLate({ ageHours }: PriorityOrder): boolean {
  return (ageHours ?? 0) > LATE_AFTER_HOURS;
}
