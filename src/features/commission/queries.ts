/*
 * Wraps the commission requests in React Query hooks. The keys of personal results hold the shop's
 * ID, so that a change of shop doesn't bring up another shop's cached answer. Each query function
 * hands on the abort signal, which lets a request be cancelled once its result isn't needed, and
 * automatic retries are off throughout.
 */
import { skipToken, useQuery } from '@tanstack/react-query';

import { lasting } from '@/core/server/queryClient';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { type MetricLookup, metricLookup } from './metrics';
import type { MonthRange } from './months';
import {
  fetchCommissionMetrics,
  fetchMyCommission,
  fetchMyCommissionStatement,
  fetchMyPooledCommission,
} from './service';

const commissionKeys = {
  my: (shop: ShopId) => ['myCommission', 'my', shop] as const,
  pooled: (shop: ShopId, { fromDate, toDate }: MonthRange) =>
    ['myCommission', 'pooled', shop, fromDate, toDate] as const,
  // Without a range the key ends in two nulls. That entry stays without data, because its query
  // function is skipToken.
  statement: (shop: ShopId, range: MonthRange | null) =>
    ['myCommission', 'statement', shop, range?.fromDate ?? null, range?.toDate ?? null] as const,
  /** The same for every business. */
  metrics: ['myCommission', 'metrics'] as const,
};

export function useMyCommission() {
  return useQuery({
    queryKey: commissionKeys.my(useShopId()),
    queryFn: ({ signal }) => fetchMyCommission(signal),
    retry: false,
  });
}

export function useMyPooledCommission(range: MonthRange) {
  return useQuery({
    queryKey: commissionKeys.pooled(useShopId(), range),
    queryFn: ({ signal }) => fetchMyPooledCommission(range, signal),
    retry: false,
  });
}

/** Sends no request while the range is null. */
export function useMyCommissionStatement(range: MonthRange | null) {
  return useQuery({
    queryKey: commissionKeys.statement(useShopId(), range),
    queryFn: range ? ({ signal }) => fetchMyCommissionStatement(range, signal) : skipToken,
    retry: false,
  });
}

/** Until the catalogue is loaded, or if that fails, metrics are shown by their codes. */
export function useMetricLookup(): MetricLookup {
  const { data } = useQuery({
    queryKey: commissionKeys.metrics,
    queryFn: ({ signal }) => fetchCommissionMetrics(signal),
    ...lasting(1_800_000),
    retry: false,
  });
  // Takes data as it is, undefined included, so callers get a lookup from the first render on and
  // needn't handle loading or errors.
  return metricLookup(data);
}
