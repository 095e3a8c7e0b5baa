/*
 * Builds a tap handler for list rows that hands the row to the query cache and then pushes the
 * detail route.
 */
import { useQueryClient } from '@tanstack/react-query';

import { openWithRow } from '@/core/server/queryClient';
import { useShopId } from '@/core/session/useShopId';
import { useMoves } from '@/patterns';

import type { PriceViewQuery } from '../priceView';
import { productsKeys } from '../queries';
import type { ProductRow } from '../rules';

/** Opens the detail with the row from the list, so that it shows at once. */
export function useOpenProduct(query: PriceViewQuery): (row: ProductRow) => void {
  const { push } = useMoves();
  const queryClient = useQueryClient();
  const shop = useShopId();

  return row => {
    const { itemNumber } = row;
    // Without an item number there is neither a record key nor a route, so the tap does nothing.
    if (!itemNumber) return;
    const { kind } = query;
    // Comes before the push, so that the row is handed over before navigation starts.
    openWithRow(queryClient, row, {
      listKey: productsKeys.list(shop, query),
      recordKey: productsKeys.item(shop, kind, itemNumber),
    });
    push({ pathname: '/products/[id]', params: { id: itemNumber, kind } });
  };
}
