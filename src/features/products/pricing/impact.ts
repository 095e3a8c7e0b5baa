/*
 * Puts into words how a new price compares with the current price and with the purchase prices.
 * Each helper gives null if it has nothing to compare with, so the result holds from zero to two
 * lines, the current price first.
 */
import { formatMoney } from '@/core/format/money';
import { formatPercent } from '@/core/format/percent';

import type { ProductRow } from '../rules';
import { marginPercent } from './rules';

export interface ImpactLine {
  text: string;
  /**
   * Only the purchase line sets this; a price cut alone is no loss.
   */
  isLoss: boolean;
}

/** Compares a new price with the current one, and with the purchase prices. */
export function impactLines(price: number, row: ProductRow): ImpactLine[] {
  return [currentPriceLine(price, row.salePrice), purchaseLine(price, row)].filter(line => line !== null);
}

function currentPriceLine(price: number, current: number | null | undefined): ImpactLine | null {
  // A current price of 0 has no percentage, so that line is dropped.
  const change = marginPercent(price, current);
  if (current == null || change === null) return null;
  const difference = price - current;
  if (difference === 0) return { text: 'بدون تغییر نسبت به قیمت فعلی', isLoss: false };
  const direction = difference > 0 ? 'افزایش' : 'کاهش';
  const size = formatMoney(Math.abs(difference));
  return {
    text: `${direction}: ${size} ریال · نسبت به قیمت فعلی: ${formatPercent(Math.abs(change))}`,
    isLoss: false,
  };
}

function purchaseLine(price: number, { averagePrice, lastPrice }: ProductRow): ImpactLine | null {
  const margins = [
    { margin: marginPercent(price, averagePrice?.prc), against: 'میانگین خرید' },
    { margin: marginPercent(price, lastPrice?.prc), against: 'آخرین خرید' },
  ].filter((entry): entry is { margin: number; against: string } => entry.margin !== null);
  if (margins.length === 0) return null;

  return {
    text: margins
      .map(({ margin, against }) => {
        // A margin of exactly 0 is worded as a profit of 0 percent.
        const outcome = margin < 0 ? 'زیان' : 'سود';
        return `${outcome} ${formatPercent(Math.abs(margin))} نسبت به ${against}`;
      })
      .join(' · '),
    isLoss: margins.some(({ margin }) => margin < 0),
  };
}
