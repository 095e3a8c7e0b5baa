/*
 * Translates the choices of the order list into the request for the server and decides whether
 * another page follows. `orderListRequest` looks up the dates and the sort for the chosen values
 * and merges the column filters with a search for a number. `orderRowRequest` fills the same
 * request shape for a single order, without dates.
 */
import { startOfDay, subDays, subMonths } from 'date-fns-jalali';

import { toServerDate } from '@/core/format/dates';
import { toLatinDigits } from '@/core/format/digits';
import {
  type GridFilterModel,
  gridRequest,
  type GridRequest,
  type GridSort,
  setFilter,
} from '@/core/server/gridRequest';

import { filterModelFor, type OrderFilters } from './filters';
import { type OrderKind, type OrderPage, REQUEST_KIND } from './rules';

/**
 * Used for the request and again in `nextPageOf`, which recognises a full page by it, so both have
 * to use the same size.
 */
const PAGE_SIZE = 20;

export const RANGE_OPTIONS = [
  { value: 'last7', label: '۷ روز' },
  { value: 'last30', label: '۳۰ روز' },
  { value: 'last3m', label: '۳ ماه' },
  { value: 'last6m', label: '۶ ماه' },
  { value: 'last12m', label: 'یک سال' },
] as const;

export const SORT_OPTIONS = [
  { value: 'newest', label: 'جدیدترین' },
  { value: 'oldest', label: 'قدیمی‌ترین' },
  { value: 'amountDesc', label: 'بیشترین مبلغ' },
  { value: 'amountAsc', label: 'کمترین مبلغ' },
  { value: 'longestInState', label: 'بیشترین توقف' },
] as const;

type OrderRange = (typeof RANGE_OPTIONS)[number]['value'];
/**
 * These values are also stored on the device. If one is renamed, a stored choice no longer passes
 * `isOrderSort` and falls back to `DEFAULT_SORT`.
 */
export type OrderSort = (typeof SORT_OPTIONS)[number]['value'];

export const DEFAULT_RANGE: OrderRange = 'last7';
export const DEFAULT_SORT: OrderSort = 'newest';

/** The months are Jalali months. */
const FIRST_DAY: Record<OrderRange, (today: Date) => Date> = {
  // Today is one of the seven days, so the first is six days back.
  last7: today => subDays(today, 6),
  last30: today => subDays(today, 29),
  // Keeps the day of the month, or takes the last day if the month is shorter.
  last3m: today => subMonths(today, 3),
  last6m: today => subMonths(today, 6),
  last12m: today => subMonths(today, 12),
};

const SORT_MODELS: Record<OrderSort, GridSort[]> = {
  // The server's own order.
  newest: [],
  oldest: [{ colId: 'insertDate', sort: 'asc' }],
  amountDesc: [{ colId: 'netAmount', sort: 'desc' }],
  amountAsc: [{ colId: 'netAmount', sort: 'asc' }],
  longestInState: [{ colId: 'daysInCurrentState', sort: 'desc' }],
};

/** The values that define a list. If one of them changes, another list is loaded. */
export interface OrderListQuery {
  kind: OrderKind;
  range: OrderRange;
  search: string | null;
  sort: OrderSort;
  filters: OrderFilters;
}

export interface OrderListRequest {
  /** Both days are included. */
  fromDate: string | null;
  /**
   * Null in both dates means no limit by date, as `orderRowRequest` needs for old requests.
   */
  toDate: string | null;
  requestKind: number;
  agGridRequest: GridRequest;
  searchText?: string | null;
}

export function isOrderSort(value: unknown): value is OrderSort {
  return SORT_OPTIONS.some(option => option.value === value);
}

/**
 * A search goes either to a column or to `searchText`, not to both: `SO-12` filters `poNoStr` and
 * leaves `searchText` null, while a name goes trimmed into `searchText`. A blank search gives
 * neither. The number filter can't overwrite a chosen filter, as `filterModelFor` sets neither of
 * its two columns. `now` is a parameter so that tests can fix the day.
 */
export function orderListRequest(
  query: OrderListQuery,
  pageNumber: number,
  now = new Date(),
): OrderListRequest {
  const { kind, range, search, sort, filters } = query;
  const today = startOfDay(now);
  const numberFilter = searchFilterFor(search);
  return {
    fromDate: toServerDate(FIRST_DAY[range](today)),
    toDate: toServerDate(today),
    requestKind: REQUEST_KIND[kind],
    agGridRequest: gridRequest({
      pageNumber,
      pageSize: PAGE_SIZE,
      sortModel: SORT_MODELS[sort],
      filterModel: { ...filterModelFor(filters, kind), ...numberFilter },
    }),
    searchText: numberFilter ? null : search?.trim() || null,
  };
}

/** Searches a number in its own column. Null for any other text, which the server's free search handles. */
function searchFilterFor(search: string | null): GridFilterModel | null {
  // The digits are made Latin and the letters upper case before the patterns are tried, so `so-۱۲`
  // is recognised and sent as `SO-12`.
  const filter = toLatinDigits(search ?? '')
    .trim()
    .toUpperCase();
  const contains = { filterType: 'text', type: 'contains', filter } as const;
  // The digits after a prefix are optional, so `IN` or `SO-` already searches its column while the
  // number is being typed. Digits without a prefix are taken as a `poNoStr`. A lone `S` matches
  // neither pattern and goes to the free search.
  if (/^IN-?\d*$/.test(filter)) return { invoiceNoStr: contains };
  return /^([SP]O-?\d*|\d+)$/.test(filter) ? { poNoStr: contains } : null;
}

/** Finds one request by its id, however old it is. */
export function orderRowRequest(kind: OrderKind, id: string): OrderListRequest {
  // In lower case, so that the same id gives the same filter however it's written.
  const filterModel = { orderHeaderId: setFilter(id.toLowerCase()) };
  return {
    fromDate: null,
    toDate: null,
    requestKind: REQUEST_KIND[kind],
    agGridRequest: gridRequest({ pageNumber: 1, pageSize: 1, filterModel }),
  };
}

/**
 * Both conditions are needed. With 20 rows out of 20 the page is full, but 1 × 20 isn't below the
 * total, so no empty page is requested. With 19 rows out of 60 the short page ends the list
 * despite the total. `undefined` tells the infinite query that there are no more pages.
 */
export function nextPageOf({ list, totalRecords }: OrderPage, pagesLoaded: number): number | undefined {
  return list.length >= PAGE_SIZE && pagesLoaded * PAGE_SIZE < totalRecords ? pagesLoaded + 1 : undefined;
}
