import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { useBasketChange } from './changes';
import { basketKeys, useShopId } from './keys';
import type { BasketRow, OrderLine } from './rules';
import {
  addBasket,
  addGalleryItem,
  fetchAllBasketLines,
  fetchBaskets,
  type NewBasketItem,
  updateLineQty,
} from './service';

type CatalogItem = Omit<NewBasketItem, 'orderHeaderId'> & {
  /** Without a basket, one is made. */
  orderHeaderId: string | null;
};

/** Puts an item of a seller's catalogue into a draft for that seller. */
export function useAddCatalogItem() {
  const queryClient = useQueryClient();
  const shop = useShopId();
  /** An earlier try may have brought the item into the basket although no answer has said so. */
  const isSent = useRef(false);

  return useBasketChange(async ({ orderHeaderId, ...item }: CatalogItem) => {
    const basketId = orderHeaderId || (await newBasketFor(item));
    const line = isSent.current && (await findLine(basketId, item.marketSourceBaseItemId));
    isSent.current = true;
    if (line) await updateLineQty(line.orderDetailId, item.qty);
    else await addGalleryItem({ ...item, orderHeaderId: basketId });
    isSent.current = false;
  });

  /** The answer to a new basket doesn't name it: it is the draft that the buyer's list doesn't show yet. */
  async function newBasketFor({ kind, ownerNetworkId }: Omit<CatalogItem, 'orderHeaderId'>): Promise<string> {
    const listKey = basketKeys.list(shop, kind, 'draft');
    const drafts = await fetchBaskets(kind, 'draft');
    const shown = queryClient.getQueryData<BasketRow[]>(listKey) ?? drafts;
    const shownIds = new Set(shown.map(({ orderHeaderId }) => orderHeaderId));
    const isNew = ({ storeId, orderHeaderId }: BasketRow) =>
      storeId === ownerNetworkId && !shownIds.has(orderHeaderId);

    // An earlier try may have made it without an answer.
    const madeBefore = drafts.find(isNew);
    if (madeBefore) return madeBefore.orderHeaderId;

    await addBasket({ kind, ownerNetworkId });
    const draftsNow = await fetchBaskets(kind, 'draft');
    const made = draftsNow.find(isNew);
    if (!made) throw new Error('سبد ساخته نشد؛ دوباره تلاش کنید.');
    // Should the item be refused, the next try finds the basket there.
    queryClient.setQueryData(listKey, draftsNow);
    return made.orderHeaderId;
  }
}

async function findLine(basketId: string, marketItemId: string): Promise<OrderLine | undefined> {
  const { lines } = await fetchAllBasketLines(basketId);
  return lines.find(({ msbiId }) => msbiId === marketItemId);
}
