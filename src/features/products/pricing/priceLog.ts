/*
 * Describes the records of the price log and turns each into an entry for the history component.
 * The title holds the price, the badge holds the change, and the details hold the purchase prices.
 * The entry takes its tone from the badge, or is neutral without one.
 */
import type { ComponentProps } from 'react';

import { formatMoney, rialText } from '@/core/format/money';
import { formatPercent } from '@/core/format/percent';
import type { StatusHistory, Tone } from '@/design';

export interface PriceLogEntry {
  priceLogId?: string | null;
  insertDate?: string | null;
  /** Jalali text in Latin digits: "1405/01/31 14:05". */
  insertDateStr?: string | null;
  insertUserName?: string | null;
  changeSource?: string | null;
  /** The source of the change, in words. */
  changeSourceDesc?: string | null;
  /** Rial. */
  salePrice?: number | null;
  /**
   * Shown only if `salePriceChanged` is set as well.
   */
  prevSalePrice?: number | null;
  salePriceChangePercent?: number | null;
  /** Whether there was a price before. */
  salePriceChanged?: boolean | null;
  /**
   * Without it, the last purchase price isn't shown either.
   */
  avgPrice?: number | null;
  lastPurchasePrice?: number | null;
}

/** Newest first. */
export interface PriceLog {
  list: PriceLogEntry[];
  totalRecords: number;
}

/**
 * Derived from the component's props, so that a mismatch fails at compile time.
 */
type HistoryEntry = ComponentProps<typeof StatusHistory>['entries'][number];

/** A price change as an entry of `StatusHistory`. */
export function entryOf(entry: PriceLogEntry, index: number): HistoryEntry {
  // A first price gets no badge, even if its record carries a percentage.
  const percent = entry.salePriceChanged ? entry.salePriceChangePercent : null;
  const badge = percent == null ? undefined : changeBadge(percent);
  // "1405/01/31 14:05" splits at the space into date and time; without the text both stay
  // undefined.
  const [date, time] = entry.insertDateStr?.split(' ') ?? [];
  return {
    id: entry.priceLogId || String(index),
    title: titleOf(entry),
    badge,
    tone: badge?.tone ?? 'neutral',
    date,
    time,
    user: entry.insertUserName ?? undefined,
    reference: entry.changeSourceDesc ?? undefined,
    details: entry.avgPrice == null ? [] : [purchaseLine(entry)],
  };
}

function titleOf({ salePrice, prevSalePrice, salePriceChanged }: PriceLogEntry): string {
  const price = `${formatMoney(salePrice)} ریال`;
  // The old price comes first and the arrow points left, in the reading direction of Persian.
  return salePriceChanged && prevSalePrice != null ? `${formatMoney(prevSalePrice)} ← ${price}` : price;
}

function changeBadge(percent: number): { label: string; tone: Tone } {
  // The triangle carries the sign: -5 gives a falling one with 5 percent, and 0 gives none.
  const size = formatPercent(Math.abs(percent));
  if (percent > 0) return { label: `▲ ${size}`, tone: 'success' };
  return percent < 0 ? { label: `▼ ${size}`, tone: 'danger' } : { label: size, tone: 'neutral' };
}

function purchaseLine({ avgPrice, lastPurchasePrice }: PriceLogEntry): string {
  const average = `میانگین خرید: ${rialText(avgPrice)}`;
  return lastPurchasePrice == null ? average : `${average} · آخرین خرید: ${rialText(lastPurchasePrice)}`;
}
