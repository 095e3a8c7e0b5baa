/*
 * Reads and changes requisitions through the `api.inv` client, with `api.sal` for orders and
 * `api.user` for reports. The list reads pass the reply's data through `listOf`, so callers get
 * arrays and don't handle the reply's shape. Changes of state, transport and deletion go through
 * `sendProbed` and give back a `MessageProbe`, while the other writes return a plain value or
 * nothing. Nothing is cached here: after a change, a caller has to read again to see its result.
 */
import { api } from '@/core/server/api';
import { isJsonObject } from '@/core/server/fields';
import { listOf } from '@/core/server/lists';
import type { MessageProbe } from '@/core/server/messageProbe';
import { textOf } from '@/core/server/records';
import type { RowPage } from '@/core/server/rowPages';

import { sendProbed } from '../probed';
import {
  type BolSummaryRow,
  PERMANENT_LIST_BOL,
  type RequisitionItem,
  type RequisitionRow,
  type RequisitionStateChange,
  STATE_COLLECTION,
  STATE_SHIPPING,
} from './rules';
import type { BillOfLadingBody } from './transport';

/**
 * The named lists below call this with a fixed state id, so a change to the request reaches both
 * of them.
 */
export async function fetchRequisitionsIn(rStateId: string, signal?: AbortSignal): Promise<RequisitionRow[]> {
  const { data } = await api.inv.get('sellerRequisition', { params: { rStateId }, signal });
  return listOf(data);
}

export function fetchCollectionList(signal?: AbortSignal): Promise<RequisitionRow[]> {
  return fetchRequisitionsIn(STATE_COLLECTION, signal);
}

export function fetchShippingList(signal?: AbortSignal): Promise<RequisitionRow[]> {
  return fetchRequisitionsIn(STATE_SHIPPING, signal);
}

/**
 * Uses the endpoint of `fetchRequisitionsIn`, but sends `showHistory` in place of a state id.
 */
export async function fetchShippingHistory(signal?: AbortSignal): Promise<RequisitionRow[]> {
  const { data } = await api.inv.get('sellerRequisition', { params: { showHistory: true }, signal });
  return listOf(data);
}

export async function fetchRequisitionItems(
  requisitionHeaderId: string,
  warehouseId: string | null,
  signal?: AbortSignal,
): Promise<RequisitionItem[]> {
  // The id becomes a segment of the path, so it is encoded: a slash or question mark in it would
  // otherwise change the route.
  const path = `requisitionDetail/${encodeURIComponent(requisitionHeaderId)}`;
  // `||` turns an empty string into undefined just like null, so both count as no warehouse.
  const { data } = await api.inv.get(path, { params: { warehouseId: warehouseId || undefined }, signal });
  return listOf(data);
}

export async function fetchBolSummary(signal?: AbortSignal): Promise<BolSummaryRow[]> {
  const { data } = await api.inv.get('requisition/bol/summery', { signal });
  return listOf(data);
}

/** The requisitions of one bill; with a search text, only those with matching goods. */
export async function fetchBills(
  billNumber: string,
  search: string,
  signal?: AbortSignal,
): Promise<RequisitionRow[]> {
  const path = `requisition/bol/${encodeURIComponent(billNumber)}`;
  // A search of nothing but spaces trims to an empty string and then becomes undefined, the same
  // as no search.
  const { data } = await api.inv.get(path, { params: { searchText: search.trim() || undefined }, signal });
  return listOf(data);
}

/**
 * The constant takes the place of a bill's number, so the path becomes `requisition/bol/bol`.
 */
export function fetchPermanentList(search: string, signal?: AbortSignal): Promise<RequisitionRow[]> {
  return fetchBills(PERMANENT_LIST_BOL, search, signal);
}

interface ReceiptItemsQuery {
  warehouseId?: string | null;
  pageNumber?: number;
  /** Without it, the server sends all items at once. */
  pageSize?: number;
  searchText?: string;
}

