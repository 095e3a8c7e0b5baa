import { useState } from 'react';

import type { Read } from '@/core/server/read';

/**
 * The error of a read, kept while the read is retried. The cache forgets the error when a read without data starts
 * again, and the placeholders would replace the error card with its busy retry button.
 */
export function useReadError({ data, error, errorUpdateCount }: Read<unknown>): Error | null {
  const [lastError, setLastError] = useState(error);
  if (error && error !== lastError) setLastError(error);
  return error ?? (data === undefined && errorUpdateCount > 0 ? lastError : null);
}
