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
  /** The percentage of the group's sales. */
  sharePercent: Maybe<number>;
  commission: Maybe<number>;
  collected: Maybe<number>;
}

export interface RegionPerformance {
  /** Null for sales outside all regions. */
  saleGroupId: Maybe<string>;
  name: Maybe<string>;
  saleAmount: Maybe<number>;
  sharePercent: Maybe<number>;
  /** Null or 0 if no plan is running. */
  targetAmount: Maybe<number>;
  achievementPercent: Maybe<number>;
}

export interface SalesDashboardData extends SalesOverview {
  /** Only for the manager. */
  sellers: SellerPerformance[];
  regions: RegionPerformance[];
  /** Only for the supervisor. */
  team: SellerPerformance[];
  mySales: Maybe<SalesMetrics>;
  activeCustomerCount: Maybe<number>;
  /** Only for the seller. */
  brandMix: RankedSales[];
}

/** The server's id for sales without a known salesperson. */
const NOBODY = '00000000-0000-0000-0000-000000000000';

export function sellerName(name: Maybe<string>, id: string): string {
  return name && id !== NOBODY ? name : 'نامشخص';
}

export function initialsOf(name: string): string {
  const words = name.split(/\s+/).filter(Boolean).slice(0, 2);
  return words.map(word => Array.from(word)[0]).join(' ') || '؟';
}

/** In percent, with one decimal; null if nothing was sold. */
export function collectionRate(collected: Maybe<number>, total: Maybe<number>): number | null {
  return total ? Math.round(((collected ?? 0) / total) * 1000) / 10 : null;
}
