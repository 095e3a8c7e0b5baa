import { useDeferredValue, useMemo } from 'react';

import { foldOptions, searchFolded, type SearchResult } from '../../search';

/**
 * Searches at every key without slowing down the typing: the texts are prepared once per list, and the matches follow
 * when React has time. `textOf` must be the same function at every call.
 */
export function useOptionSearch<Option>(
  options: readonly Option[],
  query: string,
  textOf: (option: Option) => string,
  limit: number,
): SearchResult<Option> {
  const settledQuery = useDeferredValue(query);
  const folded = useMemo(() => foldOptions(options, textOf), [options, textOf]);
  return useMemo(() => searchFolded(folded, settledQuery, limit), [folded, settledQuery, limit]);
}
