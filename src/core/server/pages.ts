/*
 * Turns a paged answer into a complete `Page` and tells an infinite query which page comes next.
 */
import { listOf } from './lists';
import type { Sparse } from './records';

/** A page of a list whose answers tell the number of pages. */
export interface Page<Row> {
  list: Row[];
  totalPages: number;
  currentPage: number;
}

export type PageAnswer<Row> = Sparse<Page<Row>> | null;

export function pageOf<Row>(data: PageAnswer<Row>, pageNumber: number): Page<Row> {
  return {
    list: listOf(data),
    totalPages: data?.totalPages ?? 0,
    currentPage: data?.currentPage ?? pageNumber,
  };
}

export const PAGING = {
  initialPageParam: 1,
  // Page 2 of 3 gives 3. Page 3 of 3 gives undefined, which ends the paging.
  getNextPageParam: ({ currentPage, totalPages }: Page<unknown>) =>
    currentPage < totalPages ? currentPage + 1 : undefined,
};
