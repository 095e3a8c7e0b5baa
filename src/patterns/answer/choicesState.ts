import type { Read } from '@/core/server/read';

/** The props of a select field, from the read that loads its choices. */
export function choicesState(read: Read<unknown>) {
  const isLacking = read.data === undefined;
  return {
    loading: isLacking && read.isFetching,
    failed: isLacking && !read.isFetching && (read.isPaused || read.error !== null),
    onRetry: () => void read.refetch(),
  };
}
