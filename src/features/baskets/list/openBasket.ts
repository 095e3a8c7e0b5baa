/*
 * Pushes a basket's detail route with the id, seller, title and kind as params, sending missing
 * names as empty strings.
 */
import { router } from 'expo-router';

import type { BasketRow, ItemKind } from '../rules';

export function openBasket({ orderHeaderId, storeId, storeName, title }: BasketRow, kind: ItemKind): void {
  router.push({
    pathname: '/basket/[id]',
    params: { id: orderHeaderId, storeId, storeName: storeName ?? '', title: title ?? '', kind },
  });
}
