/*
 * Fetches the products and the movements of the cardex and brings them into the shapes that the
 * screen uses. The mode picks one of two calls in both cases, and the product id in a query must
 * come from the list of that same mode.
 */
import { api } from '@/core/server/api';
import { arrayOf, listOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

import { type ProductOption, toProductOptions } from './products';
import type { CardexAction, CardexQuery, CardexRow } from './rules';

/**
 * No second page is ever requested, so the page size has to exceed the number of items.
 */
const EVERY_ITEM = { pageNumber: 1, pageSize: 1_000_000_000 };

interface SentRow extends Omit<CardexRow, 'action'> {
  action?: Partial<CardexAction> | null;
}

export async function fetchCardexProducts(aggregate: boolean, signal: AbortSignal): Promise<ProductOption[]> {
  const { data } = aggregate
    ? await api.inv.post<unknown>('omsbi', EVERY_ITEM, { signal })
    : await api.sal.get<unknown>('PurchaseOwnerMarketSourceBaseItem/owner', { signal });
  // The flag must be the same here as in the request: the two answers are wrapped differently, and
  // it also decides which id becomes the option's value.
  return toProductOptions(aggregate ? listOf(data) : arrayOf(data), aggregate);
}

export async function fetchCardexRows(query: CardexQuery, signal: AbortSignal): Promise<CardexRow[]> {
  const { data } = await (query.aggregate ? askForItem(query, signal) : askForBatch(query, signal));
  // The amounts pass through as sent, gaps included, while the fields of a missing or partial
  // `action` go through `textOf`, because later code calls string methods on them.
  return listOf<SentRow>(data).map(({ action, ...amounts }) => ({
    ...amounts,
    action: {
      type: textOf(action?.type),
      date: textOf(action?.date),
      timeStr: textOf(action?.timeStr),
      partyName: textOf(action?.partyName),
      factorId: textOf(action?.factorId),
    },
  }));
}

/** The field names of this call start with capitals, those of the other call don't. */
function askForItem(
  { fiscalYearId, warehouseId, productId, fromDate, toDate }: CardexQuery,
  signal: AbortSignal,
) {
  // Spreading null adds no keys, so an open end is left out of the body instead of being sent as
  // null. With only a start day, there is a `FromDate` and no `ToDate`.
  const body = {
    FiscalYearId: fiscalYearId,
    WarehouseId: warehouseId,
    OwnerSourceBaseItemId: productId,
    ...(fromDate && { FromDate: fromDate }),
    ...(toDate && { ToDate: toDate }),
  };
  return api.inv.post<unknown>('omsbiCardex', body, { signal });
}

function askForBatch(
  { fiscalYearId, warehouseId, productId, fromDate, toDate }: CardexQuery,
  signal: AbortSignal,
) {
  // Here `productId` is the id of a purchase batch, not of the whole item. Open ends are left out
  // as in the other call.
  const params = {
    fiscalYearId,
    warehouseId,
    purchaseOwnerSourceBaseItemId: productId,
    ...(fromDate && { fromDate }),
    ...(toDate && { toDate }),
  };
  return api.inv.get<unknown>('cardex', { params, signal });
}
