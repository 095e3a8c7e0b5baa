import type { QueryKey } from '@tanstack/react-query';

import { useAwaitChanges } from './useChange';
import { useSettleValues } from './useSavedValue';

/**
 * For a step that needs everything as it shows, such as sending a basket. The returned function waits for the changes,
 * and then for the values, whose keys begin with one of the scopes. It returns false if one of them failed.
 */
export function useSettleEdits(...scopes: QueryKey[]): () => Promise<boolean> {
  const awaitChanges = useAwaitChanges(...scopes);
  const settleValues = useSettleValues(...scopes);
  return async () => {
    const haveArrived = await awaitChanges();
    return (await settleValues()) && haveArrived;
  };
}
