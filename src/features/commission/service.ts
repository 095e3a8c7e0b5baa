/*
 * Sends the commission requests and brings the answers into the shapes that the hooks return. An
 * answer may be null or lack fields, so it passes through a normalizer or a list helper before it
 * leaves. Failures aren't caught here: the promise rejects, and the caller's query holds the
 * error.
 */
import { api } from '@/core/server/api';
import { type ColumnDescription, flattenMeta } from '@/core/server/columns';
import { arrayOf, listOf } from '@/core/server/lists';

import type { CommissionMetric } from './metrics';
import type { MonthRange } from './months';
import {
  type CommissionOverview,
  type CommissionStatement,
  normalizeLines,
  normalizeMyCommission,
  normalizeStatement,
  type PooledCommission,
} from './rules';

export async function fetchMyCommission(signal: AbortSignal): Promise<CommissionOverview> {
  // This request names no period and sends both dates as null, unlike the pooled and statement
  // requests, which send a range.
  const body = { fromDate: null, toDate: null };
  const { data } = await api.sal.post<Partial<CommissionOverview> | null>('commission/my', body, { signal });
  return normalizeMyCommission(data);
}

export async function fetchMyPooledCommission(
  range: MonthRange,
  signal: AbortSignal,
): Promise<PooledCommission> {
  const { data } = await api.sal.post<{ meta?: ColumnDescription } | null>('commission/my/pooled', range, {
    signal,
  });
  // The nested column descriptions are flattened to their leaves. The lines keep the server's
  // extra fields, so that a column can find its value in them.
  return { meta: flattenMeta(data?.meta), list: normalizeLines(listOf(data)) };
}

export async function fetchMyCommissionStatement(
  range: MonthRange,
  signal: AbortSignal,
): Promise<CommissionStatement> {
  const { data } = await api.sal.post<Partial<CommissionStatement> | null>('commission/my/statement', range, {
    signal,
  });
  return normalizeStatement(data);
}

/** The server lists the metrics only when it validates a formula, so this sends a simple one. */
export async function fetchCommissionMetrics(signal: AbortSignal): Promise<CommissionMetric[]> {
  const { data } = await api.sal.post<{ variables?: CommissionMetric[] } | null>(
    'commission/formula/validate',
    { formulaText: '0' },
    { signal },
  );
  return arrayOf(data?.variables);
}
