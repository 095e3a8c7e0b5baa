import { useRef } from 'react';

import { useBasketChange } from './changes';
import type { BasketRow } from './rules';
import { addBasket, addGalleryItem, fetchBaskets, type NewBasketItem } from './service';

type CatalogItem = Omit<NewBasketItem, 'orderHeaderId'> & {
  /** Without a basket, one is made. */
  orderHeaderId: string | null;
};

/** The drafts as they were before a basket was made, by which that basket is known. */
interface Attempt {
  ownerNetworkId: string;
  idsBefore: ReadonlySet<string>;
}

/** Puts an item of a seller's catalogue into a draft for that seller. */
export function useAddCatalogItem() {
  const lastAttempt = useRef<Attempt | null>(null);

  return useBasketChange(async ({ orderHeaderId, ...item }: CatalogItem) => {
    await addGalleryItem({ ...item, orderHeaderId: orderHeaderId || (await newBasketFor(item)) });
    lastAttempt.current = null;
  });

  /** When the item was refused after its basket had been made, the next try finds that basket. */
  async function newBasketFor({ kind, ownerNetworkId }: Omit<CatalogItem, 'orderHeaderId'>): Promise<string> {
    const drafts = await fetchBaskets(kind, 'draft');
    const attempt = lastAttempt.current;
    const madeBefore = attempt?.ownerNetworkId === ownerNetworkId && newDraft(drafts, attempt);
    if (madeBefore) return madeBefore.orderHeaderId;

    const idsBefore = new Set(drafts.map(draft => draft.orderHeaderId));
    lastAttempt.current = { ownerNetworkId, idsBefore };
    await addBasket({ kind, ownerNetworkId });
    const made = newDraft(await fetchBaskets(kind, 'draft'), lastAttempt.current);
    if (!made) throw new Error('سبد ساخته نشد؛ دوباره تلاش کنید.');
    return made.orderHeaderId;
  }
}

/** The answer to a new basket doesn't name it: it is what the list has gained. */
function newDraft(drafts: BasketRow[], { ownerNetworkId, idsBefore }: Attempt): BasketRow | undefined {
  return drafts.find(
    ({ storeId, orderHeaderId }) => storeId === ownerNetworkId && !idsBefore.has(orderHeaderId),
  );
}
