/** What one column must hold for its row to pass. */
export type GridFilter =
  | { filterType: 'text'; type: 'contains'; filter: string }
  | { filterType: 'number'; type: NumberComparison; filter: number }
  | { filterType: 'number'; type: 'inRange'; filter: number; filterTo: number };

type NumberComparison = 'greaterThan' | 'greaterThanOrEqual' | 'lessThan' | 'lessThanOrEqual';

/** By column; a dotted name reaches into a nested record. */
export type GridFilterModel = Record<string, GridFilter>;

/** Asks the server to filter and sort a list itself, and to give the rows from `startRow` up to `endRow`. */
export interface GridRequest {
  startRow: number;
  endRow: number;
  sortModel: { colId: string; sort: 'asc' | 'desc' }[];
  filterModel: GridFilterModel;
  groupKeys: never[];
  rowGroupCols: never[];
  valueCols: never[];
  pivotCols: never[];
  pivotMode: false;
}
