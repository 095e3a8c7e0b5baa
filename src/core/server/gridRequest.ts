import type { Maybe } from './records';

/** What one column must hold for its row to pass. */
export type GridFilter =
  | { filterType: 'set'; values: string[] }
  | { filterType: 'text'; type: 'contains' | 'equals'; filter: string }
  | { filterType: 'date'; type: 'inRange'; filter?: string; filterTo?: string }
  | { filterType: 'text'; type: 'blank' | 'notBlank' }
  | { filterType: 'number'; type: Comparison; filter: number }
  | { filterType: 'number'; type: 'inRange'; filter: number; filterTo: number }
  | { filterType: 'date'; type: Comparison; filter: string };

type Comparison = 'equals' | 'greaterThan' | 'greaterThanOrEqual' | 'lessThan' | 'lessThanOrEqual';

/** By column; a dotted name reaches into a nested record. */
export type GridFilterModel = Record<string, GridFilter>;

/** Of the columns that have a condition. */
export function gridFilters(byColumn: Record<string, Maybe<GridFilter>>): GridFilterModel {
  return Object.fromEntries(
    Object.entries(byColumn).filter((entry): entry is [string, GridFilter] => !!entry[1]),
  );
}

/** A blank text is no condition. */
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

/** Asks the server to filter and sort a list itself, and to give the rows from `startRow` up to `endRow`. */
export interface GridRequest {
  startRow: number;
  endRow: number;
  sortModel: GridSort[];
  filterModel: GridFilterModel;
}

/** Some lists want to be told that nothing is grouped or pivoted. */
export interface FullGridRequest extends GridRequest {
  groupKeys: never[];
  rowGroupCols: never[];
  valueCols: never[];
  pivotCols: never[];
  pivotMode: false;
}

interface GridPage extends Partial<Pick<GridRequest, 'sortModel' | 'filterModel'>> {
  /** From 1. */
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
