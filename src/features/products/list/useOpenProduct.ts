import { useQueryClient } from '@tanstack/react-query';

import { productsKeys, useShopId } from '../queries';
import type { ProductKind, ProductRow } from '../rules';
import { useMoves } from '../useMoves';

/** Opens the detail of a row, which shows the row at once. */
export function useOpenProduct(kind: ProductKind): (row: ProductRow) => void {
  const { push } = useMoves();
  const queryClient = useQueryClient();
  const shop = useShopId();

  return row => {
    const { itemNumber } = row;
    if (!itemNumber) return;
    queryClient.setQueryData(productsKeys.item(shop, kind, itemNumber), row);
    push({ pathname: '/products/[id]', params: { id: itemNumber, kind } });
  };
}
