import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';
import type { Read } from '@/core/server/read';

import { useAllBasketLines, useBaskets } from '../queries';
import { type BasketRow, linesByItem, type OrderLine } from '../rules';

export interface BasketTarget {
  baskets: Read<BasketRow[]>;
  /** Those for this seller; undefined until they have been read. */
  drafts: BasketRow[] | undefined;
  /** The basket that a change goes to; null when one is still to be made or picked. */
  basketId: string | null;
  pick: (orderHeaderId: string) => void;
  /** What lies in the basket, by market item; undefined while that loads. */
  lines: ReadonlyMap<string, OrderLine> | undefined;
}

/** The seller's only draft is taken by itself; of several the buyer picks one. */
export function useBasketTarget(kind: ItemKind, ownerNetworkId: string): BasketTarget {
  const [pickedId, pick] = useState<string | null>(null);
  const baskets = useBaskets(kind, 'draft');
  const drafts = baskets.data?.filter(({ storeId }) => storeId === ownerNetworkId);
  const target = drafts?.length === 1 ? drafts[0] : drafts?.find(draft => draft.orderHeaderId === pickedId);
  const basketId = target?.orderHeaderId ?? null;
  const { data, isPending } = useAllBasketLines(basketId ?? '');
  const isLoading = !drafts || (basketId !== null && isPending);

  return {
    baskets,
    drafts,
    basketId,
    pick,
    // Lines that can't be read count as none; the change itself reads them again.
    lines: isLoading ? undefined : linesByItem(data?.lines ?? []),
  };
}
