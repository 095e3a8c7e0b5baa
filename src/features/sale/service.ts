import { api } from '@/core/server/api';
import type { ItemKind } from '@/core/server/itemKinds';
import { arrayOf, listOf } from '@/core/server/lists';
import { recordOf, type Sparse } from '@/core/server/records';

import { SALE_KINDS } from './kinds';
import { type PageAnswer, pageOf } from './pages';
import type { ReportRequest } from './printing';
import type {
  BuyerLovEntry,
  CustomerChangeEntry,
  InvoiceLines,
  InvoiceTotalsAnswer,
  ItemSalesAnalytics,
  ItemSearchRow,
  LineWarehouseRow,
  OrderHeader,
  OrderLine,
  OrderSummaryRow,
  OwnerSource,
  WarehouseRecord,
} from './records';
import { type BuyerChange, deleteInvoiceBody, type OrderStateChange, PENDING_STATE_ID } from './rules';

/** One page carries every line of an invoice. */
const LINES_PAGE_SIZE = 1000;
const ITEM_SEARCH_PAGE_SIZE = 50;
const PENDING_LIST = `order/orderConfirmdList/${PENDING_STATE_ID}`;

export async function fetchPendingInvoices(kind: ItemKind, signal?: AbortSignal): Promise<OrderSummaryRow[]> {
  const params = { isFaceToFace: true, category: SALE_KINDS[kind].category };
  return listOf((await api.sal.get(PENDING_LIST, { params, signal })).data);
}

export async function fetchInvoiceHeader(orderHeaderId: string, signal?: AbortSignal): Promise<OrderHeader> {
  const path = `order/orderHeaderId/${encodeURIComponent(orderHeaderId)}`;
  return recordOf((await api.sal.get<OrderHeader>(path, { signal })).data);
}

export async function fetchInvoiceSummary(orderHeaderId: string, signal?: AbortSignal) {
  const { data } = await api.sal.get(PENDING_LIST, { params: { orderHeaderId, isFaceToFace: true }, signal });
  return listOf<OrderSummaryRow>(data).at(0) ?? null;
}

export async function fetchInvoiceLines(orderHeaderId: string, signal?: AbortSignal): Promise<InvoiceLines> {
  const { data } = await api.sal.get<Sparse<{ totalRecords: number }> | null>(
    `order/orderHeaderListSummery/${encodeURIComponent(orderHeaderId)}`,
    { params: { pageSize: LINES_PAGE_SIZE, pageNumber: 1 }, signal },
  );
  return { rows: listOf(data), total: data?.totalRecords ?? 0 };
}

export async function searchItems(
  searchString: string,
  pageNumber: number,
  kind: ItemKind,
  signal: AbortSignal,
) {
  const { itemType } = SALE_KINDS[kind];
  const body = { searchString, pageNumber, pageSize: ITEM_SEARCH_PAGE_SIZE, ownerNetworkId: null, itemType };
  return pageOf((await api.inv.post<PageAnswer<ItemSearchRow>>('msbiomsbi', body, { signal })).data);
}

export interface NewLine {
  item: ItemSearchRow;
  orderQty: number;
}

export function linesOfItem(lines: readonly OrderLine[], item: ItemSearchRow): OrderLine[] {
  return lines.filter(({ itemNumber }) => itemNumber === item.ownerMarketSourceBaseItemId);
}

/** Gives the id of the item's line, or null where the invoice shows none. */
export async function addLine(orderHeaderId: string, { item, orderQty }: NewLine): Promise<string | null> {
  const { data } = await api.sal.post(`order/${encodeURIComponent(orderHeaderId)}`, {
    ownerMarketSourceBaseItemId: item.ownerMarketSourceBaseItemId ?? undefined,
    marketSourceBaseItemId: item.marketSourceBaseItemId,
    orderQty,
  });
  const idIn = (lines: OrderLine[]) => linesOfItem(lines, item).at(0)?.orderDetailId;
  return idIn(listOf(data)) ?? idIn((await fetchInvoiceLines(orderHeaderId)).rows) ?? null;
}

/** The server takes one field of a line at a time. */
export type LineField = 'orderQty' | 'price' | 'discount';

export async function updateLine(orderDetailId: string, field: LineField, value: number): Promise<void> {
  await api.sal.put('order/orderDetail', { orderDetailId, [field]: value });
}

export async function deleteLine(orderHeaderId: string, orderDetailId: string): Promise<void> {
  await api.sal.delete('order/orderDetail', { data: { orderDetailId, orderHeaderId } });
}

export async function fetchLineWarehouses(orderDetailId: string, signal: AbortSignal) {
  const path = `order/orderWarehouseInv/${encodeURIComponent(orderDetailId)}`;
  return arrayOf<LineWarehouseRow>((await api.sal.get(path, { signal })).data);
}

export interface Assignment {
  orderDetailId: string;
  warehouseId: string;
  /** All that the line is to hold in that warehouse. */
  qty: number;
}

/** Gives the quantity that the server has accepted, where it says so. */
export async function assignLine(assignment: Assignment): Promise<number | null> {
  const { data } = await api.sal.post('assignment', assignment);
  return typeof data === 'number' ? data : null;
}

