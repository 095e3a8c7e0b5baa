/*
 * Narrows requisition rows by the chosen filters and a search text. A row must pass all filters
 * and also match the search in one of the listed fields. FILTER_FIELDS ties each filter's key to
 * the row field that it compares, and the filter type is derived from it.
 */
import { matchesOnAnyKeyboard } from '@/core/format/matchesSearch';

import { passesFilter } from '../matching';
import type { RequisitionRow } from './rules';

export const FILTER_FIELDS = [
  { key: 'kind', label: 'نوع درخواست', field: 'requisitionKindDesc' },
  { key: 'fromWarehouse', label: 'انبار ارسال کننده', field: 'fromWarehouseName' },
  { key: 'toWarehouse', label: 'انبار مقصد', field: 'toWarehouseName' },
  { key: 'province', label: 'استان', field: 'prev' },
  { key: 'city', label: 'شهر', field: 'city' },
] as const;

type RequisitionFilters = Record<(typeof FILTER_FIELDS)[number]['key'], string | null>;

/**
 * Null means that the field isn't filtered.
 */
export const NO_FILTERS: RequisitionFilters = {
  kind: null,
  fromWarehouse: null,
  toWarehouse: null,
  province: null,
  city: null,
};

/**
 * A blank search keeps all rows that pass the filters.
 */
export function filterRequisitions(
  rows: readonly RequisitionRow[],
  search: string,
  filters: RequisitionFilters,
): RequisitionRow[] {
  return rows.filter(
    row =>
      FILTER_FIELDS.every(({ key, field }) => passesFilter(filters[key], row[field])) &&
      matchesOnAnyKeyboard(search, [
        row.factorId,
        row.referenceId,
        row.detailOwnerBusinessName,
        row.buyerMobile,
        row.billOfLanding,
        row.invoiceNo,
      ]),
  );
}
