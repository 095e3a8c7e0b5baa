import { ApiError } from '@/core/server/apiError';
import type { ItemKind } from '@/core/server/itemKinds';
import { sessionGeneration } from '@/core/session/sessionStore';
import { useShopId } from '@/core/session/useShopId';
import { beforeSending, type ChangeHandlers, useChange } from '@/patterns';

import { basketReads } from '../changes';
import { basketKeys } from '../keys';
import { galleryCommit, linesByItem } from '../rules';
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
  /** If null, the seller's draft is used, or a new basket is made. */
  orderHeaderId: string | null;
  qty: number;
  /** The quantity that the buyer sees in the basket. */
  shownQty: number;
}

/** Adds, changes or removes an item in a draft basket, so that it has the quantity that the buyer has set. */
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
        // The basket may hold more than the screen shows: from a try whose answer got lost, or from a colleague.
        const { lines } = await beforeSending(fetchAllBasketLines(basketId));
        const linesById = linesByItem(lines);
        const change = galleryCommit(marketSourceBaseItemId, qty, linesById);
        if (change && (linesById.get(marketSourceBaseItemId)?.qty ?? 0) !== shownQty)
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
 * By session, kind and seller, so that all items added while their first basket is being made go into that one. The
 * session is part of the key because the promise of an ended session never resolves.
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
  // An earlier try, whose answer got lost, may have made the basket.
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
