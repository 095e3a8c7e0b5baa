/** Records of several dashboards. Amounts are in Rial, percentages from 0 to 100; texts ending in `Str` are Jalali. */

import type { Maybe } from '@/core/server/records';

export interface SalesMetrics {
  /** Without tax, after returns. */
  saleAmount?: Maybe<number>;
  returnAmount?: Maybe<number>;
  profitAmount?: Maybe<number>;
  profitPercent?: Maybe<number>;
  saleQty?: Maybe<number>;
  invoiceCount?: Maybe<number>;
  customerCount?: Maybe<number>;
  avgInvoiceAmount?: Maybe<number>;
  creditAmount?: Maybe<number>;
}

export interface SalesComparison {
  current?: Maybe<SalesMetrics>;
  /** The period before, of the same length. */
  previous?: Maybe<SalesMetrics>;
  saleAmountChangePercent?: Maybe<number>;
  saleQtyChangePercent?: Maybe<number>;
  invoiceCountChangePercent?: Maybe<number>;
  profitPercentChangePoints?: Maybe<number>;
}

export interface SalesPeriod extends SalesMetrics {
  periodLabel: Maybe<string>;
}

export interface RankedSales extends SalesMetrics {
  rank: Maybe<number>;
  key: Maybe<string>;
  label: Maybe<string>;
  sharePercent: Maybe<number>;
}

export interface TargetProgress {
  planName: Maybe<string>;
  fromDateStr: Maybe<string>;
  toDateStr: Maybe<string>;
  targetAmount: number;
  achievedAmount: number;
  remainingAmount: number;
  /** May exceed 100. */
  achievementPercent: Maybe<number>;
}

/** The commission from the period's locked plans. */
export interface CommissionSummary {
  approvedAmount: number;
  pendingAmount: number;
  netSales: number;
  collected: number;
  planCount: number;
}

/** The current state, except for the collected amount, which is for the period. The counts are of counterparties. */
export interface ReceivableSummary {
  totalAmount: number;
  partyCount?: Maybe<number>;
  overdueAmount: number;
  overdueCount?: Maybe<number>;
  dueTodayAmount: number;
  dueTodayCount?: Maybe<number>;
  collectedAmount: number;
  collectedCount?: Maybe<number>;
}

export interface DatedValues {
  dateStr: Maybe<string>;
  values: Maybe<Record<string, Maybe<number>>>;
}

export interface MixEntry {
  key: string;
  title: Maybe<string>;
  count: Maybe<number>;
  amount?: Maybe<number>;
  sharePercent?: Maybe<number>;
}

/** The part of the answer that the executive and the sales dashboards have in common. */
export interface SalesOverview {
  kpi: Maybe<SalesComparison>;
  series: SalesPeriod[];
  target: Maybe<TargetProgress>;
  commission: CommissionSummary;
  receivable: ReceivableSummary;
  saleTypeMix: RankedSales[];
  topCustomers: RankedSales[];
}
