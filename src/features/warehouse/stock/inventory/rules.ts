/*
 * Holds the filter rules of the inventory report. The year, warehouse, batch and stock choices
 * become a server query through inventoryQueryOf, while the search, names and quantity range are
 * applied here to the rows already fetched. The filter object keeps quantity bounds as typed text,
 * and rangeOf turns them into numbers both for filtering and for counting active filters. The
 * functions keep no state and change none of their arguments.
 */
import { toLatinDigits } from '@/core/format/digits';
import { normalizeSearchText } from '@/design/search';

export const QUANTITY_LABELS = {
  invQty: 'موجودی فیزیکی',
  // The server spells it like this.
  onHandOty: 'قابل فروش',
  blockQty: 'در تخصیص',
  sumInQty: 'وارده',
  sumOutQty: 'صادره',
};

export type QuantityField = keyof typeof QUANTITY_LABELS;

/**
 * Object.entries types its keys as plain strings, so the cast restores the narrower type. The
 * options keep the order of the labels above.
 */
export const QUANTITY_FIELD_OPTIONS = Object.entries(QUANTITY_LABELS).map(([value, label]) => ({
  value: value as QuantityField,
  label,
}));

export interface InventoryRow extends Partial<Record<QuantityField, number | null>> {
  rowKey: string;
  partNumber: string;
  baseItemName: string;
  /** The brand. */
  sourceName: string;
  /** The supplier. */
  sellerName: string;
  coverImagePath: string;
  /** Code and name, normalised once for all searches. */
  searchText: string;
}

/** The part of the filters that the server applies. */
export interface InventoryQuery {
  fiscalYearId: string;
  warehouseId: string;
  /** One row for each item, with the sums of its purchase batches. */
  withoutSource: boolean;
  onlyInStock: boolean;
}

export interface InventoryFilters extends Pick<InventoryQuery, 'withoutSource' | 'onlyInStock'> {
  /** Null means the default year. */
  fiscalYearId: string | null;
  warehouseId: string | null;
  sourceNames: string[];
  sellerNames: string[];
  quantityField: QuantityField;
  /** As typed. */
  minQuantity: string;
  maxQuantity: string;
}

export const INITIAL_INVENTORY_FILTERS: InventoryFilters = {
  fiscalYearId: null,
  warehouseId: null,
  withoutSource: true,
  onlyInStock: false,
  sourceNames: [],
  sellerNames: [],
  quantityField: 'invQty',
  minQuantity: '',
  maxQuantity: '',
};

/**
 * Null exactly when missingInventoryFilters names something, since both treat an empty id like a
 * null one.
 */
export function inventoryQueryOf(filters: InventoryFilters): InventoryQuery | null {
  const { fiscalYearId, warehouseId, withoutSource, onlyInStock } = filters;
  return fiscalYearId && warehouseId ? { fiscalYearId, warehouseId, withoutSource, onlyInStock } : null;
}

export function missingInventoryFilters({ fiscalYearId, warehouseId }: InventoryFilters): string[] {
  return [!fiscalYearId && 'سال مالی', !warehouseId && 'انبار'].filter(name => name !== false);
}

/**
 * Keeps the year and warehouse, because without them there is no query to send.
 */
export function clearInventoryFilters({ fiscalYearId, warehouseId }: InventoryFilters): InventoryFilters {
  return { ...INITIAL_INVENTORY_FILTERS, fiscalYearId, warehouseId };
}

/** A text that isn't a number sets no limit. */
function parseQuantityBound(text: string): number | null {
  // The Persian decimal mark has to become a point before Number can read it: "12٫5" gives 12.5.
  const typed = toLatinDigits(text).replace('٫', '.').trim();
  // The empty check is needed because Number('') is 0, which would turn a blank field into a limit
  // of zero.
  return typed !== '' && Number.isFinite(Number(typed)) ? Number(typed) : null;
}

function rangeOf({ minQuantity, maxQuantity }: InventoryFilters): { min: number; max: number } | null {
  const [min, max] = [minQuantity, maxQuantity].map(parseQuantityBound);
  // An open end becomes infinite, so "5" with a blank maximum gives 5 to Infinity. Using ?? keeps
  // a typed 0 as a real limit.
  return min === null && max === null ? null : { min: min ?? -Infinity, max: max ?? Infinity };
}

export function activeInventoryFilterCount(filters: InventoryFilters): number {
  const { withoutSource, onlyInStock, sourceNames, sellerNames } = filters;
  // withoutSource is on by default, so it counts when turned off. A list counts once however many
  // names it has, and so does the range with one or both bounds; the quantity field alone counts
  // nothing.
  return [!withoutSource, onlyInStock, sourceNames.length, sellerNames.length, rangeOf(filters)].filter(
    Boolean,
  ).length;
}

export function filterInventoryRows(
  rows: InventoryRow[],
  search: string,
  filters: InventoryFilters,
): InventoryRow[] {
  // If the normalised search is empty, split gives [''], which every text includes, so no row is
  // dropped.
  const words = normalizeSearchText(search).split(' ');
  const range = rangeOf(filters);
  // An empty selection means no restriction.
  const isAmong = (names: string[], name: string) => names.length === 0 || names.includes(name);
  // Once a range is set, a row whose quantity is null or missing drops out, even if only a maximum
  // was typed. Both bounds are inclusive.
  const isInRange = (qty: unknown) =>
    !range || (typeof qty === 'number' && qty >= range.min && qty <= range.max);
  return rows.filter(
    row =>
      words.every(word => row.searchText.includes(word)) &&
      isAmong(filters.sourceNames, row.sourceName) &&
      isAmong(filters.sellerNames, row.sellerName) &&
      isInRange(row[filters.quantityField]),
  );
}

export function distinctInventoryValues(rows: InventoryRow[], field: 'sourceName' | 'sellerName'): string[] {
  // The Set keeps the order of first appearance; the filter drops the empty name of rows that have
  // none.
  return [...new Set(rows.map(row => row[field]))].filter(Boolean);
}
