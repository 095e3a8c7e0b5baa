/*
 * Holds the types, routes and paging rules that the personnel screens, queries and changes share.
 * A `StaffQuestion` becomes a grid request in `buildPersonnelListRequest`, and `nextStartRow`
 * gives the `startRow` of the question after it. Both rest on the same page size and have to keep
 * doing so, or rows would be skipped or repeated.
 */
import { codeInLatinDigits } from '@/core/format/digits';
import { containing, type FullGridRequest, gridFilters } from '@/core/server/gridRequest';
import { textOf } from '@/core/server/records';
import { nextStartRowOf, type RowPage, rowsRequest } from '@/core/server/rowPages';

/** An employee, or a row that belongs to one. The schema defines the fields. */
export type PersonnelRecord = Readonly<Record<string, unknown>>;

export type Employee = PersonnelRecord & { employeeId: string };

export type StaffRow = {
  employeeId: string;
  firstName?: string | null;
  lastName?: string | null;
  personnelNumber?: string | null;
  nationalCode?: string | null;
  phoneNumber?: string | null;
  jobStatusDesc?: string | null;
};

export const PERSONNEL_TITLE = 'پرسنل';
export const PERSONNEL_ROUTE = '/personnel-management';
/** The id in the address of the form for a new person. */
export const NEW_PERSONNEL_ID = 'new';

const PERSONNEL_PAGE_SIZE = 20;

export const SEARCH_COLUMNS = [
  { value: 'lastName', label: 'نام خانوادگی' },
  { value: 'firstName', label: 'نام' },
  { value: 'nationalCode', label: 'کدملی' },
  { value: 'personnelNumber', label: 'شماره پرسنلی' },
  { value: 'phoneNumber', label: 'موبایل' },
] as const;

/**
 * Derived from the list above, so a column added there is accepted here and appears among the
 * chips.
 */
export type SearchColumn = (typeof SEARCH_COLUMNS)[number]['value'];

export interface StaffQuestion {
  column: SearchColumn;
  search: string;
  startRow: number;
}

export function recordRoute(id: string) {
  return { pathname: '/personnel-management/[id]', params: { id } } as const;
}

export function fullNameOf(record: PersonnelRecord): string {
  // `trim` drops the joining space when one name is empty. With both empty the result is '', and
  // callers fall back to their own words.
  return `${textOf(record.firstName)} ${textOf(record.lastName)}`.trim();
}

export function buildPersonnelListRequest({ column, search, startRow }: StaffQuestion): FullGridRequest {
  // Digits typed on a Persian keyboard are turned into Latin ones before they are compared.
  const filterModel = gridFilters({ [column]: containing(codeInLatinDigits(search)) });
  return rowsRequest(startRow, PERSONNEL_PAGE_SIZE, filterModel);
}

/** A short page counts as a full one. */
export function nextStartRow(lastPage: RowPage<unknown>, pages: RowPage<unknown>[]): number | undefined {
  // `nextStartRowOf` just decides whether more rows follow. After pages of 20 and 17 rows out of
  // 60, the next start is 2 × 20 = 40, not 37.
  return nextStartRowOf(lastPage, pages) && pages.length * PERSONNEL_PAGE_SIZE;
}
