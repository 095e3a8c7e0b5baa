import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';

import { useIsInFront } from './useIsInFront';
import { useSettleEdits } from './useSettleEdits';

/**
 * For a button whose step needs the edits above it. After the press, it waits until they have all arrived. If one
 * fails, the user is told why, and the step isn't taken.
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
