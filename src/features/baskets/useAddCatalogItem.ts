import { useRef } from 'react';

import { useBasketChange } from './changes';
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

/** How far a try has come; one that fails leaves it to the next, which goes on from there. */
interface Attempt {
  /** The drafts as they were before a basket was made, by which that basket is known. */
  idsBefore?: ReadonlySet<string>;
  /** The item was sent to the basket: it may lie there although no answer has said so. */
  isSent?: boolean;
}

/** Puts an item of a seller's catalogue into a draft for that seller. */
export function useAddCatalogItem() {
  const attempt = useRef<Attempt>({});

  return useBasketChange(async ({ orderHeaderId, ...item }: CatalogItem) => {
    const basketId = orderHeaderId || (await newBasketFor(item));
    const line = attempt.current.isSent && (await findLine(basketId, item.marketSourceBaseItemId));
    attempt.current.isSent = true;
    if (line) await updateLineQty(line.orderDetailId, item.qty);
    else await addGalleryItem({ ...item, orderHeaderId: basketId });
    attempt.current = {};
  });

  async function newBasketFor({ kind, ownerNetworkId }: Omit<CatalogItem, 'orderHeaderId'>): Promise<string> {
    const drafts = await fetchBaskets(kind, 'draft');
    const { idsBefore } = attempt.current;
    const madeBefore = idsBefore && newDraft(drafts, ownerNetworkId, idsBefore);
    if (madeBefore) return madeBefore.orderHeaderId;

    const draftIds = new Set(drafts.map(draft => draft.orderHeaderId));
    attempt.current.idsBefore = draftIds;
    await addBasket({ kind, ownerNetworkId });
    const made = newDraft(await fetchBaskets(kind, 'draft'), ownerNetworkId, draftIds);
    if (!made) throw new Error('سبد ساخته نشد؛ دوباره تلاش کنید.');
    return made.orderHeaderId;
  }
}

/** The answer to a new basket doesn't name it: it is what the list has gained. */
function newDraft(
  drafts: BasketRow[],
  ownerNetworkId: string,
  idsBefore: ReadonlySet<string>,
): BasketRow | undefined {
  return drafts.find(
    ({ storeId, orderHeaderId }) => storeId === ownerNetworkId && !idsBefore.has(orderHeaderId),
  );
}

async function findLine(basketId: string, marketItemId: string): Promise<OrderLine | undefined> {
  const { lines } = await fetchAllBasketLines(basketId);
  return lines.find(({ msbiId }) => msbiId === marketItemId);
}
