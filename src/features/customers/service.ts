/*
 * Wraps the server calls for customers and suppliers in typed functions, so that callers needn't
 * know the paths or the envelopes. Reads reduce the answer to rows or to a small record, and
 * writes return nothing, so a caller that needs the saved values has to keep its own body. Errors
 * of the api client aren't caught here and reach the caller.
 */
import { api } from '@/core/server/api';
import { listOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';
import { type RowPage, rowsRequest } from '@/core/server/rowPages';

import type { AddBuyerBody, UpdateBuyerBody } from './buyers/bodies';
import { type Buyer, BUYER_TAB_TYPE, type BuyerTab } from './buyers/rules';
import { joinedName } from './rules';
import type { IdentityMatch, IdentityQuery } from './vendors/identity';
import type { OwnerSource, VendorBody } from './vendors/rules';

interface IdentityAnswer {
  firstName?: string | null;
  lastName?: string | null;
  shopName?: string | null;
  detailCode?: number | null;
}

export async function fetchBuyers(
  tab: BuyerTab,
  startRow: number,
  endRow: number,
  signal?: AbortSignal,
): Promise<RowPage<Buyer>> {
  // rowsRequest gets a start and a number of rows: startRow 50 and endRow 100 ask for 50 rows. The
  // tab is translated into the legalType that the server filters by.
  const body = { ...rowsRequest(startRow, endRow - startRow), model: { legalType: BUYER_TAB_TYPE[tab] } };
  const { data } = await api.shop.post<{ totalCount?: number | null } | null>('buyer/aggrid', body, {
    signal,
  });
  return { rows: listOf(data), totalRows: data?.totalCount ?? 0 };
}

export async function addBuyer(body: AddBuyerBody): Promise<void> {
  await api.root.post('shop/buyer', body);
}

export async function updateBuyer(body: UpdateBuyerBody): Promise<void> {
  await api.shop.put('buyer', body);
}

export async function deleteBuyer(shopId: string, userId: string): Promise<void> {
  // Both ids are encoded, so that a slash in one can't change the path.
  await api.root.delete(`shop/buyer/${encodeURIComponent(shopId)}/${encodeURIComponent(userId)}`);
}

/**
 * Asks without a page or a filter; the changes to suppliers search this list by id.
 */
export async function fetchVendors(signal?: AbortSignal): Promise<OwnerSource[]> {
  const { data } = await api.buz.post('ownerSource/list', undefined, { signal });
  return listOf(data);
}

/** The field's name suggests a list, but the server expects one record. */
export async function addVendor(record: VendorBody): Promise<void> {
  await api.buz.post('ownerSource', { ownerSourceDtos: record });
}

export async function updateVendor(record: VendorBody): Promise<void> {
  await api.buz.put('ownerSource', { ownerSourceDtos: record });
}

export async function deleteVendor(ownerSourceId: string): Promise<void> {
  await api.buz.post('ownerSource/del', { ownerSourceId });
}

export async function lookupIdentity(query: IdentityQuery): Promise<IdentityMatch | null> {
  const { data } = await api.sec.post<IdentityAnswer | null>('detailCode', query);
  // An empty answer means that nobody was found, and withMatch then leaves the form's values
  // alone.
  if (!data) return null;
  // The shop name wins over the person's name. If both are blank, the name is null rather than
  // empty, so withMatch keeps what the user has typed.
  return {
    ownerSourceName: textOf(data.shopName).trim() || joinedName(data) || null,
    detailCode: data.detailCode ?? null,
  };
}
