import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';

import type { PeriodRange } from '@/core/format/periods';
import type { Read } from '@/core/server/read';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import type { DashboardRequest, HomeDashboardKind } from './kinds';
import { fetchCommissionTotal, fetchHomeDashboard, fetchHomeResolve } from './service';

export const homeKeys = {
  all: ['home'] as const,
  resolve: (shop: ShopId) => ['home', 'resolve', shop] as const,
  /** The key contains the whole body, so that equal requests of several cards share one answer. */
  dashboard: (shop: ShopId, kind: HomeDashboardKind | null, body: DashboardRequest) =>
    ['home', 'dashboard', shop, kind ?? 0, body] as const,
  myCommission: (shop: ShopId, fromDate: string, toDate: string) =>
    ['home', 'myCommission', shop, fromDate, toDate] as const,
};

/** Answers are cached for a working day, so that old figures show at once while they are renewed. */
const SETTINGS = { staleTime: 60_000, gcTime: 8 * 3_600_000, retry: false };

export function useHomeResolve() {
  return useQuery({ queryKey: homeKeys.resolve(useShopId()), queryFn: fetchHomeResolve, ...SETTINGS });
}

export function useHomeDashboard(kind: HomeDashboardKind | null, body: DashboardRequest, enabled = true) {
  return useQuery({
    queryKey: homeKeys.dashboard(useShopId(), kind, body),
    queryFn: kind === null ? skipToken : () => fetchHomeDashboard(kind, body),
    enabled: enabled && kind !== null,
    ...SETTINGS,
  });
}

export function useMyCommission(period: PeriodRange, enabled: boolean) {
  return useQuery({
    queryKey: homeKeys.myCommission(useShopId(), period.fromDate, period.toDate),
    queryFn: () => fetchCommissionTotal(period),
    enabled,
    ...SETTINGS,
  });
}

/** The returned function renews all reads that the home screen shows. */
export function useRenewHome(): Read<unknown>['refetch'] {
  const queryClient = useQueryClient();
  return options => queryClient.refetchQueries({ queryKey: homeKeys.all, type: 'active' }, options);
}
