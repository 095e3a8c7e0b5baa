/*
 * Sends the report requests to the finance API and turns each answer into the type that the
 * screens use. Reports go through reportOf, while the debt list is split into rows and a total.
 * The caller's signal is passed on with each request, so the caller can cancel it.
 */
import { api } from '@/core/server/api';
import { LEAN_LIST_PARAMS, listOf } from '@/core/server/lists';
import { reportOf } from '@/core/server/reportEnvelope';
import type { RowPage } from '@/core/server/rowPages';

import type { CashFlowReport } from './cashFlow/rules';
import type { DebtListRequest } from './debts/filters';
import type { SupplierDebtRow } from './debts/rules';
import type { FollowupReport, FollowupRequest } from './receivables/rules';
import type { StatementRequest } from './statements/form';
import { STATEMENT_PATH, type StatementKind, type StatementResult } from './statements/rules';

export async function fetchCashFlow(months: number, signal: AbortSignal): Promise<CashFlowReport> {
  const { data } = await api.fin.post<unknown>('report/cashflow', { months }, { signal });
  return reportOf(data);
}

/**
 * The kind chooses only the path. Both statements take the same request body.
 */
export async function fetchStatement(
  kind: StatementKind,
  request: StatementRequest,
  signal: AbortSignal,
): Promise<StatementResult> {
  const { data } = await api.fin.post<unknown>(STATEMENT_PATH[kind], request, { signal });
  return reportOf(data);
}

export async function fetchDebtPage(
  body: DebtListRequest,
  signal: AbortSignal,
): Promise<RowPage<SupplierDebtRow>> {
  // The body may be null, so the type makes the code below allow for it.
  const { data } = await api.fin.post<{ totalRecords?: number | null } | null>('receipt/repCredit', body, {
    params: LEAN_LIST_PARAMS,
    signal,
  });
  // A missing total becomes 0 even if there are rows, so 0 does not prove that the list is empty.
  return { rows: listOf(data), totalRows: data?.totalRecords ?? 0 };
}

export async function fetchReceivablesFollowup(
  body: FollowupRequest,
  signal: AbortSignal,
): Promise<FollowupReport> {
  const { data } = await api.fin.post<unknown>('receivable/followup', body, {
    params: LEAN_LIST_PARAMS,
    signal,
  });
  return reportOf(data);
}
