import type { QueryKey } from '@tanstack/react-query';

import { useAwaitChanges } from './useChange';
import { useSettleValues } from './useSavedValue';

/**
 * For a step that needs all as it shows, such as sending a basket. Gives the function that waits for the changes, and then
 * for the values, whose keys begin with one of the scopes; it answers false when something didn't arrive.
 */
export function useSettleEdits(...scopes: QueryKey[]): () => Promise<boolean> {
  const awaitChanges = useAwaitChanges(...scopes);
  const settleValues = useSettleValues(...scopes);
  return async () => {
    const haveArrived = await awaitChanges();
    return (await settleValues()) && haveArrived;
  };
}
