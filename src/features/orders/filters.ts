/*
 * Holds the filter choices of the order list and turns them into the column filters of a grid
 * request. `filterModelFor` decides which choices become columns, and `activeFilterCount` counts
 * the keys of that same model, so a choice that doesn't apply to the kind of list isn't counted
 * either. The state is treated apart from the rest: it's left out of the count and survives
 * `clearedFilters`.
 */
import { type GridFilter, type GridFilterModel, setFilter } from '@/core/server/gridRequest';

import type { OrderKind } from './rules';
import { SLOW_DAYS, STUCK_DAYS } from './tones';

export const DAYS_OPTIONS = [
  { value: 'all', label: 'همه' },
  { value: 'under2', label: 'کمتر از ۲ روز' },
  { value: '2to5', label: '۲ تا ۵ روز' },
  { value: 'over5', label: 'بیش از ۵ روز' },
  { value: 'closed', label: 'بسته‌شده' },
] as const;

/**
 * Apart from `all`, these values go to the server unchanged, as the filter on `orderOriginType`.
 */
export const ORIGIN_OPTIONS = [
  { value: 'all', label: 'همه' },
  { value: 'Direct', label: 'ایجادشده توسط من' },
  { value: 'Mirrored', label: 'آینه‌ای' },
  { value: 'Pull', label: 'کششی' },
] as const;

export interface OrderFilters {
  /** The state's text from the server, not its id. */
  status: string | null;
  days: (typeof DAYS_OPTIONS)[number]['value'];
  origin: (typeof ORIGIN_OPTIONS)[number]['value'];
  rejected: boolean;
  inPersonDelivery: boolean;
  /** Only for sales, like the province. */
  faceToFace: boolean;
  province: string | null;
}

export const EMPTY_FILTERS: OrderFilters = {
  status: null,
  days: 'all',
  origin: 'all',
  rejected: false,
  inPersonDelivery: false,
  faceToFace: false,
  province: null,
};

/** The same limits as for the colours of the badges on the cards. */
const DAYS_BANDS: Partial<Record<OrderFilters['days'], GridFilter>> = {
  under2: { filterType: 'number', type: 'inRange', filter: 0, filterTo: SLOW_DAYS - 1 },
  '2to5': { filterType: 'number', type: 'inRange', filter: SLOW_DAYS, filterTo: STUCK_DAYS },
  over5: { filterType: 'number', type: 'greaterThan', filter: STUCK_DAYS },
};

/**
 * A condition that fails spreads `false` or `undefined`, which adds no key, so a neutral choice
 * leaves its column out. `over5` gives two columns, the band and `isOpen` true, while `closed` has
 * no band and gives only `isOpen` false. A purchase list drops `faceToFace` and `province` even if
 * they are set.
 */
export function filterModelFor(filters: OrderFilters, kind: OrderKind): GridFilterModel {
  const { status, rejected, inPersonDelivery, faceToFace, province, origin, days } = filters;
  const isSale = kind === 'sale';
  const band = DAYS_BANDS[days];
  return {
    ...(status !== null && { orderStateStr: setFilter(status) }),
    ...(rejected && { isRejected: setFilter(true) }),
    ...(inPersonDelivery && { isInPersonDelivery: setFilter(true) }),
    ...(isSale && faceToFace && { isFaceToFace: setFilter(true) }),
    ...(isSale && province !== null && { prev: setFilter(province) }),
    ...(origin !== 'all' && { orderOriginType: setFilter(origin) }),
    ...(band && { daysInCurrentState: band }),
    ...(days !== 'all' && { isOpen: setFilter(days !== 'closed') }),
  };
}

/** Doesn't count the state, which has its own chips. A choice of days counts once, by its `isOpen`. */
export function activeFilterCount(filters: OrderFilters, kind: OrderKind): number {
  const columns = Object.keys(filterModelFor(filters, kind));
  // A state together with `over5` gives three columns, of which only `isOpen` is counted.
  return columns.filter(column => column !== 'orderStateStr' && column !== 'daysInCurrentState').length;
}

export function clearedFilters({ status }: OrderFilters): OrderFilters {
  return { ...EMPTY_FILTERS, status };
}
