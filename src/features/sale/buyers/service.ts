import { api } from '@/core/server/api';
import { arrayOf, listOf } from '@/core/server/lists';
import { recordOf } from '@/core/server/records';

import { type PageAnswer, pageOf } from '../pages';
import type { BuyerLovEntry, OrderHeader, OwnerSource, WarehouseRecord } from '../records';
import type { BuyerRegistration, NewBuyerBody, NewInvoiceBody } from './rules';

const BUYER_PAGE_SIZE = 20;

export async function searchBuyers(
  legalType: 1 | 2,
  searchText: string,
  pageNumber: number,
  signal?: AbortSignal,
) {
  const body = { legalType, searchText: searchText || null, pageNumber, pageSize: BUYER_PAGE_SIZE };
  return pageOf((await api.shop.post<PageAnswer<BuyerLovEntry>>('buyer/lov/search', body, { signal })).data);
}

/** People first, then companies. */
export async function searchBuyersByMobile(mobile: string): Promise<BuyerLovEntry[]> {
  const pages = await Promise.all([searchBuyers(1, mobile, 1), searchBuyers(2, mobile, 1)]);
  return pages.flatMap(({ list }) => list);
}

export async function createBuyer(body: NewBuyerBody): Promise<BuyerRegistration> {
  return recordOf((await api.shop.post<BuyerRegistration>('buyer', body)).data);
}

/** Gives the new invoice's id; empty where the server names none. */
export async function createInvoice(body: NewInvoiceBody): Promise<string> {
  return listOf<OrderHeader>((await api.sal.post('order', body)).data).at(0)?.orderHeaderId ?? '';
}

export async function fetchBuyerWarehouses(ownerNetworkId: string, signal?: AbortSignal) {
  const { data } = await api.inv.get('warehouse', { params: { OwnerNetworkId: ownerNetworkId }, signal });
  return arrayOf<WarehouseRecord>(data);
}

export async function fetchPullSources(ownerNetworkId: string, signal: AbortSignal) {
  const { data } = await api.buz.get('ownerSource/buyerSelectable', { params: { ownerNetworkId }, signal });
  return arrayOf<OwnerSource>(data);
}

/** People first, then companies. */
export async function fetchAllBuyers(signal: AbortSignal): Promise<BuyerLovEntry[]> {
  const answers = await Promise.all(
    [1, 2].map(legalType => api.shop.get(`buyer/lov/${legalType}`, { signal })),
  );
  return answers.flatMap(({ data }) => listOf<BuyerLovEntry>(data));
}
