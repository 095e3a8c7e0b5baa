import { serverNow } from '../days';
import type { SampleGood } from '../goods';
import { happening, living } from './living';

export interface StockMove {
  good: SampleGood;
  warehouseId: string;
  /** Positive if the goods came in, negative if they left. */
  qty: number;
  cause: 'sale' | 'transfer' | 'receipt' | 'count';
  /** The number of the document that caused the move. */
  reference: string;
  at: string;
}

/** The moves since the last reset, oldest first. A good's own `stock` is the stock before them. */
export const stockMoves = living<StockMove[]>(() => []);

export function moveStock(move: Omit<StockMove, 'at'>): void {
  stockMoves().push({ ...move, at: serverNow() });
}

/** The current stock in one warehouse, or in all of them. */
export function stockOf(good: SampleGood, warehouseId?: string): number {
  return [...good.stock, ...stockMoves().filter(move => move.good === good)]
    .filter(entry => warehouseId === undefined || entry.warehouseId === warehouseId)
    .reduce((sum, { qty }) => sum + qty, 0);
}

export interface DifferingReceipt extends Pick<StockMove, 'warehouseId' | 'cause' | 'reference'> {
  requisitionHeaderId: string;
  lines: { good: SampleGood; expectedQty: number; countedQty: number }[];
}

/** A warehouse has counted other quantities than were sent. The stock already includes the counted ones. */
export const receiptDiffered = happening<DifferingReceipt>();

const places = living(() => new Map<string, string | null>());

/** A good's place in a warehouse, as "row-column-shelf|…"; null if it has none. */
export function placeOf(good: SampleGood, warehouseId: string): string | null {
  const changed = places().get(warehouseId + good.ownerMarketSourceBaseItemId);
  if (changed !== undefined) return changed;
  return good.stock.find(entry => entry.warehouseId === warehouseId && entry.qty > 0)?.location ?? null;
}

export function setPlace(good: SampleGood, warehouseId: string, place: string | null): void {
  places().set(warehouseId + good.ownerMarketSourceBaseItemId, place);
}
