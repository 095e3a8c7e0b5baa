import { formatCode } from '@/core/format/money';
import { formatPercent } from '@/core/format/percent';
import type { ItemKind } from '@/core/server/itemKinds';
import type { Tone } from '@/design';

/** What an item has cost, and the profit at its current sale price. */
export interface PurchasePrice {
  /** Rial. If it's missing, the whole entry counts as missing. */
  prc?: number | null;
  prcStr?: string | null;
  /** A ratio: 0.25 is 25 percent. */
  profit?: number | null;
  profitStr?: string | null;
  /** Whether the server counts this as a profit or as a loss. */
  changeType?: 'positive' | 'negative' | null;
}

/** One item of the seller, as the price view lists it. */
export interface ProductRow {
  /** The id of the seller's own record of the item, which all requests about the item use. */
  itemNumber?: string | null;
  itemPartNumber?: string | null;
  itemDesc?: string | null;
  producer?: string | null;
  baseItemGroupNames?: string | null;
  coverImagePath?: string | null;
  stock?: number | null;
  stockStr?: string | null;
  /** In stock, but reserved for orders. */
  blockQty?: number | null;
  inTransitQty?: number | null;
  totalWithInTransitQty?: number | null;
  /** Rial. */
  salePrice?: number | null;
  salePriceStr?: string | null;
  /** The display-price policy: its id, and its meaning in words. */
  showPrice?: string | null;
  showPriceStr?: string | null;
  /** The minimum order quantity. */
  mrq?: number | null;
  batchSize?: number | null;
  cartonQty?: number | null;
  lastPrice?: PurchasePrice | null;
  averagePrice?: PurchasePrice | null;
  maxWarehouseAvgPrice?: { warehouseName?: string | null; avgPrice?: number | null } | null;
  lastPriceChangeDate?: string | null;
  /** The same as Jalali text in Latin digits: "1405/01/31 14:05". */
  lastPriceChangeDateStr?: string | null;
  lastPriceChangeUserName?: string | null;
}

/** An item's stock in one warehouse. */
export interface AllocationRow {
  warehouseOmsbiId?: string | null;
  warehouseId?: string | null;
  warehouseName?: string | null;
  omsbiLocation?: string | null;
  warehouseQty?: number | null;
  warehouseInTransitQty?: number | null;
  warehouseTotalWithInTransitQty?: number | null;
  warehouseAvgPrice?: number | null;
  warehouseLastPurchasePrice?: number | null;
}

export interface TonedText {
  label: string;
  tone: Tone;
}

export interface ProfitView {
  text: string;
  tone: 'success' | 'danger';
  /** Neither profit nor loss. */
  zero: boolean;
}

export function codeOf(row: ProductRow): string {
  return formatCode(row.itemPartNumber);
}

/** Null for services, which have no stock. */
export function stockStatus({ stock, inTransitQty }: ProductRow, kind: ItemKind): TonedText | null {
  if (kind === 'service') return null;
  if ((stock ?? 0) > 0) return { label: 'موجود', tone: 'success' };
  if ((inTransitQty ?? 0) > 0) return { label: 'در راه', tone: 'warning' };
  return { label: 'ناموجود', tone: 'danger' };
}

export function profitView(purchase: PurchasePrice | null | undefined): ProfitView | null {
  if (purchase?.prc == null) return null;
  const { profit, changeType } = purchase;
  return {
    text: formatPercent(profit == null ? null : profit * 100),
    tone: changeType === 'negative' ? 'danger' : 'success',
    zero: profit === 0,
  };
}

/** The purchase price, with the profit at the given sale price. */
export function withProfit(
  purchase: PurchasePrice | null | undefined,
  salePrice: number | null | undefined,
): PurchasePrice | null {
  if (!purchase?.prc || salePrice == null) return purchase ?? null;
  const profit = salePrice / purchase.prc - 1;
  return { ...purchase, profit, changeType: profit < 0 ? 'negative' : 'positive' };
}
