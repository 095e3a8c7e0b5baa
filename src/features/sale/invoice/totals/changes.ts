import { useQueryClient } from '@tanstack/react-query';

import { useChange } from '@/patterns';

import { saleKeys } from '../../keys';
import { updateBySeller } from '../service';

/** The input is the discount as typed: the server decides whether it is a percentage or Rial. */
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
      // The proforma sheet shows the summary's amount.
      stale: [saleKeys.summary(orderHeaderId)],
    },
    { failureAs: 'toast' },
  );
}