export interface BulkAllocation {
  orderHeaderId: string;
  assignmentRows: { warehouseId?: string; fromRowNumber: number; toRowNumber: number }[];
}

export async function bulkAllocate(body: BulkAllocation): Promise<void> {
  await api.sal.post('assignment/multilist', body);
}

/** Sets the discount on the whole invoice; null leaves it, and only has the totals computed. */
export async function updateBySeller(
  orderHeaderId: string,
  leakage: number | null,
): Promise<InvoiceTotalsAnswer> {
  const body = { orderHeaderId, leakage, vat: null };
  return (await api.sal.put<InvoiceTotalsAnswer | null>('order/orderUpdateBySeller', body)).data ?? {};
}

export async function changeState(body: OrderStateChange): Promise<void> {
  await api.sal.put('order/orderStateChange', body);
}

/** Whether the order has moved on from the state in which the change found it. */
export async function hasLeftState({ orderHeaderId, currentState }: OrderStateChange): Promise<boolean> {
  return (await fetchInvoiceHeader(orderHeaderId)).orderState !== (currentState ?? PENDING_STATE_ID);
}

export function deleteInvoice(orderHeaderId: string, currentState: OrderHeader['orderState']): Promise<void> {
  return changeState(deleteInvoiceBody(orderHeaderId, currentState));
}

export async function saveDescription(orderHeaderId: string, factorDescription: string): Promise<void> {
  await api.sal.put('order', { orderHeaderId, factorDescription });
}

/** Gives the document's address, where there is one. */
export async function createReport(request: ReportRequest): Promise<string | null> {
  const { data } = await api.user.post('report', request, { expectsText: true });
  return typeof data === 'string' && data !== '' ? data : null;
}

/** People first, then companies. */
export async function fetchAllBuyers(signal: AbortSignal): Promise<BuyerLovEntry[]> {
  const answers = await Promise.all(
    [1, 2].map(legalType => api.shop.get(`buyer/lov/${legalType}`, { signal })),
  );
  return answers.flatMap(({ data }) => listOf<BuyerLovEntry>(data));
}

export async function changeBuyer(body: BuyerChange): Promise<void> {
  await api.sal.put('order/changeBuyer', body);
}

export async function fetchCustomerHistory(orderHeaderId: string, signal: AbortSignal) {
  const body = { tableName: 'OrderHeaders', referenceId: orderHeaderId, fieldName: 'OwnerNetworkId' };
  return listOf<CustomerChangeEntry>((await api.cor.post('auditLog/history', body, { signal })).data);
}

export interface ItemHistoryQuestion {
  partId: string;
  /** Null: every customer. */
  ownerNetworkId: string | null;
  /** Null for goods. */
  category: string | null;
}

export async function fetchItemSalesHistory(
  question: ItemHistoryQuestion,
  signal: AbortSignal,
): Promise<ItemSalesAnalytics> {
  const { data } = await api.sal.post<Sparse<ItemSalesAnalytics> | null>(
    'report/itemCustomerSalesAnalytics',
    { ...question, agGridRequest: null },
    { signal },
  );
  return {
    customerCity: data?.customerCity ?? null,
    yearAssignmentQty: data?.yearAssignmentQty ?? 0,
    cityAssignmentQty: data?.cityAssignmentQty ?? 0,
    customerAssignmentQty: data?.customerAssignmentQty ?? 0,
    yearAvgDiscountPercentStr: data?.yearAvgDiscountPercentStr ?? null,
    cityAvgDiscountPercentStr: data?.cityAvgDiscountPercentStr ?? null,
    customerAvgDiscountPercentStr: data?.customerAvgDiscountPercentStr ?? null,
    minPrice: data?.minPrice ?? null,
    maxPrice: data?.maxPrice ?? null,
    lastSales: arrayOf(data?.lastSales),
    priceTrend: arrayOf(data?.priceTrend),
  };
}

export async function fetchSellerWarehouses(signal: AbortSignal): Promise<WarehouseRecord[]> {
  return listOf((await api.inv.get('warehouse', { signal })).data);
}

/** The base price of each of the seller's items, by its `itemNumber`. */
export async function fetchCatalogPrices(signal: AbortSignal): Promise<Partial<Record<string, number>>> {
  const { data } = await api.inv.get('omsbi', { signal });
  const items = listOf<{ itemNumber: string; salePrice?: unknown }>(data);
  return Object.fromEntries(items.map(({ itemNumber, salePrice }) => [itemNumber, Number(salePrice) || 0]));
}

export async function fetchPurchaseSources(signal: AbortSignal): Promise<OwnerSource[]> {
  return listOf((await api.buz.get('ownerSource', { signal })).data);
}

export interface PurchaseOrder {
  orderHeaderId: string;
  ownerSourceId: string | null;
  warehouseId?: string | null;
  refNo: string;
  issueDate?: string;
  factorDescription: string;
  category: string;
}

export async function registerPurchase(body: PurchaseOrder): Promise<void> {
  await api.sal.post('order/purchaseOrder', body);
}
