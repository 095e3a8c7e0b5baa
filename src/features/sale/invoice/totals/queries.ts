import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { lasting } from '@/core/server/queryClient';
import type { Read } from '@/core/server/read';

import { saleKeys } from '../../keys';
import type { OrderSummaryRow } from '../../records';
import { updateBySeller } from '../service';
import { totalsInputs } from './rules';

export type SummaryRead = Read<OrderSummaryRow | null>;

/**
 * Requests the totals again whenever the summary's figures have changed. The figures are part of the key, so a late
 * answer never shows for newer lines.
 */
export function useTotals(orderHeaderId: string, summary: SummaryRead) {
  return useQuery({
    queryKey: [...saleKeys.totals(orderHeaderId), totalsInputs(summary.data)],
    queryFn: () => updateBySeller(orderHeaderId, null),
    enabled: summary.data !== undefined || summary.errorUpdateCount > 0,
    placeholderData: keepPreviousData,
    ...lasting(Infinity),
    gcTime: 0,
  });
}
