import { useRef } from 'react';

import { useBasketChange } from '../changes';
import { useAllBasketLines } from '../queries';
import { type OrderLine, qtyOfItem } from '../rules';
import { fetchAllBasketLines, quickAdd, type QuickAddition } from '../service';

/** Adds an item once: the next try after a lost answer only adds what hasn't arrived. */
export function useQuickAdd(orderHeaderId: string) {
  const { data: basket } = useAllBasketLines(orderHeaderId);
  /** The basket as it was before the first try, until one succeeds. */
  const linesBefore = useRef<OrderLine[]>(undefined);

  return useBasketChange(async ({ orderQty, ...item }: Omit<QuickAddition, 'orderHeaderId'>) => {
    const missingQty = orderQty - (await arrivedQty(item.marketSourceBaseItemId));
    linesBefore.current ??= basket?.lines;
    if (missingQty > 0) await quickAdd({ ...item, orderHeaderId, orderQty: missingQty });
    linesBefore.current = undefined;
  });

  async function arrivedQty(marketItemId: string): Promise<number> {
    if (!linesBefore.current) return 0;
    const { lines } = await fetchAllBasketLines(orderHeaderId);
    return Math.max(0, qtyOfItem(lines, marketItemId) - qtyOfItem(linesBefore.current, marketItemId));
  }
}
