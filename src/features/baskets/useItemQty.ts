/*
 * Works out how many of an item to show for the chosen basket and saves that number.
 * `useBasketTarget` supplies the drafts, the chosen basket and its lines; `galleryCommit` compares
 * the quantity with those lines and names the one change needed. `save` runs the matching
 * mutation, which ends in `onSaved` or in `error`.
 */
import { useState } from 'react';

import { errorText } from '@/core/apiError';
import type { GalleryItem } from '@/features/catalogue/rules';

import { useDeleteLine, useUpdateLineQty } from './changes';
import { galleryCommit, type ItemKind } from './rules';
import { useAddCatalogItem } from './useAddCatalogItem';
import { useBasketTarget } from './useBasketTarget';

interface ItemOfSeller {
  kind: ItemKind;
  ownerNetworkId: string;
  item: GalleryItem;
  onSaved: () => void;
}

/** A quantity that the buyer has set, in view of the line that the basket has of the item. */
interface TypedQty {
  qty: number;
  /** A line that only shows later brings its own quantity. */
  lineId: string | undefined;
}

/** How many of one item a basket shall hold, and the one change that brings that about. */
export function useItemQty({ kind, ownerNetworkId, item, onSaved }: ItemOfSeller) {
  const { drafts, basketId, pick, lines } = useBasketTarget(kind, ownerNetworkId);
  const [typed, setTyped] = useState<TypedQty | null>(null);
  const [error, setError] = useState('');
  const addItem = useAddCatalogItem();
  const updateQty = useUpdateLineQty();
  const deleteLine = useDeleteLine();

  const marketItemId = item.marketSourceBaseItemId;
  const line = marketItemId ? lines?.get(marketItemId) : undefined;
  // A typed quantity counts while there is no line, or while the line is the one it was typed for.
  // If 5 is typed before the lines have loaded, `lineId` is undefined; when a line with 2 then
  // shows, the ids differ and 2 is shown.
  const isTypedInForce = typed && (!line || line.orderDetailId === typed.lineId);
  // With neither a typed quantity nor a line, it starts at `mrq` but not below 1: null and 0 give
  // 1, 6 gives 6.
  const qty = isTypedInForce ? typed.qty : (line?.qty ?? Math.max(1, item.mrq ?? 1));
  const change = lines ? galleryCommit(marketItemId, qty, lines) : null;
  // Either there are no drafts, so that saving makes one, or one has been picked. Several drafts
  // without a pick give no target.
  const hasTarget = drafts !== undefined && (drafts.length === 0 || basketId !== null);
  const isSaving = addItem.isPending || updateQty.isPending || deleteLine.isPending;

  function save() {
    setError('');
    const outcome = {
      onSuccess: onSaved,
      onError: (failure: Error) => setError(errorText(failure, 'ذخیره در سبد انجام نشد؛ دوباره تلاش کنید.')),
    };
    if (change?.kind === 'add') {
      const { marketSourceBaseItemId } = change;
      // A null `orderHeaderId` makes `useAddCatalogItem` find or create the basket first.
      addItem.mutate({ kind, ownerNetworkId, orderHeaderId: basketId, marketSourceBaseItemId, qty }, outcome);
    }
    if (change?.kind === 'update') {
      updateQty.mutate({ orderDetailId: change.orderDetailId, qty }, outcome);
    }
    if (change?.kind === 'remove' && basketId) {
      deleteLine.mutate({ orderHeaderId: basketId, orderDetailId: change.orderDetailId }, outcome);
    }
  }

  return {
    drafts,
    basketId,
    line,
    qty,
    error,
    isSaving,
    canSave: hasTarget && change !== null,
    setQty: (wanted: number) => setTyped({ qty: wanted, lineId: line?.orderDetailId }),
    save,
    pickBasket(orderHeaderId: string) {
      if (orderHeaderId === basketId) return;
      pick(orderHeaderId);
      // The quantity was typed in view of the other basket. Picking the same basket again returns
      // above and so keeps it.
      setTyped(null);
    },
  };
}
