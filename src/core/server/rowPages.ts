import { type FullGridRequest, fullGridRequest, type GridFilterModel } from './gridRequest';

/** A page of a list that is asked for by its first row, not by its number. */
export interface RowPage<Row> {
  rows: Row[];
  /** Of the whole list. */
  totalRows: number;
}

export function rowsRequest(startRow: number, count: number, filterModel?: GridFilterModel): FullGridRequest {
  return {
    ...fullGridRequest({ pageNumber: 1, pageSize: count, filterModel }),
    startRow,
    endRow: startRow + count,
  };
}

export function rowCountOf(pages: readonly { rows: readonly unknown[] }[]): number {
  return pages.reduce((count, { rows }) => count + rows.length, 0);
}

/** Goes on after the rows that came, which may be fewer than were asked for; an empty page ends the list. */
export function nextStartRowOf(lastPage: RowPage<unknown>, pages: RowPage<unknown>[]): number | undefined {
  const loaded = rowCountOf(pages);
  return lastPage.rows.length > 0 && loaded < lastPage.totalRows ? loaded : undefined;
}
