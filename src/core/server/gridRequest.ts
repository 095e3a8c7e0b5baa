import type { Maybe } from './records';

/** The condition that a row has to meet in one column. */
export type GridFilter =
  | { filterType: 'set'; values: string[] }
  | { filterType: 'text'; type: 'contains' | 'equals'; filter: string }
  | { filterType: 'date'; type: 'inRange'; filter?: string; filterTo?: string }
  | { filterType: 'text'; type: 'blank' | 'notBlank' }
  | { filterType: 'number'; type: Comparison; filter: number }
  | { filterType: 'number'; type: 'inRange'; filter: number; filterTo: number }
  | { filterType: 'date'; type: Comparison; filter: string };

type Comparison = 'equals' | 'greaterThan' | 'greaterThanOrEqual' | 'lessThan' | 'lessThanOrEqual';

/** The filters by column name. A name with a dot is a field of a nested record. */
export type GridFilterModel = Record<string, GridFilter>;

/** Leaves out the columns without a condition. */
export function gridFilters(byColumn: Record<string, Maybe<GridFilter>>): GridFilterModel {
  return Object.fromEntries(
    Object.entries(byColumn).filter((entry): entry is [string, GridFilter] => !!entry[1]),
  );
}

/** Null if the text is blank. */
export function containing(text: Maybe<string>): GridFilter | null {
  const filter = text?.trim();
  return filter ? { filterType: 'text', type: 'contains', filter } : null;
}

export function setFilter(...values: (string | number | boolean)[]): GridFilter {
  return { filterType: 'set', values: values.map(String) };
}

export interface GridSort {
  colId: string;
  sort: 'asc' | 'desc';
}

/** Asks the server to filter and sort a list, and to return the rows from `startRow` to just before `endRow`. */
export interface GridRequest {
  startRow: number;
  endRow: number;
  sortModel: GridSort[];
  filterModel: GridFilterModel;
}

/** Some lists also need these fields, although nothing is grouped or pivoted. */
export interface FullGridRequest extends GridRequest {
  groupKeys: never[];
  rowGroupCols: never[];
  valueCols: never[];
  pivotCols: never[];
  pivotMode: false;
}

interface GridPage extends Partial<Pick<GridRequest, 'sortModel' | 'filterModel'>> {
  /** The first page is 1. */
  pageNumber: number;
  pageSize: number;
}

export function gridRequest({
  pageNumber,
  pageSize,
  sortModel = [],
  filterModel = {},
}: GridPage): GridRequest {
  return { startRow: (pageNumber - 1) * pageSize, endRow: pageNumber * pageSize, sortModel, filterModel };
}

export function fullGridRequest(page: GridPage): FullGridRequest {
  return {
    ...gridRequest(page),
    groupKeys: [],
    rowGroupCols: [],
    valueCols: [],
    pivotCols: [],
    pivotMode: false,
  };
}