export async function fetchReceiptItems(
  requisitionHeaderId: string,
  { warehouseId, pageNumber = 1, pageSize, searchText }: ReceiptItemsQuery,
  signal?: AbortSignal,
): Promise<RowPage<RequisitionItem>> {
  // The page number depends on the page size. With a size of 20 and no page given, 20 and 1 are
  // sent; without a size, `pageSize && pageNumber` is undefined, so the default of 1 doesn't go
  // out alone.
  const params = {
    warehouseId: warehouseId || undefined,
    pageSize,
    pageNumber: pageSize && pageNumber,
    searchText: searchText?.trim() || undefined,
  };
  const path = `requisition/bol/rhid/${encodeURIComponent(requisitionHeaderId)}`;
  const { data } = await api.inv.get(path, { params, signal });
  const rows = listOf<RequisitionItem>(data);
  // A reply without a numeric `totalRecords` counts as complete, and the total is then the number
  // of rows received. A total of 0 is kept, because `??` replaces only a missing one.
  return { rows, totalRows: numberIn(data, 'totalRecords') ?? rows.length };
}

/** The fields of an order that are needed to print its invoice. */
export interface OrderForPrint {
  tel: string;
  factorDescription: string;
}

export async function fetchOrderForPrint(
  orderHeaderId: string,
  signal?: AbortSignal,
): Promise<OrderForPrint> {
  const path = `order/orderHeaderId/${encodeURIComponent(orderHeaderId)}`;
  // The reply may be null or lack either field, so each one passes through `textOf` before it is
  // returned as text.
  const { data } = await api.sal.get<Partial<OrderForPrint> | null>(path, { signal });
  return { tel: textOf(data?.tel), factorDescription: textOf(data?.factorDescription) };
}

/**
 * One endpoint serves both directions: `stateForward` in the body decides whether the requisition
 * moves on or goes back.
 */
export function changeRequisitionState(body: RequisitionStateChange): Promise<MessageProbe> {
  return sendProbed('put', 'requisition/stateChange', body);
}

export function saveTransport(body: BillOfLadingBody): Promise<MessageProbe> {
  return sendProbed('put', 'requisition', body);
}

/**
 * The deletion is a POST with the id in the body, not in the path.
 */
export function deleteReceipt(requisitionHeaderId: string): Promise<MessageProbe> {
  return sendProbed('post', 'requisition/del', { requisitionHeaderId });
}

/** Returns the quantity that the server has accepted, which may be lower. */
export async function updateItemQty(requisitionDetailId: string, qty: number): Promise<number> {
  const { data } = await api.inv.put('requisitionDetail', { requisitionDetailId, qty });
  // Asked for 5, a reply with `qty` 3 gives 3, and one with 0 gives 0. If the reply has no numeric
  // `qty`, the requested 5 counts as accepted.
  return numberIn(data, 'qty') ?? qty;
}

export async function saveFactorDescription(orderHeaderId: string, factorDescription: string): Promise<void> {
  await api.sal.put('order', { orderHeaderId, factorDescription });
}

/** Returns the document's address, or null if the server made none. */
export async function createReport(reportName: string, reportParams: object): Promise<string | null> {
  const { data } = await api.user.post('report', { reportName, reportParams }, { expectsText: true });
  // The address is accepted in two forms: as bare text, or as the `data` field of a JSON object.
  // Anything else, including an empty text, ends as null.
  const address = isJsonObject(data) ? data.data : data;
  return typeof address === 'string' && address !== '' ? address : null;
}

export function printRequisitions(reportName: string, ids: readonly string[]): Promise<string | null> {
  // The first id is sent twice, alone and within the list, so the order of `ids` matters. An empty
  // list would leave `headerId` undefined.
  return createReport(reportName, { headerId: ids[0], headerIds: ids });
}

/**
 * Numeric text such as '12' counts as missing, so callers use their own fallback instead of mixing
 * text into sums and comparisons.
 */
function numberIn(data: unknown, name: string): number | undefined {
  const value = isJsonObject(data) ? data[name] : undefined;
  return typeof value === 'number' ? value : undefined;
}
