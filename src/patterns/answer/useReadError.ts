import { useState } from 'react';

import type { Read } from '@/core/server/read';

/**
 * The error of a read, kept while the read is repeated: the cache forgets it as soon as a first read starts again, and
 * the error card with its busy retry button would give way to the placeholders.
 */
export function useReadError({ data, error, errorUpdateCount }: Read<unknown>): Error | null {
  const [lastError, setLastError] = useState(error);
  if (error && error !== lastError) setLastError(error);
  return error ?? (data === undefined && errorUpdateCount > 0 ? lastError : null);
}
