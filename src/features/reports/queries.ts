/*
 * Provides the React Query hooks that read the reports. Each key holds the shop and whatever else
 * selects the answer, so answers for different shops or filters never share a cache entry. Each
 * hook hands the query's signal to its fetch function, which lets a read that is no longer needed
 * be cancelled. The report hooks turn retries off, so a failure shows at once and trying again is
 * left to the user.
 */
import { keepPreviousData, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { fetchFiscalYears } from '@/core/server/fiscalYears';
import { lasting } from '@/core/server/queryClient';
import { nextStartRowOf } from '@/core/server/rowPages';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { type DebtListFilters, debtListRequest } from './debts/filters';
import { type FollowupFilters, type FollowupRequest, followupRequestOf } from './receivables/rules';
import { fetchCashFlow, fetchDebtPage, fetchReceivablesFollowup, fetchStatement } from './service';
import type { StatementRequest } from './statements/form';
import type { StatementKind } from './statements/rules';

/**
 * A new request parameter has to go into the key, too; otherwise a cached answer for another value
 * would be served.
 */
const cashFlowKeys = {
  report: (shop: ShopId, months: number) => ['reports', 'cashFlow', 'report', shop, months] as const,
};
const financialStatementsKeys = {
  statement: (shop: ShopId, kind: StatementKind, request: StatementRequest) =>
    ['reports', 'financialStatements', 'statement', shop, kind, request] as const,
  fiscalYears: (shop: ShopId) => ['reports', 'financialStatements', 'fiscalYears', shop] as const,
};
const debtsKeys = {
  list: (shop: ShopId, filters: DebtListFilters) => ['reports', 'debts', 'list', shop, filters] as const,
};
const receivablesKeys = {
  followup: (shop: ShopId, body: FollowupRequest) =>
    ['reports', 'receivables', 'followup', shop, body] as const,
};

/**
 * An answer stays fresh for 60,000 ms, one minute. While another number of months loads, the
 * previous report stays as placeholder data instead of the screen falling back to loading.
 */
export function useCashFlow(months: number) {
  return useQuery({
    queryKey: cashFlowKeys.report(useShopId(), months),
    queryFn: ({ signal }) => fetchCashFlow(months, signal),
    staleTime: 60_000,
    retry: false,
    placeholderData: keepPreviousData,
  });
}

/**
 * Keeps no previous data, so another kind or request starts without figures and never shows those
 * of a different statement.
 */
export function useFinancialStatement(kind: StatementKind, request: StatementRequest) {
  return useQuery({
    queryKey: financialStatementsKeys.statement(useShopId(), kind, request),
    queryFn: ({ signal }) => fetchStatement(kind, request, signal),
    staleTime: 60_000,
    retry: false,
  });
}

export function useFiscalYears() {
  return useQuery({
    queryKey: financialStatementsKeys.fiscalYears(useShopId()),
    queryFn: ({ signal }) => fetchFiscalYears(signal),
    ...lasting(Infinity),
  });
}

/**
 * The page parameter is a start row: 0 first, then whatever nextStartRowOf returns, until null or
 * undefined ends the list. It isn't in the key because all pages of one set of filters share one
 * cache entry.
 */
export function useDebtList(filters: DebtListFilters) {
  return useInfiniteQuery({
    queryKey: debtsKeys.list(useShopId(), filters),
    queryFn: ({ pageParam, signal }) => fetchDebtPage(debtListRequest(filters, pageParam), signal),
    initialPageParam: 0,
    getNextPageParam: nextStartRowOf,
    retry: false,
  });
}

export function useReceivablesFollowup(filters: FollowupFilters) {
  // The same body serves as key and request, so filters that lead to equal bodies share one
  // answer.
  const body = followupRequestOf(filters);
  return useQuery({
    queryKey: receivablesKeys.followup(useShopId(), body),
    queryFn: ({ signal }) => fetchReceivablesFollowup(body, signal),
    retry: false,
    placeholderData: keepPreviousData,
  });
}
