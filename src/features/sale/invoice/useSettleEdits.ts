import { useAwaitChanges, useSettleValues } from '@/patterns';

import { saleKeys } from '../keys';

/** Gives the function that sends and waits for every change still on its way; false when one of them failed. */
export function useSettleEdits(id: string): () => Promise<boolean> {
  const settleValues = useSettleValues(saleKeys.edits(id));
  const awaitChanges = useAwaitChanges(saleKeys.edits(id));
  return async () => (await Promise.all([settleValues(), awaitChanges()])).every(Boolean);
}
