/*
 * Sends the requests behind the baskets: some functions read drafts, their lines, sellers and
 * default lists, the others change drafts and their lines. The readers shape the answer into
 * arrays with `listOf` and accept an abort signal, so a caller can drop a request that is no
 * longer wanted. The writers resolve to nothing, so a caller that needs the result has to read
 * again. Errors aren't caught here; a failed request rejects towards the caller.
 */
import { api } from '@/core/server/api';
import { type ItemKind, orderCategoryFor } from '@/core/server/itemKinds';
import { listOf } from '@/core/server/lists';
import { DRAFT_STATE_ID } from '@/core/server/orderStates';

import {
  type BasketHeader,
  type BasketLinesPage,
  type BasketRow,
  type BasketView,
  type DefaultListRow,
  type LineQuery,
  lineQueryParams,
  type SellerLink,
} from './rules';

/** One page of this size holds the whole basket. */
const ALL_LINES = 10_000;

export interface NewBasket {
  kind: ItemKind;
  ownerNetworkId: string;
  defaultListHeaderId?: string | null;
  requestedOwnerSourceId?: string | null;
  title?: string;
}

export interface NewBasketItem {
  kind: ItemKind;
  ownerNetworkId: string;
  orderHeaderId: string;
  marketSourceBaseItemId: string;
  qty: number;
}

/**
 * `quickAdd` sends this object as it is, so its field names are those of the request and renaming
 * one changes what is sent.
 */
export interface QuickAddition {
  orderHeaderId: string;
  orderQty: number;
  ownerMarketSourceBaseItemId: string;
  marketSourceBaseItemId: string;
}

export async function fetchBaskets(
  kind: ItemKind,
  view: BasketView,
  signal?: AbortSignal,
): Promise<BasketRow[]> {
  // Both views ask for the draft state. A rejected basket is told apart only by `orderKind` 1,
  // which stays undefined for another view.
  const { data } = await api.sal.get('order/orderHeaderSummery', {
    params: {
      orderStateId: DRAFT_STATE_ID,
      isInKorva: true,
      category: orderCategoryFor(kind),
      orderKind: view === 'rejected' ? 1 : undefined,
    },
    signal,
  });
  return listOf(data);
}

export async function fetchBasketLines(
  orderHeaderId: string,
  pageNumber: number,
  pageSize: number,
  signal?: AbortSignal,
  query?: LineQuery,
): Promise<BasketLinesPage> {
  // The id goes into the path encoded, so that a slash or a question mark in it can't change the
  // route, and plain into `ohId`. The fields of `query` are spread last and would win over a page
  // field of the same name.
  const { data } = await api.sal.get<{
    header?: BasketHeader;
    totalRecords?: number;
  } | null>(`order/orderHeaderListSummery/${encodeURIComponent(orderHeaderId)}`, {
    params: { ohId: orderHeaderId, pageNumber, pageSize, ...(query && lineQueryParams(query)) },
    signal,
  });
  // The id that was asked for comes last, so it wins over one in the answer. Even if the answer is
  // null, there is a header with that id.
  const header = { ...data?.header, orderHeaderId };
  return { header, lines: listOf(data), totalRecords: data?.totalRecords ?? 0 };
}

/**
 * Passes no `query`, so the lines come unfiltered. Whoever looks for one item among them relies on
 * that.
 */
export function fetchAllBasketLines(orderHeaderId: string, signal?: AbortSignal): Promise<BasketLinesPage> {
  return fetchBasketLines(orderHeaderId, 1, ALL_LINES, signal);
}

export async function fetchStores(signal?: AbortSignal): Promise<SellerLink[]> {
  const { data } = await api.buz.get('ownerNetwork', { params: { FromList: 1, isActive: true }, signal });
  return listOf(data);
}

export async function fetchDefaultLists(
  ownerNetworkId: string,
  signal?: AbortSignal,
): Promise<DefaultListRow[]> {
  const { data } = await api.sal.get(`defaultlistHeaders/list/${encodeURIComponent(ownerNetworkId)}`, {
    params: { ownerNetworkId, isActive: true },
    signal,
  });
  return listOf(data);
}

/** The answer doesn't name the new basket, which has to be looked up in the list. */
export async function addBasket({
  kind,
  ownerNetworkId,
  defaultListHeaderId,
  requestedOwnerSourceId,
  title,
}: NewBasket): Promise<void> {
  // `||` also catches empty strings: a `defaultListHeaderId` of "" becomes undefined and a
  // `requestedOwnerSourceId` of "" becomes null. A title of blanks is trimmed to nothing and
  // becomes undefined too.
  await api.sal.post('order', {
    ownerNetworkId,
    defaultListHeaderId: defaultListHeaderId || undefined,
    requestedOwnerSourceId: requestedOwnerSourceId || null,
    category: orderCategoryFor(kind),
    title: title?.trim() || undefined,
  });
}

/** An empty title removes the old one. */
export async function updateBasketTitle(orderHeaderId: string, title: string): Promise<void> {
  // Unlike in `addBasket`, an empty title is sent as "" and not turned into undefined, because
  // here it has a meaning.
  await api.sal.put('order', { orderHeaderId, title: title.trim() });
}

export async function deleteBaskets(orderHeaderIds: string[]): Promise<void> {
  await api.sal.delete('order', { data: { orderHeaderIds } });
}

export async function setBasketWarehouse(orderHeaderId: string, warehouseId: string): Promise<void> {
  await api.sal.put('order', { orderHeaderId, warehouseId });
}

export async function sendBasket(orderHeaderId: string): Promise<void> {
  // The request names the state that the basket is leaving and asks for a step forward; it doesn't
  // name the state to reach.
  await api.sal.put('order/orderStateChange', {
    orderHeaderId,
    stateForward: true,
    currentState: DRAFT_STATE_ID,
  });
}

export async function updateLineQty(orderDetailId: string, orderQty: number): Promise<void> {
  await api.sal.put('order/orderDetail', { orderDetailId, orderQty });
}

export async function deleteLine(orderHeaderId: string, orderDetailId: string): Promise<void> {
  await api.sal.delete('order/orderDetail', { data: { orderHeaderId, orderDetailId } });
}

export async function addGalleryItem({
  kind,
  ownerNetworkId,
  orderHeaderId,
  marketSourceBaseItemId,
  qty,
}: NewBasketItem): Promise<void> {
  // The endpoint takes several stores with several items each; one item is wrapped as a single
  // store with a single entry, and `qty` becomes `orderQty`.
  await api.sal.post('order/selectedItems/add', {
    category: orderCategoryFor(kind),
    stores: [{ ownerNetworkId, orderHeaderId, items: [{ marketSourceBaseItemId, orderQty: qty }] }],
  });
}

export async function quickAdd(addition: QuickAddition): Promise<void> {
  await api.sal.post(`order/${encodeURIComponent(addition.orderHeaderId)}`, addition);
}
