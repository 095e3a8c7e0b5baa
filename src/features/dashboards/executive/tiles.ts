/*
 * Turns one executive dashboard answer into the ordered tiles of its KPI area. Amounts go through
 * `money.kpi`, whose result is spread into the tile, while counts and the margin get their text
 * from the shared formatters. The comparison figures come from `kpi`, the orders in progress from
 * the pipeline and the purchases from the top level of the data, so those last two don't depend on
 * `kpi`.
 */
import type { KpiItem, MoneyFormat } from '@/design';

import { count, kpiChange, percent, valuesOf } from '../rules';
import { type ExecutiveDashboardData, ordersInProgress } from './rules';

/**
 * Shared by the purchase, credit and return tiles, so that their `group` values stay identical;
 * the other tiles have no group.
 */
const FINANCE = 'شاخص‌های مالی';

export function executiveTiles(data: ExecutiveDashboardData, money: MoneyFormat): KpiItem[] {
  const { kpi } = data;
  // Without a `kpi`, each figure read from here is undefined and goes to its formatter as a
  // missing value, so the number and order of the tiles never change.
  const current = kpi?.current ?? {};
  return [
    {
      key: 'sale',
      label: 'فروش خالص',
      ...money.kpi(current.saleAmount),
      hint: 'بدون مالیات و منهای برگشتی',
      icon: 'chart-bar',
      hero: true,
      trend: valuesOf(data.saleVsPurchase, 'sale'),
      change: kpiChange(kpi, kpi?.saleAmountChangePercent),
    },
    {
      key: 'invoices',
      label: 'تعداد فاکتور',
      value: count(current.invoiceCount),
      unit: 'فاکتور',
      tone: 'info',
      icon: 'file-document-outline',
      change: kpiChange(kpi, kpi?.invoiceCountChangePercent),
    },
    {
      key: 'inProgress',
      label: 'سفارش‌های در جریان',
      value: count(ordersInProgress(data.orderPipeline)),
      unit: 'سفارش',
      tone: 'warning',
      icon: 'cart-outline',
      live: true,
    },
    {
      key: 'qty',
      label: 'مقدار فروش',
      value: count(current.saleQty),
      tone: 'neutral',
      icon: 'cube-outline',
      change: kpiChange(kpi, kpi?.saleQtyChangePercent),
    },
    {
      key: 'avg',
      label: 'میانگین فاکتور',
      ...money.kpi(current.avgInvoiceAmount),
      tone: 'accent',
      icon: 'cash-multiple',
    },
    {
      key: 'margin',
      label: 'حاشیه سود',
      value: percent(current.profitPercent),
      tone: 'success',
      icon: 'chart-pie',
      wide: true,
      change: kpiChange(kpi, kpi?.profitPercentChangePoints, 'points'),
    },
    {
      key: 'purchase',
      label: 'جمع خرید',
      ...money.kpi(data.purchaseAmount),
      note: `${count(data.purchaseCount)} سفارش خرید`,
      tone: 'accent',
      icon: 'basket-outline',
      group: FINANCE,
    },
    {
      key: 'credit',
      label: 'فروش اعتباری',
      ...money.kpi(current.creditAmount),
      tone: 'info',
      icon: 'credit-card-outline',
      group: FINANCE,
    },
    {
      key: 'return',
      label: 'مبلغ برگشتی',
      ...money.kpi(current.returnAmount),
      tone: 'danger',
      icon: 'undo-variant',
      group: FINANCE,
    },
  ];
}
