import { useQueryClient } from '@tanstack/react-query';

import { useShopId } from '@/core/session/useShopId';
import { useMoves } from '@/patterns';

import type { PriceViewQuery } from '../priceView';
import { productsKeys } from '../queries';
import type { ProductRow } from '../rules';

/** Opens the detail of a row of the list, which shows the row at once. */
export function useOpenProduct(query: PriceViewQuery): (row: ProductRow) => void {
  const { push } = useMoves();
  const queryClient = useQueryClient();
  const shop = useShopId();

  return row => {
    const { itemNumber } = row;
    if (!itemNumber) return;
    const { kind } = query;
    const itemKey = productsKeys.item(shop, kind, itemNumber);
    queryClient.setQueryData(itemKey, row);
    // A row that a save has outdated is read again by the detail.
    const isOutdated = queryClient.getQueryState(productsKeys.list(shop, query))?.isInvalidated;
    if (isOutdated) void queryClient.invalidateQueries({ queryKey: itemKey });
    push({ pathname: '/products/[id]', params: { id: itemNumber, kind } });
  };
}
