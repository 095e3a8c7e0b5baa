/*
 * Holds the product list's filters as the user edits them and translates them into the column
 * filters of a grid request. Prices stay as typed text and are parsed only when the model is built
 * or the range is checked. The active count is taken from the built model, so the number on the
 * filter button follows what is sent to the server.
 */
import { parsePrice } from '@/core/format/numberInput';
import { containing, type GridFilter, type GridFilterModel, gridFilters } from '@/core/server/gridRequest';
import type { ItemKind } from '@/core/server/itemKinds';

export type StockFilter = 'all' | 'inStock' | 'outOfStock';

/** The filters as the user has set them, with the numbers as typed. */
export interface ProductFilters {
  stock: StockFilter;
  /** The meaning of a display-price policy; null for all policies. */
  showPrice: string | null;
  brand: string;
  group: string;
  minPrice: string;
  maxPrice: string;
  /** Only goods whose sale price is below their average purchase price. */
  belowCost: boolean;
}

/**
 * Used as the starting state, as the result of clearing, and as the source of neutral values when
 * a service must ignore goods-only filters.
 */
export const EMPTY_FILTERS: ProductFilters = {
  stock: 'all',
  showPrice: null,
  brand: '',
  group: '',
  minPrice: '',
  maxPrice: '',
  belowCost: false,
};

export const STOCK_OPTIONS: readonly { value: StockFilter; label: string }[] = [
  { value: 'all', label: 'همه' },
  { value: 'inStock', label: 'موجود' },
  { value: 'outOfStock', label: 'ناموجود' },
];

/** The filters for the server. Services ignore the filters that only goods have. */
export function filterModelFor(filters: ProductFilters, kind: ItemKind): GridFilterModel {
  // Swapping in the empty filters neutralises these three fields without touching the user's
  // settings, so they apply again when the kind returns to goods.
  const { stock, brand, belowCost } = kind === 'goods' ? filters : EMPTY_FILTERS;
  return gridFilters({
    stock: stockFilter(stock),
    showPrice: containing(filters.showPrice),
    producer: containing(brand),
    baseItemGroupNames: containing(filters.group),
    salePrice: priceFilter(filters),
    'averagePrice.profit': belowCost ? { filterType: 'number', type: 'lessThan', filter: 0 } : null,
  });
}

/**
 * Counts columns, not input fields: a minimum and a maximum together form one salePrice filter and
 * count as 1.
 */
export function activeFilterCount(filters: ProductFilters, kind: ItemKind): number {
  return Object.keys(filterModelFor(filters, kind)).length;
}

export function priceRangeErrors(
  filters: Pick<ProductFilters, 'minPrice' | 'maxPrice'>,
): Partial<Record<'minPrice' | 'maxPrice', string>> {
  const min = parsePrice(filters.minPrice);
  const max = parsePrice(filters.maxPrice);
  // Parse errors come first, each under its own field. The order of the bounds is compared only
  // when both could be read.
  if (min.error || max.error) {
    return { ...(min.error && { minPrice: min.error }), ...(max.error && { maxPrice: max.error }) };
  }
  // A minimum of 500 with a maximum of 200 puts the error on maxPrice. Equal bounds pass, and so
  // does a range with one side open.
  const isReversed = min.value !== null && max.value !== null && min.value > max.value;
  return isReversed ? { maxPrice: 'حداکثر قیمت باید از حداقل بیشتر باشد.' } : {};
}

function stockFilter(stock: StockFilter): GridFilter | null {
  if (stock === 'all') return null;
  // Out of stock includes negative quantities, so the two choices split all numbers at 0 with no
  // overlap.
  return { filterType: 'number', type: stock === 'inStock' ? 'greaterThan' : 'lessThanOrEqual', filter: 0 };
}

/**
 * With 100 and 500 the result is one inRange filter; with only 100 it is greaterThanOrEqual 100.
 * The order of the bounds is not checked here, so callers should run priceRangeErrors first.
 */
function priceFilter({ minPrice, maxPrice }: ProductFilters): GridFilter | null {
  const { value: min } = parsePrice(minPrice);
  const { value: max } = parsePrice(maxPrice);
  if (min !== null && max !== null)
    return { filterType: 'number', type: 'inRange', filter: min, filterTo: max };
  if (min !== null) return { filterType: 'number', type: 'greaterThanOrEqual', filter: min };
  if (max !== null) return { filterType: 'number', type: 'lessThanOrEqual', filter: max };
  return null;
}
