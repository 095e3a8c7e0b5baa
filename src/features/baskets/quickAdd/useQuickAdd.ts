import { useQueryClient } from '@tanstack/react-query';

import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { basketReads } from '../changes';
import { basketKeys } from '../keys';
import { allLinesOptions } from '../queries';
import { qtyOfItem } from '../rules';
import { fetchAllBasketLines, quickAdd, type QuickAddition, updateLineQty } from '../service';

type Addition = Omit<QuickAddition, 'orderHeaderId'>;

/** Adds an item once: after a lost answer, the basket ends up with what it had before and the quantity set last. */
export function useQuickAdd(orderHeaderId: string, marketItemId: string, handlers: ChangeHandlers<Addition>) {
  const queryClient = useQueryClient();
  const shop = useShopId();

  return useChange(
    {
      key: [...basketKeys.edits(shop, orderHeaderId), 'quickAdd', marketItemId],
      title: 'افزودن به سبد',
      failureText: 'افزودن انجام نشد؛ دوباره تلاش کنید.',
      send: (addition: Addition) => quickAdd({ ...addition, orderHeaderId }),
      stale: basketReads(shop),
      async noteBefore() {
        const { lines } = await queryClient.fetchQuery({
          ...allLinesOptions(shop, orderHeaderId),
          networkMode: 'always',
        });
        return qtyOfItem(lines, marketItemId);
      },
      async hasArrived({ before }, { orderQty }) {
        const { lines } = await fetchAllBasketLines(orderHeaderId);
        const arrivedQty = qtyOfItem(lines, marketItemId) - before;
        const line = lines.findLast(({ msbiId }) => msbiId === marketItemId);
        if (!line || arrivedQty <= 0) return false;
        if (arrivedQty !== orderQty)
          await updateLineQty(line.orderDetailId, (line.qty ?? 0) - arrivedQty + orderQty);
        return true;
      },
    },
    handlers,
  );
}
