import { ApiError } from '@/core/server/apiError';
import type { ItemKind } from '@/core/server/itemKinds';
import { sessionGeneration } from '@/core/session/sessionStore';
import { useShopId } from '@/core/session/useShopId';
import { beforeSending, type ChangeHandlers, useChange } from '@/patterns';

import { basketReads } from '../changes';
import { basketKeys } from '../keys';
import { galleryCommit, linesByItem, qtyOfItem } from '../rules';
import {
  addBasket,
  addGalleryItem,
  deleteLine,
  fetchAllBasketLines,
  fetchBaskets,
  updateLineQty,
} from '../service';

const HAS_CHANGED = 'تعداد این کالا در سبد تغییر کرده است؛ آن را ببینید و دوباره ثبت کنید.';

interface ItemOfSeller {
  kind: ItemKind;
  ownerNetworkId: string;
  marketSourceBaseItemId: string;
}

export interface ItemWish {
  /** Without a basket, one is made. */
  orderHeaderId: string | null;
  qty: number;
  /** How many the buyer sees in the basket. */
  shownQty: number;
}

/** Brings what a draft holds of an item of its seller's catalogue to the quantity that the buyer has set. */
export function useAddCatalogItem(item: ItemOfSeller, handlers: ChangeHandlers<ItemWish>) {
  const shop = useShopId();
  const { kind, ownerNetworkId, marketSourceBaseItemId } = item;

  return useChange(
    {
      key: [...basketKeys.items(shop), ownerNetworkId, marketSourceBaseItemId],
      title: 'ذخیره در سبد',
      stale: basketReads(shop),
      async send({ orderHeaderId, qty, shownQty }: ItemWish) {
        const basketId = orderHeaderId ?? (await firstDraftFor(kind, ownerNetworkId));
        // It may hold more than it shows: an addition whose answer got lost, or a colleague's.
        const { lines } = await beforeSending(fetchAllBasketLines(basketId));
        const change = galleryCommit(marketSourceBaseItemId, qty, linesByItem(lines));
        if (change && qtyOfItem(lines, marketSourceBaseItemId) !== shownQty)
          throw new ApiError('business', HAS_CHANGED);

        if (change?.kind === 'add') await addGalleryItem({ ...item, orderHeaderId: basketId, qty });
        else if (change?.kind === 'update') await updateLineQty(change.orderDetailId, qty);
        else if (change) await deleteLine(basketId, change.orderDetailId);
      },
    },
    handlers,
  );
}

/**
 * By session, kind and seller: items that are added while their first basket is being made all go into that one. What an
 * ended session has begun never ends.
 */
const draftsInTheMaking = new Map<string, Promise<string>>();

function firstDraftFor(kind: ItemKind, ownerNetworkId: string): Promise<string> {
  const name = `${sessionGeneration.get()} ${kind} ${ownerNetworkId}`;
  const draft =
    draftsInTheMaking.get(name) ??
    makeDraft(kind, ownerNetworkId).finally(() => draftsInTheMaking.delete(name));
  draftsInTheMaking.set(name, draft);
  return draft;
}

async function makeDraft(kind: ItemKind, ownerNetworkId: string): Promise<string> {
  // An earlier try may have made it without an answer.
  const madeBefore = await findDraft(kind, ownerNetworkId);
  if (madeBefore) return madeBefore;

  await addBasket({ kind, ownerNetworkId });
  const made = await findDraft(kind, ownerNetworkId);
  if (!made) throw new Error('The new basket is not among the drafts');
  return made;
}

async function findDraft(kind: ItemKind, ownerNetworkId: string): Promise<string | undefined> {
  const drafts = await fetchBaskets(kind, 'draft');
  return drafts.find(({ storeId }) => storeId === ownerNetworkId)?.orderHeaderId;
}
