import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';
import type { Read } from '@/core/server/read';

import { useAllBasketLines, useBaskets } from '../queries';
import { type BasketRow, linesByItem, type OrderLine } from '../rules';

export interface BasketTarget {
  baskets: Read<BasketRow[]>;
  /** The drafts for this seller; undefined until they have been read. */
  drafts: BasketRow[] | undefined;
  /** The basket to change; null if it still has to be made or picked. */
  basketId: string | null;
  pick: (orderHeaderId: string) => void;
  /** The basket's lines by market item; undefined while they load. */
  lines: ReadonlyMap<string, OrderLine> | undefined;
}

/** If there is only one draft for the seller, it is chosen automatically. Otherwise, the buyer picks one. */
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
    // If the lines can't be read, the basket counts as empty. The change itself reads them again.
    lines: isLoading ? undefined : linesByItem(data?.lines ?? []),
  };
}
