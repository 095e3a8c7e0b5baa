import { useState } from 'react';

interface Read {
  error: Error | null;
  isPending: boolean;
}

/**
 * The error of a read, kept while the read is repeated: the cache forgets it as soon as a first read starts again, and
 * the error card with its busy retry button would give way to the placeholders. Belongs to one query for good: give the
 * component a key when the query changes.
 */
export function useReadError({ error, isPending }: Read): Error | null {
  const [lastError, setLastError] = useState(error);
  if (error && error !== lastError) setLastError(error);
  return error ?? (isPending ? lastError : null);
}
