/*
 * Turns the kind, search, sort and filters of a product list into a request body, and works out
 * which page comes next. The filters become a grid model first, because that model and the sort
 * decide whether a grid request is added to the plain one. Sort names are resolved through one
 * table, which also feeds the choices for each kind and the check of unknown values. The request
 * builder sends the sort as given, so callers replace a goods-only sort for services beforehand.
 */
import { foldKeyboards } from '@/core/format/digits';
import { fullGridRequest, type FullGridRequest, type GridFilterModel } from '@/core/server/gridRequest';
import { type ItemKind, itemTypeFor } from '@/core/server/itemKinds';
import type { Page } from '@/core/server/pages';

import { EMPTY_FILTERS, filterModelFor, type ProductFilters } from './filters';
import type { ProductRow } from './rules';

/**
 * Used for the page size and for the row range of the grid request, so that both describe the same
 * rows.
 */
export const PAGE_SIZE = 20;

export type ProductSort = 'code' | 'name' | 'priceDesc' | 'priceAsc' | 'stockDesc' | 'stockAsc';

interface SortOption {
  value: ProductSort;
  label: string;
  colId: string;
  sort: 'asc' | 'desc';
  goodsOnly?: boolean;
}

/**
 * Has to match the order of the server's plain list, because this sort alone doesn't cause a grid
 * request.
 */
export const DEFAULT_SORT: ProductSort = 'code';

/**
 * The first entry is also the fallback when a sort isn't found, so its place matters.
 */
export const SORT_OPTIONS: readonly SortOption[] = [
  { value: 'code', label: 'کد', colId: 'itemPartNumber', sort: 'asc' },
  { value: 'name', label: 'نام', colId: 'itemDesc', sort: 'asc' },
  { value: 'priceDesc', label: 'گران‌ترین', colId: 'salePrice', sort: 'desc' },
  { value: 'priceAsc', label: 'ارزان‌ترین', colId: 'salePrice', sort: 'asc' },
  { value: 'stockDesc', label: 'بیشترین موجودی', colId: 'stock', sort: 'desc', goodsOnly: true },
  { value: 'stockAsc', label: 'کمترین موجودی', colId: 'stock', sort: 'asc', goodsOnly: true },
];

/** The body of a request to the price view. */
export interface PriceViewRequest {
  itemType: string;
  searchString: string | null;
  pageNumber: number;
  pageSize: number;
  includeImage: true;
  /** Limits the answer to one item. */
  omsbiId?: string;
  /**
   * Absent if the plain list is enough.
   */
  agGridRequest?: FullGridRequest;
}

export interface PriceViewPage extends Page<ProductRow> {
  totalRecords: number;
}

export interface PriceViewQuery {
  kind: ItemKind;
  /** The normalised text; null if there is none. */
  search: string | null;
  sort: ProductSort;
  filters: ProductFilters;
}

export function sortOptionsFor(kind: ItemKind): readonly SortOption[] {
  return kind === 'goods' ? SORT_OPTIONS : SORT_OPTIONS.filter(({ goodsOnly }) => !goodsOnly);
}

/** For services, a sort that only goods have is replaced by the default one. */
export function effectiveSort(sort: ProductSort, kind: ItemKind): ProductSort {
  // For example, 'stockDesc' stays for goods but becomes 'code' for services.
  return sortOptionsFor(kind).some(({ value }) => value === sort) ? sort : DEFAULT_SORT;
}

/**
 * A new member of `ProductSort` is accepted here only once it has an entry in the table.
 */
export function isProductSort(value: unknown): value is ProductSort {
  return SORT_OPTIONS.some(option => option.value === value);
}

/** The search text as it is sent; null if it's empty. */
export function normalizeSearch(text: string): string | null {
  // Trimming comes last, when each run of whitespace is a single space; blank input ends as an
  // empty string, which turns into null below.
  const normalized = foldKeyboards(text).replace(/\s+/g, ' ').trim();
  return normalized || null;
}

export function agGridRequestFor(
  sort: ProductSort,
  pageNumber: number,
  pageSize: number,
  filterModel: GridFilterModel = {},
): FullGridRequest {
  const { colId, sort: direction } = SORT_OPTIONS.find(({ value }) => value === sort) ?? SORT_OPTIONS[0];
  return fullGridRequest({ pageNumber, pageSize, sortModel: [{ colId, sort: direction }], filterModel });
}

/** Whether the server has to sort or filter. Otherwise, it lists the items by code. */
export function usesGridPath(sort: ProductSort, filterModel: GridFilterModel): boolean {
  return sort !== DEFAULT_SORT || Object.keys(filterModel).length > 0;
}

export function priceViewRequest(
  {
    kind,
    search,
    sort = DEFAULT_SORT,
    filters = EMPTY_FILTERS,
  }: Pick<PriceViewQuery, 'kind' | 'search'> & Partial<PriceViewQuery>,
  pageNumber: number,
): PriceViewRequest {
  // An empty model with the default sort makes the spread below add nothing, so the key is missing
  // rather than undefined.
  const filterModel = filterModelFor(filters, kind);
  return {
    itemType: itemTypeFor(kind),
    searchString: search,
    pageNumber,
    pageSize: PAGE_SIZE,
    includeImage: true,
    ...(usesGridPath(sort, filterModel) && {
      agGridRequest: agGridRequestFor(sort, pageNumber, PAGE_SIZE, filterModel),
    }),
  };
}

/** An empty page ends the list, whatever `totalPages` says. */
export function nextPageOf({ list, totalPages }: PriceViewPage, pagesLoaded: number): number | null {
  // With 3 pages in total, 2 loaded pages give 3, and 3 loaded pages give null.
  return list.length > 0 && pagesLoaded < totalPages ? pagesLoaded + 1 : null;
}
