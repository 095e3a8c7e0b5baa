import type { ShopId } from '@/core/session/useShopId';

const ROOT = 'warehouseRequisition';

export const requisitionKeys = {
  all: [ROOT] as const,
  collection: (shopId: ShopId) => [ROOT, 'collection', shopId] as const,
  shipping: (shopId: ShopId) => [ROOT, 'shipping', shopId] as const,
  history: (shopId: ShopId) => [ROOT, 'history', shopId] as const,
  items: (shopId: ShopId, id: string, warehouseId: string | null) =>
    [ROOT, 'items', shopId, id, warehouseId] as const,
  bolSummary: (shopId: ShopId) => [ROOT, 'bolSummary', shopId] as const,
  bill: (shopId: ShopId, billNumber: string, search: string) =>
    [ROOT, 'bill', shopId, billNumber, search] as const,
  /** The lists of all searches. */
  allPermanent: (shopId: ShopId) => [ROOT, 'permanent', shopId] as const,
  permanent: (shopId: ShopId, search: string) => [ROOT, 'permanent', shopId, search.trim()] as const,
  /** The items of one bill, for all warehouses and all searches. */
  allReceiptItems: (shopId: ShopId, id: string) => [ROOT, 'receiptItems', shopId, id] as const,
  receiptItems: (shopId: ShopId, id: string, warehouse: string | null, search: string) =>
    [ROOT, 'receiptItems', shopId, id, warehouse, search.trim()] as const,
  order: (shopId: ShopId, orderHeaderId: string) => [ROOT, 'order', shopId, orderHeaderId] as const,
  /** Not a read, but the changes to the quantities of one requisition. */
  quantities: (id: string) => [ROOT, 'qty', id] as const,
};
