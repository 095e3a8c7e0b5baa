/*
 * Fills the gaps in a server's page answer, and tells a paged query which page to ask for next.
 */
import { listOf } from '@/core/server/lists';
import type { Sparse } from '@/core/server/records';

export interface Page<Row> {
  list: Row[];
  totalPages: number;
  currentPage: number;
}

export type PageAnswer<Row> = Sparse<Page<Row>> | null;

export function pageOf<Row>(data: PageAnswer<Row>): Page<Row> {
  return { list: listOf(data), totalPages: data?.totalPages ?? 0, currentPage: data?.currentPage ?? 1 };
}

/** Searches are never fresh, and go on page by page. */
export const SEARCH_PAGING = {
  staleTime: 0,
  initialPageParam: 1,
  // After page 2 of 3 comes 3. Undefined ends the paging, as for a missing answer, which counts as
  // page 1 of 0.
  getNextPageParam: ({ currentPage, totalPages }: Page<unknown>) =>
    currentPage < totalPages ? currentPage + 1 : undefined,
};
