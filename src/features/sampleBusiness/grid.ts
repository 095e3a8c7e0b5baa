/** Filters, sorts and pages rows like the server. The rows are the records that are sent. */

type Row = object;

export interface GridFilter {
  filterType: 'set' | 'text' | 'number' | 'date';
  type?: string;
  values?: string[];
  filter?: string | number;
  filterTo?: string | number;
}

export interface GridRequest {
  sortModel?: { colId: string; sort: 'asc' | 'desc' }[];
  filterModel?: Record<string, GridFilter>;
}

/** A column name with dots stands for a field of a nested record. */
function valueAt(row: Row, column: string): unknown {
  return column
    .split('.')
    .reduce<unknown>((value, key) => (value as Record<string, unknown> | null | undefined)?.[key], row);
}

/**
 * Zero and false count as values here.
 */
function isBlank(value: unknown): boolean {
  return value === null || value === undefined || value === '';
}

function compares(value: number | string, { type, filter = '', filterTo = '' }: GridFilter): boolean {
  switch (type) {
    case 'greaterThan':
      return value > filter;
    case 'greaterThanOrEqual':
      return value >= filter;
    case 'lessThan':
      return value < filter;
    case 'lessThanOrEqual':
      return value <= filter;
    case 'inRange':
      // Both ends are included, and an empty end leaves that side open: 10 with no upper end
      // passes 10 and all above.
      return (filter === '' || value >= filter) && (filterTo === '' || value <= filterTo);
    default:
      // Any other type, or none, means equality without conversion, so the number 5 doesn't equal
      // the text "5".
      return value === filter;
  }
}

function passes(value: unknown, filter: GridFilter): boolean {
  // The two blank checks come first because they apply to every `filterType` and need no filter
  // value.
  if (filter.type === 'blank') return isBlank(value);
  if (filter.type === 'notBlank') return !isBlank(value);
  if (filter.filterType === 'set') {
    const text = String(value).toLowerCase();
    // Without a list of values every row passes, but with an empty list none does.
    return filter.values?.some(each => each.toLowerCase() === text) ?? true;
  }
  if (filter.filterType === 'number') return typeof value === 'number' && compares(value, filter);
  // Dates are compared as text. This gives the right order only while both sides have the same
  // form, with the year first.
  if (filter.filterType === 'date') return !isBlank(value) && compares(String(value), filter);
  // A text filter looks for its text anywhere in the value, whatever its `type`, and an empty one
  // lets all rows pass.
  return String(value ?? '')
    .toLowerCase()
    .includes(String(filter.filter ?? '').toLowerCase());
}

/** Missing values come last in either direction. */
function compareValues(one: unknown, other: unknown, direction: 1 | -1): number {
  // Returned before `direction` is applied, so that a descending sort doesn't bring blanks to the
  // top. A blank `one` against a filled `other` gives 1, and two blanks give 0.
  if (isBlank(one) || isBlank(other)) return Number(isBlank(one)) - Number(isBlank(other));
  const difference =
    typeof one === 'number' && typeof other === 'number'
      ? one - other
      : String(one).localeCompare(String(other), 'fa');
  return difference * direction;
}

/** The filtered and sorted rows, before paging. */
export function gridRows<Item extends Row>(rows: readonly Item[], request: GridRequest | null = {}): Item[] {
  const filters = Object.entries(request?.filterModel ?? {});
  const matches = rows.filter(row =>
    filters.every(([column, filter]) => passes(valueAt(row, column), filter)),
  );
  // Only the first sort column counts.
  const [sorting] = request?.sortModel ?? [];
  if (!sorting) return matches;
  const direction = sorting.sort === 'desc' ? -1 : 1;
  // `matches` is a new array, so sorting it in place leaves the caller's rows in their order.
  return matches.sort((one, other) =>
    compareValues(valueAt(one, sorting.colId), valueAt(other, sorting.colId), direction),
  );
}

interface PageAnswer<Item> {
  list: Item[];
  totalRecords: number;
  totalPages: number;
  currentPage: number;
  meta: never[];
}

/** One page of the rows, in the server's form. `pageNumber` counts from 1. */
export function pageAnswer<Item>(rows: readonly Item[], pageNumber = 1, pageSize = 20): PageAnswer<Item> {
  // The totals count all the rows given, so pass them unpaged. For 45 rows, page 2 of 20 holds the
  // rows at indexes 20 to 39, and there are 3 pages. A page past the end has an empty list.
  return {
    list: rows.slice((pageNumber - 1) * pageSize, pageNumber * pageSize),
    totalRecords: rows.length,
    totalPages: Math.ceil(rows.length / pageSize),
    currentPage: pageNumber,
    meta: [],
  };
}

/**
 * Turns the Arabic forms of ye and kaf into the Persian ones, so that text from either keyboard
 * matches. Query and texts must both go through it.
 */
function folded(text: string): string {
  return text.replaceAll('ي', 'ی').replaceAll('ك', 'ک').replaceAll('‌', ' ').toLowerCase();
}

/** Whether the texts contain every word of the query; an empty query matches. */
export function matchesWords(
  query: string | null | undefined,
  texts: (string | null | undefined)[],
): boolean {
  // The texts are joined, so the words of one query may be found in different fields.
  const text = folded(texts.filter(Boolean).join(' '));
  // An empty query, or a space at its end, gives an empty word, which every text includes.
  return folded(query ?? '')
    .split(/\s+/)
    .every(word => text.includes(word));
}
