/*
 * Translates the user's filters and search into the grid request that the server understands, and
 * works out where the next page starts. Filters and search each build their own part of the filter
 * model, which are then merged into one request.
 */
import { toLatinDigits } from '@/core/format/digits';
import {
  containing,
  type FullGridRequest,
  type GridFilterModel,
  gridFilters,
  setFilter,
} from '@/core/server/gridRequest';
import { nextStartRowOf, type RowPage, rowsRequest } from '@/core/server/rowPages';

/**
 * Used both to ask for a page and to recognize a full one, so the two can't drift apart.
 */
const PAGE_SIZE = 20;

export interface TicketFilters {
  statuses: readonly string[];
  priorities: readonly string[];
  /** Server dates. Both days are included. */
  fromDate: string | null;
  toDate: string | null;
}

export const EMPTY_FILTERS: TicketFilters = { statuses: [], priorities: [], fromDate: null, toDate: null };

export function activeFilterCount({ statuses, priorities, fromDate, toDate }: TicketFilters): number {
  // Counts kinds of filter, not values, and a date range counts once. Two statuses and both dates
  // give 2.
  return [statuses.length, priorities.length, fromDate || toDate].filter(Boolean).length;
}

/** Newest first. */
export function buildListRequest(filters: TicketFilters, search: string, startRow: number): FullGridRequest {
  // The two models use different columns, so neither overwrites the other in the merge.
  const filterModel = { ...filterModelOf(filters), ...searchModelOf(search.trim()) };
  return {
    ...rowsRequest(startRow, PAGE_SIZE, filterModel),
    sortModel: [{ colId: 'insertDate', sort: 'desc' }],
  };
}

function filterModelOf({ statuses, priorities, fromDate, toDate }: TicketFilters): GridFilterModel {
  const model: GridFilterModel = {};
  if (statuses.length > 0) model.statusId = setFilter(...statuses);
  if (priorities.length > 0) model.priorityId = setFilter(...priorities);
  // One end is enough. Spreading null adds nothing, so the key of an open end is missing. The
  // times widen the days to their full length: 2026-03-05 as the last day becomes
  // 2026-03-05T23:59:59.
  if (fromDate || toDate) {
    model.insertDate = {
      filterType: 'date',
      type: 'inRange',
      ...(fromDate && { filter: `${fromDate}T00:00:00` }),
      ...(toDate && { filterTo: `${toDate}T23:59:59` }),
    };
  }
  return model;
}

function searchModelOf(text: string): GridFilterModel {
  const column = searchColumn(text);
  // Digits are made Latin only for ticket numbers. A title is sought as typed. An empty search
  // adds no column to the model.
  return gridFilters({ [column]: containing(column === 'ticketNo' ? toLatinDigits(text) : text) });
}

function searchColumn(text: string): 'ticketNo' | 'title' {
  // The whole text must be digits and hyphens, with an optional "tk" in either case before them.
  // "TK-1026" and "۱۰-۲۶" match, "TK 1026" doesn't because of its space.
  return /^(tk)?[\d-]+$/i.test(toLatinDigits(text)) ? 'ticketNo' : 'title';
}

/** A short page ends the list. */
export function nextStartRow(lastPage: RowPage<unknown>, pages: RowPage<unknown>[]): number | undefined {
  // A full page can still be the last one. Then nextStartRowOf, which sees the total, ends the
  // list.
  return lastPage.rows.length === PAGE_SIZE ? nextStartRowOf(lastPage, pages) : undefined;
}
