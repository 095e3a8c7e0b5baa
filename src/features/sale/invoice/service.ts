import { api } from '@/core/server/api';
import { arrayOf, listOf } from '@/core/server/lists';
import type { Sparse } from '@/core/server/records';

import type {
  CustomerChangeEntry,
  InvoiceTotalsAnswer,
  ItemSalesAnalytics,
  LineWarehouseRow,
  OwnerSource,
  WarehouseRecord,
} from '../records';
import type { BuyerChange } from '../rules';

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
