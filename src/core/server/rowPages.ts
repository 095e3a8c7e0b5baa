import { type FullGridRequest, fullGridRequest, type GridFilterModel } from './gridRequest';

/** A page of a list that counts its rows. */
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

/** Goes on after the rows that came, which may be fewer than were asked for; an empty page ends the list. */
export function nextStartRowOf(lastPage: RowPage<unknown>, pages: RowPage<unknown>[]): number | undefined {
  const loaded = pages.reduce((count, { rows }) => count + rows.length, 0);
  return lastPage.rows.length > 0 && loaded < lastPage.totalRows ? loaded : undefined;
}

/** The same for a list that is asked for by the page's number. */
export function nextPageNumberOf(lastPage: RowPage<unknown>, pages: RowPage<unknown>[]): number | undefined {
  return nextStartRowOf(lastPage, pages) && pages.length + 1;
}
