import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';

import { useAllBasketLines, useBaskets } from '../queries';
import type { BasketRow, OrderLine } from '../rules';

export interface BasketTarget {
  /** The drafts for this seller; undefined while they load. */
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
  const drafts = baskets.data?.filter(({ storeId }) => storeId === ownerNetworkId) ?? [];
  const target = drafts.length === 1 ? drafts[0] : drafts.find(draft => draft.orderHeaderId === pickedId);
  const basketId = target?.orderHeaderId ?? null;
  const { data, isPending } = useAllBasketLines(basketId ?? '');
  const isLoading = baskets.isPending || (basketId !== null && isPending);

  return {
    // Lists that can't be read count as empty; the change itself reads them again.
    drafts: baskets.isPending ? undefined : drafts,
    basketId,
    pick,
    lines: isLoading ? undefined : linesByItem(data?.lines ?? []),
  };
}

function linesByItem(lines: OrderLine[]): ReadonlyMap<string, OrderLine> {
  return new Map(lines.flatMap(line => (line.msbiId ? [[line.msbiId, line] as const] : [])));
}
