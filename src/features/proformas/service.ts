import { api } from '@/core/api';

import { BUYER_PROFORMA_STATE_ID, type OrderSummaryRow } from './rules';

export async function fetchProformaList(
  isRejected: boolean,
  signal: AbortSignal,
): Promise<OrderSummaryRow[]> {
  const { data } = await api.sal.get<{ list?: OrderSummaryRow[] } | null>(
    `order/orderConfirmdList/${BUYER_PROFORMA_STATE_ID}`,
    { params: { isRejected }, signal },
  );
  return data?.list ?? [];
}
