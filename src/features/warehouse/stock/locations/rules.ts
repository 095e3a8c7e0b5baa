/*
 * Turns the filters of the location list into the request body that reads one page, and gives each
 * row its badge and edit label. The filters become a grid filter model, the model joins the page
 * number and page size in a grid request, and the warehouse id sits beside that request. Whether a
 * row counts as allocated is decided from its location text alone, so the badge and the label
 * cannot disagree.
 */
import { containing, fullGridRequest, type GridFilterModel, gridFilters } from '@/core/server/gridRequest';
import { nextPageNumberOf, type RowPage } from '@/core/server/rowPages';
import type { Tone } from '@/design';

export interface WarehouseItem {
  warehouseId: string;
  ownerMarketSourceBaseItemId: string;
}

export interface AllocationRow extends WarehouseItem {
  ownerMarketSourceBaseItemName: string;
  partNumber: string;
  warehouseName: string;
  /** The id of the location record; empty if no location was ever saved. */
  warehouseOmsbiId: string;
  omsbiLocation: string;
}

export const SEARCH_COLUMNS = [
  { value: 'partNumber', label: 'کد کالا' },
  { value: 'ownerMarketSourceBaseItemName', label: 'نام کالا' },
] as const;

const ALLOCATED = 'آدرس‌دهی شده';
const UNALLOCATED = 'بدون آدرس';

export const STATUS_OPTIONS = [
  { value: 'all', label: 'همه' },
  { value: 'allocated', label: ALLOCATED },
  { value: 'unallocated', label: UNALLOCATED },
] as const;

export interface AllocationFilters {
  warehouseId: string;
  /** Trimmed. */
  search: string;
  searchColumn: (typeof SEARCH_COLUMNS)[number]['value'];
  status: (typeof STATUS_OPTIONS)[number]['value'];
}

/**
 * Has no warehouseId, so a caller adds one to get complete AllocationFilters.
 */
export const NO_FILTERS = { search: '', searchColumn: 'partNumber', status: 'all' } as const;

/**
 * Used both to ask for a page and to judge in nextPageOf whether it came back full. The two must
 * agree, or paging would stop too early.
 */
const PAGE_SIZE = 20;

export function hasLocation({ omsbiLocation }: AllocationRow): boolean {
  // Spaces alone count as no location: '  ' gives false, while 'C-7-' gives true.
  return omsbiLocation.trim() !== '';
}

export function statusBadge(row: AllocationRow): { label: string; tone: Tone } {
  return hasLocation(row) ? { label: ALLOCATED, tone: 'success' } : { label: UNALLOCATED, tone: 'warning' };
}

export function editLabel(row: AllocationRow): string {
  return hasLocation(row) ? 'ویرایش آدرس' : 'ثبت آدرس';
}

function filterModelOf({ search, searchColumn, status }: AllocationFilters): GridFilterModel {
  // The search filter is passed even when the search is empty. The status filter is added only for
  // a status other than 'all', since spreading `false` adds no key. For status 'allocated' and
  // search 'ab' on partNumber, the model asks for a partNumber containing 'ab' and an
  // omsbiLocation that is 'notBlank'.
  return gridFilters({
    [searchColumn]: containing(search),
    ...(status !== 'all' && {
      omsbiLocation: { filterType: 'text', type: status === 'allocated' ? 'notBlank' : 'blank' },
    }),
  });
}

export function allocateListBody(filters: AllocationFilters, pageNumber: number) {
  return {
    agGridRequest: fullGridRequest({ pageNumber, pageSize: PAGE_SIZE, filterModel: filterModelOf(filters) }),
    warehouseId: filters.warehouseId,
  };
}

/** A page that isn't full is the last one. */
export function nextPageOf(lastPage: RowPage<unknown>, pages: RowPage<unknown>[]): number | undefined {
  // A page of 20 rows is handed on to nextPageNumberOf, while one of 19 gives undefined, whatever
  // the total says.
  return lastPage.rows.length >= PAGE_SIZE ? nextPageNumberOf(lastPage, pages) : undefined;
}
