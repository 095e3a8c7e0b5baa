import type { ItemKind } from '@/core/server/itemKinds';
import type { ShopId } from '@/core/session/useShopId';

/** Only the keys of the pending lists contain the shop. The others rely on the sign-out, which empties the cache. */
export const saleKeys = {
  pendingLists: ['sale', 'pending'] as const,
  pending: (shopId: ShopId, kind: ItemKind) => ['sale', 'pending', shopId, kind] as const,

  buyerSearches: ['sale', 'buyers'] as const,
  buyers: (legalType: number, searchText: string) => ['sale', 'buyers', legalType, searchText] as const,
  buyerLists: ['sale', 'buyerLists'] as const,
  buyerWarehouses: (ownerNetworkId: string) => ['sale', 'buyerWarehouses', ownerNetworkId] as const,
  pullSources: (ownerNetworkId: string) => ['sale', 'pullSources', ownerNetworkId] as const,

  /** The header, the summary and the lines together. */
  invoice: (orderHeaderId: string) => ['sale', 'invoice', orderHeaderId] as const,
  header: (orderHeaderId: string) => ['sale', 'invoice', orderHeaderId, 'header'] as const,
  summary: (orderHeaderId: string) => ['sale', 'invoice', orderHeaderId, 'summary'] as const,
  lines: (orderHeaderId: string) => ['sale', 'invoice', orderHeaderId, 'lines'] as const,
  totals: (orderHeaderId: string) => ['sale', 'totals', orderHeaderId] as const,
  /** Not a read: the keys of all changes to an invoice's content begin with it. */
  edits: (orderHeaderId: string) => ['sale', 'edits', orderHeaderId] as const,
  /** The same for changes that affect the value of a line's allocated part. */
  lineWorth: (orderHeaderId: string, orderDetailId: string) =>
    ['sale', 'edits', orderHeaderId, orderDetailId, 'worth'] as const,
  customerHistory: (orderHeaderId: string) => ['sale', 'customerHistory', orderHeaderId] as const,
  lineWarehouses: (orderDetailId: string) => ['sale', 'lineWarehouses', orderDetailId] as const,

  itemSearch: (text: string, kind: ItemKind) => ['sale', 'itemSearch', kind, text] as const,
  itemHistory: (partId: string, ownerNetworkId: string, category: string) =>
    ['sale', 'itemHistory', partId, ownerNetworkId, category] as const,
  catalog: ['sale', 'catalog'] as const,
  purchaseSources: ['sale', 'purchaseSources'] as const,
  warehouses: ['sale', 'warehouses'] as const,

  payment: (orderHeaderId: string) => ['sale', 'payment', orderHeaderId] as const,
  /** Not a read: the keys of all changes to an invoice's payments begin with it. */
  paymentEdits: (orderHeaderId: string) => ['sale', 'paymentEdits', orderHeaderId] as const,
  /** The same without the choice of the payment term. */
  payments: (orderHeaderId: string) => ['sale', 'paymentEdits', orderHeaderId, 'payments'] as const,
  paymentTerms: (orderHeaderId: string) => ['sale', 'paymentTerms', orderHeaderId] as const,
  credit: (ownerNetworkId: string) => ['sale', 'credit', ownerNetworkId] as const,
  posList: ['sale', 'posList'] as const,
  cashBoxes: ['sale', 'cashBoxes'] as const,
  banks: ['sale', 'banks'] as const,
  bankAccounts: ['sale', 'bankAccounts'] as const,
};

/** The reads that a change of the whole invoice makes stale. */
export function invoiceAndLists(orderHeaderId: string) {
  return [saleKeys.invoice(orderHeaderId), saleKeys.pendingLists];
}
