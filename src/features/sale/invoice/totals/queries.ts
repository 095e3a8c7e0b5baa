import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query';

import type { Read } from '@/core/server/read';
import { useChange } from '@/patterns';

import { totalsInputs } from './rules';
import { saleKeys } from '../../keys';
import type { OrderSummaryRow } from '../../records';
import { updateBySeller } from '../service';

export type SummaryRead = Read<OrderSummaryRow | null>;

/**
 * Has the server compute the totals, once for each state of the summary. Keyed by that state, a late answer can never
 * stand for newer lines.
 */
export function useTotals(orderHeaderId: string, summary: SummaryRead) {
  return useQuery({
    queryKey: [...saleKeys.totals(orderHeaderId), totalsInputs(summary.data)],
    queryFn: () => updateBySeller(orderHeaderId, null),
    enabled: summary.data !== undefined || summary.errorUpdateCount > 0,
    placeholderData: keepPreviousData,
    staleTime: Infinity,
    gcTime: 0,
  });
}

/** Takes the discount as typed: the server tells a percentage from Rial. */
export function useHeaderDiscount(orderHeaderId: string) {
  const queryClient = useQueryClient();
  return useChange(
    {
      key: [...saleKeys.edits(orderHeaderId), 'headerDiscount'],
      title: 'ثبت تخفیف کلی',
      send: async (leakage: number) => {
        const totals = await updateBySeller(orderHeaderId, leakage);
        queryClient.setQueriesData({ queryKey: saleKeys.totals(orderHeaderId) }, totals);
      },
      // The proforma sheet names the summary's amount.
      stale: [saleKeys.summary(orderHeaderId)],
    },
    { failureAs: 'toast' },
  );
}
