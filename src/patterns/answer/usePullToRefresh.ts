import { useState } from 'react';

import type { Read } from '@/core/server/read';

/**
 * The props of a `Screen` or a list. Its spinner shows only after the user's pull, not for renewals in the background.
 */
export function usePullToRefresh(...reads: Pick<Read<unknown>, 'refetch' | 'isPaused'>[]) {
  const [isPulled, setIsPulled] = useState(false);

  async function refresh() {
    setIsPulled(true);
    // Waits for a renewal that is under way, instead of starting it again.
    await Promise.allSettled(reads.map(read => read.refetch({ cancelRefetch: false })));
    setIsPulled(false);
  }

  return {
    refreshing: isPulled && !reads.some(({ isPaused }) => isPaused),
    onRefresh: () => void refresh(),
  };
}
