/*
 * Works out the quantity shown for an item and whether it can be saved. useBasketTarget supplies
 * the basket and its lines, typed input overrides the quantity found there, and galleryCommit
 * turns the result into a change or null. That change enables the save, which useAddCatalogItem
 * carries out.
 */
import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';

import { galleryCommit, type OfferedItem } from '../rules';
import { useAddCatalogItem } from './useAddCatalogItem';
import { useBasketTarget } from './useBasketTarget';

interface ItemQtyOptions {
  kind: ItemKind;
  ownerNetworkId: string;
  item: OfferedItem;
  onSaved: () => void;
}

interface TypedQty {
  qty: number;
  /** The basket line shown at that time. If another one loads later, that line's own quantity is used. */
  lineId: string | undefined;
}

/** The quantity that a basket should have of one item, and the change that saves it. */
export function useItemQty({ kind, ownerNetworkId, item, onSaved }: ItemQtyOptions) {
  const { baskets, drafts, basketId, pick, lines } = useBasketTarget(kind, ownerNetworkId);
  const [typed, setTyped] = useState<TypedQty | null>(null);
  const marketItemId = item.marketSourceBaseItemId ?? '';
  const saving = useAddCatalogItem(
    { kind, ownerNetworkId, marketSourceBaseItemId: marketItemId },
    { onDone: onSaved },
  );

  const line = lines?.get(marketItemId);
  // If 5 is typed before the lines load, lineId is undefined. When a line with 3 then appears, the
  // ids differ and 3 is shown, so that the buyer doesn't overwrite an amount they haven't seen.
  const isTypedInForce = typed && (!line || line.orderDetailId === typed.lineId);
  // Without a line, the item's mrq is the starting value, but at least 1: an mrq of 6 gives 6, and
  // 0 or null gives 1.
  const qty = isTypedInForce ? typed.qty : (line?.qty ?? Math.max(1, item.mrq ?? 1));
  const change = lines ? galleryCommit(marketItemId, qty, lines) : null;
  // An empty list is a valid target, because saving then makes a basket. With several drafts, one
  // must be picked first.
  const hasTarget = drafts !== undefined && (drafts.length === 0 || basketId !== null);

  return {
    baskets,
    drafts,
    basketId,
    line,
    qty,
    saving,
    canSave: hasTarget && change !== null,
    setQty: (wanted: number) => setTyped({ qty: wanted, lineId: line?.orderDetailId }),
    // shownQty lets the save stop if the basket's quantity has changed since it was shown.
    save: () => void (change && saving.run({ orderHeaderId: basketId, qty, shownQty: line?.qty ?? 0 })),
    pickBasket(orderHeaderId: string) {
      // Pressing the chosen basket again keeps the typed quantity; only a real switch discards it.
      if (orderHeaderId === basketId) return;
      pick(orderHeaderId);
      setTyped(null);
    },
  };
}
