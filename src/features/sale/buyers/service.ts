/*
 * Sends the buyer and order requests and unwraps the answers with the shared helpers, so callers
 * get pages, lists and records instead of raw responses. To sell to a new buyer, `createBuyer`
 * must finish before `createInvoice`, because the invoice body needs the ids it returns.
 */
import { api } from '@/core/server/api';
import { listOf } from '@/core/server/lists';
import { type PageAnswer, pageOf } from '@/core/server/pages';
import { recordOf } from '@/core/server/records';
import { fetchWarehouses } from '@/core/server/warehouses';

import type { BuyerLovEntry, OrderHeader } from '../records';
import type { BuyerRegistration, NewBuyerBody, NewInvoiceBody } from './rules';

const BUYER_PAGE_SIZE = 20;

export async function searchBuyers(
  legalType: 1 | 2,
  searchText: string,
  pageNumber: number,
  signal?: AbortSignal,
) {
  // An empty search text is sent as null, not as an empty string.
  const body = { legalType, searchText: searchText || null, pageNumber, pageSize: BUYER_PAGE_SIZE };
  const { data } = await api.shop.post<PageAnswer<BuyerLovEntry>>('buyer/lov/search', body, { signal });
  return pageOf(data, pageNumber);
}

/** People first, then companies. */
export async function searchBuyersByMobile(mobile: string): Promise<BuyerLovEntry[]> {
  // Asks for the first page of each type only, so up to 20 people and 20 companies. Both requests
  // run at once, and if either fails, the whole search fails.
  const pages = await Promise.all([searchBuyers(1, mobile, 1), searchBuyers(2, mobile, 1)]);
  return pages.flatMap(({ list }) => list);
}

export async function createBuyer(body: NewBuyerBody): Promise<BuyerRegistration> {
  return recordOf((await api.shop.post<BuyerRegistration>('buyer', body)).data);
}

/** Returns the new invoice's id; empty if the server sends none. */
export async function createInvoice(body: NewInvoiceBody): Promise<string> {
  // The server answers with a list of order headers, and the first one is the new invoice. An
  // empty list gives an empty id instead of an exception.
  return listOf<OrderHeader>((await api.sal.post('order', body)).data).at(0)?.orderHeaderId ?? '';
}

export function fetchBuyerWarehouses(ownerNetworkId: string, signal?: AbortSignal) {
  return fetchWarehouses(signal, { OwnerNetworkId: ownerNetworkId });
}

/** People first, then companies. */
export async function fetchAllBuyers(signal: AbortSignal): Promise<BuyerLovEntry[]> {
  // `Promise.all` keeps the order of the requests, not of their arrival, so people stay ahead of
  // companies.
  const answers = await Promise.all(
    [1, 2].map(legalType => api.shop.get(`buyer/lov/${legalType}`, { signal })),
  );
  return answers.flatMap(({ data }) => listOf<BuyerLovEntry>(data));
}
