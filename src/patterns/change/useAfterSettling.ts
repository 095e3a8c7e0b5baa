import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';

import { useIsInFront } from './useIsInFront';
import { useSettleEdits } from './useSettleEdits';

/**
 * For a button that leads on from what was edited. The press first waits for all that is still on its way; when something
 * didn't arrive, the user has been told, and the step is left out.
 */
export function useAfterSettling(...scopes: QueryKey[]) {
  const settle = useSettleEdits(...scopes);
  const isInFront = useIsInFront();
  const [isWaiting, setIsWaiting] = useState(false);

  async function run(step: () => void) {
    setIsWaiting(true);
    const isSettled = await settle();
    setIsWaiting(false);
    if (isSettled && isInFront()) step();
  }

  return { isWaiting, run: (step: () => void) => void run(step) };
}
