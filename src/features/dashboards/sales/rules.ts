import type { Maybe } from '@/core/server/records';

import type { RankedSales, SalesMetrics, SalesOverview } from '../records';

export interface SellerPerformance {
  ownerUserInfoId: string;
  ownerNetworkId?: Maybe<string>;
  name: Maybe<string>;
  isSupervisor: boolean;
  saleAmount: Maybe<number>;
  profitAmount: Maybe<number>;
  invoiceCount: Maybe<number>;
  customerCount: Maybe<number>;
  /** Of the group's sale. */
  sharePercent: Maybe<number>;
  commission: Maybe<number>;
  collected: Maybe<number>;
}

export interface RegionPerformance {
  /** Null: the sale outside every region. */
  saleGroupId: Maybe<string>;
  name: Maybe<string>;
  saleAmount: Maybe<number>;
  sharePercent: Maybe<number>;
  /** Null or 0 where no plan is running. */
  targetAmount: Maybe<number>;
  achievementPercent: Maybe<number>;
}

export interface SalesDashboardData extends SalesOverview {
  /** The manager's. */
  sellers: SellerPerformance[];
  regions: RegionPerformance[];
  /** The supervisor's. */
  team: SellerPerformance[];
  mySales: Maybe<SalesMetrics>;
  activeCustomerCount: Maybe<number>;
  /** The seller's. */
  brandMix: RankedSales[];
}

/** Stands for the sale that no known salesperson made. */
const NOBODY = '00000000-0000-0000-0000-000000000000';

export function sellerName(name: Maybe<string>, id: string): string {
  return name && id !== NOBODY ? name : 'نامشخص';
}

export function initialsOf(name: string): string {
  const words = name.split(/\s+/).filter(Boolean).slice(0, 2);
  return words.map(word => Array.from(word)[0]).join(' ') || '؟';
}

/** In percent, with one decimal; null where nothing was sold. */
export function collectionRate(collected: Maybe<number>, total: Maybe<number>): number | null {
  return total ? Math.round(((collected ?? 0) / total) * 1000) / 10 : null;
}
