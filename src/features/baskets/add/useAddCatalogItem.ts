import type { ItemKind } from '@/core/server/itemKinds';
import { sessionGeneration } from '@/core/session/sessionStore';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { basketReads } from '../changes';
import { basketKeys } from '../keys';
import type { GalleryChange } from '../rules';
import {
  addBasket,
  addGalleryItem,
  deleteLine,
  fetchAllBasketLines,
  fetchBaskets,
  updateLineQty,
} from '../service';

interface ItemOfSeller {
  kind: ItemKind;
  ownerNetworkId: string;
  marketSourceBaseItemId: string;
}

export interface ItemWish {
  /** Without a basket, one is made. */
  orderHeaderId: string | null;
  qty: number;
  /** What brings the basket, as it shows, to that quantity. */
  change: GalleryChange;
}

/** Brings what a draft holds of an item of its seller's catalogue to the quantity that the buyer has set. */
export function useAddCatalogItem(item: ItemOfSeller, handlers: ChangeHandlers<ItemWish>) {
  const shop = useShopId();
  const { kind, ownerNetworkId, marketSourceBaseItemId } = item;

  return useChange(
    {
      key: [...basketKeys.all(shop), 'item', ownerNetworkId, marketSourceBaseItemId],
      title: 'ذخیره در سبد',
      stale: basketReads(shop),
      async send({ orderHeaderId, qty, change }: ItemWish) {
        const basketId = orderHeaderId ?? (await firstDraftFor(kind, ownerNetworkId));
        if (change.kind === 'add') await addGalleryItem({ ...item, orderHeaderId: basketId, qty });
        else if (change.kind === 'update') await updateLineQty(change.orderDetailId, qty);
        else await deleteLine(basketId, change.orderDetailId);
      },
      thingOf: ({ change }) => change.kind,
      async hasArrived({ orderHeaderId, qty, change }) {
        // A line that is there can be set, or deleted, as often as you like.
        if (change.kind !== 'add') return false;
        const basketId = orderHeaderId ?? (await findDraft(kind, ownerNetworkId));
        if (!basketId) return false;
        const { lines } = await fetchAllBasketLines(basketId);
        return lines.some(line => line.msbiId === marketSourceBaseItemId && line.qty === qty);
      },
      correction: 'برای اصلاح، تعداد آن را در سبد تغییر دهید.',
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
