/*
 * Fetches one of the two proforma lists, under review or rejected, and can be cancelled through
 * `signal`.
 */
import { api } from '@/core/server/api';
import { arrayOf } from '@/core/server/lists';
import { PROFORMA_STATE_ID } from '@/core/server/orderStates';

import type { OrderSummaryRow } from './rules';

export async function fetchProformaList(
  isRejected: boolean,
  signal: AbortSignal,
): Promise<OrderSummaryRow[]> {
  const { data } = await api.sal.get<{ list?: OrderSummaryRow[] } | null>(
    `order/orderConfirmdList/${PROFORMA_STATE_ID}`,
    { params: { isRejected }, signal },
  );
  // A null body or a missing list ends as an empty array, so callers need no check.
  return arrayOf(data?.list);
}
