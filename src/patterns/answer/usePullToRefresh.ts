import { useState } from 'react';

import type { Read } from '@/core/server/read';

/** For `Screen` and lists: the spinner belongs to the user's pull, not to renewals in the background. */
export function usePullToRefresh(...reads: Pick<Read<unknown>, 'refetch' | 'isPaused'>[]) {
  const [isPulled, setIsPulled] = useState(false);

  async function refresh() {
    setIsPulled(true);
    // A reload under way is waited for, not broken off.
    await Promise.allSettled(reads.map(read => read.refetch({ cancelRefetch: false })));
    setIsPulled(false);
  }

  return {
    refreshing: isPulled && !reads.some(({ isPaused }) => isPaused),
    onRefresh: () => void refresh(),
  };
}
