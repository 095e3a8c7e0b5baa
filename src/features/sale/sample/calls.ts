/**
 * The page fields that a paged request carries in its body.
 */
export interface Paging {
  pageNumber: number;
  pageSize: number;
}
