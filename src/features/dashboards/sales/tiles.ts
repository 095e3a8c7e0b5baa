/*
 * Turns one dashboard answer into the ordered KPI tiles for a manager, a supervisor or a seller.
 * The three exported builders share small tile functions and spread their results, so that fields
 * written after the spread override the shared ones. Amounts go through the given money format,
 * while plain numbers go through count and percent. Tiles that may be missing arrive as false and
 * are removed by present.
 */
import type { KpiItem, MoneyFormat } from '@/design';

import { commissionTotal, count, kpiChange, percent } from '../rules';
import type { SalesDashboardData } from './rules';

const COMMISSION_HINT = 'قطعی و در انتظار تأیید، از برنامه‌های بسته‌شده';

export function managerTiles(data: SalesDashboardData, money: MoneyFormat): KpiItem[] {
  // An answer without KPI figures still gives the full row, since each amount is then read as
  // undefined from an empty object and passed on to money.kpi.
  const current = data.kpi?.current ?? {};
  return [
    saleTile(data, money),
    invoicesTile(data),
    { ...receivableTile(data, money), tone: 'warning' },
    {
      key: 'credit',
      label: 'فروش اعتباری',
      ...money.kpi(current.creditAmount),
      tone: 'info',
      icon: 'credit-card-outline',
    },
    {
      key: 'return',
      label: 'مبلغ برگشتی',
      ...money.kpi(current.returnAmount),
      tone: 'danger',
      icon: 'undo-variant',
    },
  ];
}

export function supervisorTiles(
  data: SalesDashboardData,
  money: MoneyFormat,
  myCommission: number | null,
): KpiItem[] {
  // The team tile reuses the trend and change of saleTile, but needs its own key beside mySale.
  // The commission tile depends on a comparison with null, so a commission of 0 still shows a tile
  // and only null drops it.
  return present([
    { ...saleTile(data, money), key: 'teamSale', label: 'فروش تیم', icon: 'account-group-outline' },
    {
      key: 'mySale',
      label: 'فروش خالص من',
      ...money.kpi(data.mySales?.saleAmount),
      tone: 'info',
      icon: 'account-outline',
    },
    myCommission !== null && {
      key: 'myCommission',
      label: 'پورسانت من',
      ...money.kpi(myCommission),
      tone: 'success',
      icon: 'hand-coin-outline',
    },
    {
      key: 'teamCommission',
      label: 'کمیسیون تیم',
      ...money.kpi(commissionTotal(data.commission)),
      hint: COMMISSION_HINT,
      icon: 'cash-multiple',
    },
    targetTile(data),
    customersTile(data.activeCustomerCount),
  ]);
}

export function sellerTiles(data: SalesDashboardData, money: MoneyFormat): KpiItem[] {
  const current = data.kpi?.current ?? {};
  // Unlike the supervisor's row, the customer tile here takes the customer count of the current
  // period, not activeCustomerCount.
  return present([
    saleTile(data, money),
    {
      key: 'commission',
      label: 'پورسانت قابل دریافت',
      ...money.kpi(commissionTotal(data.commission)),
      hint: COMMISSION_HINT,
      tone: 'danger',
      icon: 'hand-coin-outline',
    },
    targetTile(data),
    invoicesTile(data),
    {
      key: 'avg',
      label: 'میانگین مبلغ فاکتور',
      ...money.kpi(current.avgInvoiceAmount),
      tone: 'success',
      icon: 'cash-multiple',
    },
    customersTile(current.customerCount),
    {
      key: 'collected',
      label: 'وصولی این دوره',
      ...money.kpi(data.commission.collected),
      icon: 'cash-check',
    },
    { ...receivableTile(data, money), tone: 'danger' },
  ]);
}

function present(tiles: (KpiItem | false)[]): KpiItem[] {
  // Compares with false itself, because that is the one value that the conditional tiles use for
  // "not there".
  return tiles.filter(tile => tile !== false);
}

function saleTile({ kpi, series }: SalesDashboardData, money: MoneyFormat): KpiItem {
  // A series entry without an amount becomes 0 instead of being skipped, so the trend keeps one
  // point per entry: 5, missing, 7 gives 5, 0, 7.
  return {
    key: 'sale',
    label: 'فروش خالص',
    ...money.kpi(kpi?.current?.saleAmount),
    icon: 'chart-bar',
    hero: true,
    trend: series.map(({ saleAmount }) => saleAmount ?? 0),
    change: kpiChange(kpi, kpi?.saleAmountChangePercent),
  };
}

function invoicesTile({ kpi }: SalesDashboardData): KpiItem {
  return {
    key: 'invoices',
    label: 'تعداد فاکتور',
    value: count(kpi?.current?.invoiceCount),
    unit: 'فاکتور',
    icon: 'file-document-outline',
    change: kpiChange(kpi, kpi?.invoiceCountChangePercent),
  };
}

function receivableTile({ receivable }: SalesDashboardData, money: MoneyFormat): KpiItem {
  // Sets no tone, as the manager's row adds warning and the seller's row adds danger after the
  // spread.
  return {
    key: 'receivable',
    label: 'مطالبات باز',
    ...money.kpi(receivable.totalAmount),
    icon: 'account-cash-outline',
    live: true,
  };
}

function targetTile({ target }: SalesDashboardData): KpiItem | false {
  // Without a target there is no percentage to show, so callers must pass the result through
  // present.
  if (!target) return false;
  return {
    key: 'target',
    label: 'درصد تحقق هدف',
    value: percent(target.achievementPercent),
    tone: 'success',
    icon: 'target',
  };
}

function customersTile(customers: SalesDashboardData['activeCustomerCount']): KpiItem {
  return {
    key: 'customers',
    label: 'مشتریان فعال',
    value: count(customers),
    unit: 'مشتری',
    icon: 'account-multiple-outline',
  };
}
