import { useEffect, useEffectEvent } from 'react';

import type { Read } from '@/core/server/read';

/**
 * For a sheet that quotes a sum or a count: what is confirmed there is what goes out. Reads it again as the sheet opens,
 * and is true while that, or any other renewal, is on its way.
 */
export function useRenewOnOpening(...reads: Read<unknown>[]): boolean {
  const renew = useEffectEvent(() => reads.forEach(read => void read.refetch()));
  useEffect(() => renew(), []);
  return reads.some(({ isFetching }) => isFetching);
}
