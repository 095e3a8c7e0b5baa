import { toLatinDigits } from '@/core/format/digits';
import {
  containing,
  fullGridRequest,
  type FullGridRequest,
  type GridFilterModel,
  gridFilters,
  setFilter,
} from '@/core/server/gridRequest';
import { rowCountOf } from '@/core/server/rowPages';

import type { TicketPage } from '../rules';

const PAGE_SIZE = 20;

export interface TicketFilters {
  statuses: readonly string[];
  priorities: readonly string[];
  /** Server dates; both days belong to the range. */
  fromDate: string | null;
  toDate: string | null;
}

export const EMPTY_FILTERS: TicketFilters = { statuses: [], priorities: [], fromDate: null, toDate: null };

export function activeFilterCount({ statuses, priorities, fromDate, toDate }: TicketFilters): number {
  return [statuses.length, priorities.length, fromDate || toDate].filter(Boolean).length;
}

/** Newest first. */
export function buildListRequest(filters: TicketFilters, search: string, startRow: number): FullGridRequest {
  return fullGridRequest({
    pageNumber: startRow / PAGE_SIZE + 1,
    pageSize: PAGE_SIZE,
    sortModel: [{ colId: 'insertDate', sort: 'desc' }],
    filterModel: { ...filterModelOf(filters), ...searchModelOf(search.trim()) },
  });
}

function filterModelOf({ statuses, priorities, fromDate, toDate }: TicketFilters): GridFilterModel {
  const model: GridFilterModel = {};
  if (statuses.length > 0) model.statusId = setFilter(...statuses);
  if (priorities.length > 0) model.priorityId = setFilter(...priorities);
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
  return gridFilters({ [column]: containing(column === 'ticketNo' ? toLatinDigits(text) : text) });
}

function searchColumn(text: string): 'ticketNo' | 'title' {
  return /^(tk)?[\d-]+$/i.test(toLatinDigits(text)) ? 'ticketNo' : 'title';
}

export function nextStartRow(lastPage: TicketPage, pages: readonly TicketPage[]): number | undefined {
  const loaded = rowCountOf(pages);
  return lastPage.rows.length === PAGE_SIZE && loaded < lastPage.totalCount ? loaded : undefined;
}
