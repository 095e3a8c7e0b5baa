import { formatJalaliDateTime } from '@/core/format/dates';
import type { LeafColumn, TableRow } from '@/core/server/columns';
import type { Sparse } from '@/core/server/records';
import type { StateHistoryRow } from '@/core/server/stateHistory';

/** A sale request is one that the business has received, a purchase request one that it has made. */
export type OrderKind = 'sale' | 'purchase';

export const ORDER_KINDS: readonly OrderKind[] = ['sale', 'purchase'];

export const REQUEST_KIND: Record<OrderKind, number> = { sale: 1, purchase: 0 };

export const MENU_PATH: Record<OrderKind, string> = {
  sale: '/seller/tracking-request',
  purchase: '/purchase/tracking-request',
};

export const PARTY_LABEL: Record<OrderKind, string> = { sale: 'مشتری', purchase: 'تامین‌کننده' };

export type OrderTrackingRow = { orderHeaderId: string } & Sparse<{
  poNoStr: string;
  invoiceNoStr: string;
  refNo: string;
  counterpartyRefNo: string;
  /** The counterparty's name, even if that is the buyer. */
  sellerBusinessName: string;
  insertDate: string;
  isRejected: boolean;
  orderState: string;
  orderStateStr: string;
  city: string;
  /** The province. */
  prev: string;
  totalItems: number;
  totalAssignmentQty: number;
  sumGrossAmount: number;
  sumDiscount: number;
  netAmount: number;
  netAssignmentAmount: number;
  orderTypeDesc: string;
  userName: string;
  isFaceToFace: boolean;
  isInPersonDelivery: boolean;
  orderOriginType: string;
  orderOriginTypeDesc: string;
  progressStr: string;
  isOpen: boolean;
  currentStateSinceStr: string;
  daysInCurrentState: number;
  daysInCurrentStateStr: string;
}>;

/** The totals of all matching requests, not only of the page. */
export type OrderListSummary = Sparse<{
  totalCount: number;
  openCount: number;
  stuckCount: number;
  invoicedCount: number;
  canceledCount: number;
  todayCount: number;
  sumNetAmount: number;
  invoicedNetAmount: number;
}>;

/** `count` ignores the filter of its own column, so that choosing one value doesn't change the other counts. */
export interface FacetOption {
  value: string;
  label: string;
  count: number;
}

export interface OrderPage {
  list: OrderTrackingRow[];
  totalRecords: number;
  summary: OrderListSummary | null;
  statusOptions: FacetOption[];
  prevOptions: FacetOption[];
}

export type OrderStateHistoryRow = StateHistoryRow;

/** The server decides which fields an item has, and their order. */
export interface OrderItems {
  list: TableRow[];
  meta: LeafColumn[];
}

/** The route's parameter can be any text. Only "purchase" means purchases. */
export function orderKindOf(parameter: string): OrderKind {
  return parameter === 'purchase' ? 'purchase' : 'sale';
}

export function madeAtText({ insertDate }: OrderTrackingRow): string {
  const { date, time } = formatJalaliDateTime(insertDate);
  return time ? `${date} · ${time}` : date;
}
