import { isUnanswered, useBasketChange } from '../changes';
import type { ItemKind } from '../rules';
import { fetchBaskets, sendBasket } from '../service';

/** Baskets that were sent without an answer: they may have reached their seller all the same. */
const unanswered = new Set<string>();

/** Sends a basket once: after a lost answer, the next try first looks whether the basket is still a draft. */
export function useSendBasket(kind: ItemKind) {
  return useBasketChange(async (orderHeaderId: string) => {
    if (unanswered.has(orderHeaderId) && !(await isDraft(kind, orderHeaderId))) return;
    try {
      await sendBasket(orderHeaderId);
    } catch (failure) {
      if (isUnanswered(failure)) unanswered.add(orderHeaderId);
      throw failure;
    }
  });
}

async function isDraft(kind: ItemKind, orderHeaderId: string): Promise<boolean> {
  const drafts = await fetchBaskets(kind, 'draft');
  return drafts.some(draft => draft.orderHeaderId === orderHeaderId);
}
