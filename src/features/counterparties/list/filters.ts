/*
 * Holds the filters of the customer card list and turns them, with the search text, into the
 * request for one block of rows. Unset values are left out of the request instead of being sent as
 * null or empty lists. The same count of set filters that a panel can show also decides whether
 * the request has a filters object at all.
 */
import { rowsRequest } from '@/core/server/rowPages';

const PAGE_SIZE = 20;

type BalanceStatus = 'debtor' | 'creditor' | 'settled';

export interface CustomerCardFilters {
  /** Days without a time, "2026-03-05". The card's requests send a time, too. */
  fromDate: string | null;
  toDate: string | null;
  /** A province or a city. */
  locationId: string | null;
  customerGroupIds: string[];
  balanceStatus: BalanceStatus | null;
  partyTypeIds: string[];
}

export interface CustomerCardQuery extends CustomerCardFilters {
  search: string | null;
}

/**
 * Derived from the builder, so a change to what is sent reaches the users of this type, such as
 * the sample's listAnswer.
 */
export type CustomerCardRequest = ReturnType<typeof buildCustomerCardRequest>;

export const EMPTY_FILTERS: CustomerCardFilters = {
  fromDate: null,
  toDate: null,
  locationId: null,
  customerGroupIds: [],
  balanceStatus: null,
  partyTypeIds: [],
};

/**
 * Both ends of the period count as one filter. Two dates, no location and two party types give
 * [date, null, 0, null, 2], which counts as 2.
 */
export function activePanelFilterCount(filters: CustomerCardFilters): number {
  const { fromDate, toDate, locationId, customerGroupIds, balanceStatus, partyTypeIds } = filters;
  return [fromDate ?? toDate, locationId, customerGroupIds.length, balanceStatus, partyTypeIds.length].filter(
    Boolean,
  ).length;
}

/**
 * Comparing as text works because year, month and day stand in this order with fixed lengths. A
 * period with an open end, or of a single day, is not reversed.
 */
export function isReversed({ fromDate, toDate }: CustomerCardFilters): boolean {
  return !!fromDate && !!toDate && fromDate > toDate;
}

/** Contains only the filters that are set. */
export function buildCustomerCardRequest(query: CustomerCardQuery, startRow: number) {
  const { search, fromDate, toDate, locationId, customerGroupIds, balanceStatus, partyTypeIds } = query;
  // Spreading null, false or an empty string adds no key, so an unset filter is absent rather than
  // undefined.
  const filters: Partial<CustomerCardFilters> = {
    ...(fromDate && { fromDate }),
    ...(toDate && { toDate }),
    ...(locationId && { locationId }),
    ...(customerGroupIds.length > 0 && { customerGroupIds }),
    ...(balanceStatus && { balanceStatus }),
    ...(partyTypeIds.length > 0 && { partyTypeIds }),
  };
  return {
    agGridRequest: rowsRequest(startRow, PAGE_SIZE),
    ...(search && { searchText: search }),
    ...(activePanelFilterCount(query) > 0 && { filters }),
  };
}
