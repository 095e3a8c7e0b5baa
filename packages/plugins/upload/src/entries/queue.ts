import type { FileEntry } from './fileEntry';

export const DEFAULT_PARALLEL_LIMIT = 3;

export type Concurrency = 'sequential' | 'parallel' | number;

export function resolveConcurrencyLimit(concurrency: Concurrency): number {
  if (concurrency === 'sequential') return 1;
  if (concurrency === 'parallel') return DEFAULT_PARALLEL_LIMIT;
  return Math.max(1, Math.floor(concurrency));
}

/** The next entries in line to upload, at most one for each free slot. */
export function selectNextToStart(
  entries: readonly FileEntry[],
  activeUploads: number,
  limit: number,
): FileEntry[] {
  const freeSlots = Math.max(0, limit - activeUploads);
  return entries.filter(({ status }) => status === 'queued' || status === 'retrying').slice(0, freeSlots);
}
