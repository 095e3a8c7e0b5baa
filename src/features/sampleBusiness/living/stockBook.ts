import { serverNow } from '../days';
import type { SampleGood } from '../goods';
import { happening, living } from './living';

export interface StockMove {
  good: SampleGood;
  warehouseId: string;
  /** Above zero it came in, below zero it left. */
  qty: number;
  cause: 'sale' | 'transfer' | 'receipt' | 'count';
  /** The number of the paper behind it. */
  reference: string;
  at: string;
}

/** What has moved since the last reset, the oldest first; a good's own `stock` is what lay there before. */
export const stockMoves = living<StockMove[]>(() => []);

export function moveStock(move: Omit<StockMove, 'at'>): void {
  stockMoves().push({ ...move, at: serverNow() });
}

/** What lies in one warehouse now, or in all of them. */
export function stockOf(good: SampleGood, warehouseId?: string): number {
  return [...good.stock, ...stockMoves().filter(move => move.good === good)]
    .filter(entry => warehouseId === undefined || entry.warehouseId === warehouseId)
    .reduce((sum, { qty }) => sum + qty, 0);
}

export interface DifferingReceipt extends Pick<StockMove, 'warehouseId' | 'cause' | 'reference'> {
  requisitionHeaderId: string;
  lines: { good: SampleGood; expectedQty: number; countedQty: number }[];
}

/** A warehouse has received other quantities than were sent. The stock has already moved by what was counted. */
export const receiptDiffered = happening<DifferingReceipt>();

const places = living(() => new Map<string, string | null>());

/** Where a good lies in a warehouse, as "row-column-shelf|…"; null while it has no place there. */
export function placeOf(good: SampleGood, warehouseId: string): string | null {
  const changed = places().get(warehouseId + good.ownerMarketSourceBaseItemId);
  if (changed !== undefined) return changed;
  return good.stock.find(entry => entry.warehouseId === warehouseId && entry.qty > 0)?.location ?? null;
}

export function setPlace(good: SampleGood, warehouseId: string, place: string | null): void {
  places().set(warehouseId + good.ownerMarketSourceBaseItemId, place);
}
