/*
 * Adds a quantity of one market item to a basket. It also gives `useChange` the means to find out
 * whether an addition arrived: the quantity held before and a count of it afterwards.
 */
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { basketReads } from '../changes';
import { basketKeys } from '../keys';
import { qtyOfItem } from '../rules';
import { fetchAllBasketLines, quickAdd, type QuickAddition } from '../service';

type Addition = Omit<QuickAddition, 'orderHeaderId'>;

export function useQuickAdd(orderHeaderId: string, marketItemId: string, handlers: ChangeHandlers<Addition>) {
  const shop = useShopId();

  // Sums all lines of the item, on every page; 0 if the basket has none.
  async function fetchHeldQty(): Promise<number> {
    const { lines } = await fetchAllBasketLines(orderHeaderId);
    return qtyOfItem(lines, marketItemId);
  }

  return useChange(
    {
      key: [...basketKeys.edits(shop, orderHeaderId), 'quickAdd', marketItemId],
      title: 'افزودن به سبد',
      failureText: 'افزودن انجام نشد؛ دوباره تلاش کنید.',
      send: (addition: Addition) => quickAdd({ ...addition, orderHeaderId }),
      stale: basketReads(shop),
      noteBefore: fetchHeldQty,
      // With 2 held before and 3 ordered, only a total of exactly 5 counts as arrived.
      hasArrived: async ({ orderQty }, before) => (await fetchHeldQty()) === before + orderQty,
      correction: 'برای اصلاح، تعداد آن را در سبد تغییر دهید.',
    },
    handlers,
  );
}
