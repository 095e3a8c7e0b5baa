/*
 * Turns the warehouse figures into the key figure tiles above the cards. Most values are taken
 * from the data as they are; only the open requisitions are added up here, from the counts per
 * state. States with 4, 2 and 1 requisitions give 7, even if one of them has no bar in the card.
 */
import type { KpiItem } from '@/design';

import { count, sumOf } from '../rules';
import type { WarehouseDashboardData } from './rules';

export function warehouseTiles(data: WarehouseDashboardData): KpiItem[] {
  // Also counts the states for which the card below has no bar.
  const openRequisitions = sumOf(data.requisitionStates, state => state.count);
  // The order matters: `CardStack` shows only the first five tiles until it adds its first card.
  // So "awaiting" to "dispatched" appear at once, and the receipts and stock tiles follow. A tile
  // put in front pushes "dispatched" out of the first screen. `live` marks the current counts, not
  // the totals of the range.
  return [
    {
      key: 'awaiting',
      label: 'در انتظار جمع‌آوری',
      value: count(data.awaitingCollectionCount),
      unit: 'سفارش',
      tone: 'warning',
      icon: 'package-variant-closed',
      hero: true,
      live: true,
    },
    {
      key: 'openReq',
      label: 'حواله‌های باز',
      value: count(openRequisitions),
      icon: 'clipboard-list-outline',
      live: true,
    },
    { key: 'collected', label: 'جمع‌آوری‌شده', value: count(data.collectedInRange), icon: 'package-variant' },
    {
      key: 'sent',
      label: 'ارسال‌شده',
      value: count(data.sentInRange),
      note: `امروز ${count(data.sentToday)}`,
      icon: 'truck-delivery-outline',
    },
    {
      key: 'dispatched',
      label: 'تحویل‌شده',
      value: count(data.dispatchedInRange),
      tone: 'success',
      icon: 'truck-check-outline',
    },
    {
      key: 'receipts',
      label: 'رسیدهای بازه',
      value: count(data.receiptsInRange),
      note: `امروز ${count(data.receiptsToday)}`,
      icon: 'receipt-text-outline',
    },
    {
      key: 'lowStock',
      label: 'موجودی کم',
      value: count(data.lowStockCount),
      unit: 'کالا',
      tone: 'warning',
      icon: 'alert-outline',
      live: true,
    },
    {
      key: 'outOfStock',
      label: 'تمام‌شده',
      value: count(data.outOfStockCount),
      unit: 'کالا',
      tone: 'danger',
      icon: 'package-variant-remove',
      live: true,
    },
  ];
}
