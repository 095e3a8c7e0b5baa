import { type FullGridRequest, fullGridRequest, type GridFilterModel } from './gridRequest';

/** A page of a list whose answers tell the number of rows. */
export interface RowPage<Row> {
  rows: Row[];
  /** The number of rows in the whole list. */
  totalRows: number;
}

export function rowsRequest(startRow: number, count: number, filterModel?: GridFilterModel): FullGridRequest {
  return {
    ...fullGridRequest({ pageNumber: 1, pageSize: count, filterModel }),
    startRow,
    endRow: startRow + count,
  };
}

/** Continues after the loaded rows, since a page may have fewer than were requested. An empty page ends the list. */
export function nextStartRowOf(lastPage: RowPage<unknown>, pages: RowPage<unknown>[]): number | undefined {
  const loaded = pages.reduce((count, { rows }) => count + rows.length, 0);
  return lastPage.rows.length > 0 && loaded < lastPage.totalRows ? loaded : undefined;
}

/** The same for a list whose pages are requested by their number. */
export function nextPageNumberOf(lastPage: RowPage<unknown>, pages: RowPage<unknown>[]): number | undefined {
  return nextStartRowOf(lastPage, pages) && pages.length + 1;
}
