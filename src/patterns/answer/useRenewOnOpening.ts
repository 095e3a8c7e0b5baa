import { useEffect, useEffectEvent } from 'react';

import type { Read } from '@/core/server/read';

/**
 * For a sheet that shows a sum or a count before the user confirms it. Renews the reads when the sheet opens. True
 * while one of them is being renewed.
 */
export function useRenewOnOpening(...reads: Read<unknown>[]): boolean {
  const renew = useEffectEvent(() => reads.forEach(read => void read.refetch()));
  useEffect(() => renew(), []);
  return reads.some(({ isFetching }) => isFetching);
}
