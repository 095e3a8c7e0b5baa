import type { QueryKey } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { useSettleQuantities } from './useSettleQuantities';

/**
 * For a button whose question is about the quantities as they show. The press first sends and waits for all that are
 * still on their way; when one of them isn't saved, the user has been told and the step is left out.
 */
export function useAfterSettling(scope: QueryKey) {
  const settle = useSettleQuantities(scope);
  const navigation = useNavigation();
  const [isWaiting, setIsWaiting] = useState(false);

  async function run(step: () => void) {
    setIsWaiting(true);
    const isSaved = await settle();
    setIsWaiting(false);
    if (isSaved && navigation.isFocused()) step();
  }

  return { isWaiting, run: (step: () => void) => void run(step) };
}
