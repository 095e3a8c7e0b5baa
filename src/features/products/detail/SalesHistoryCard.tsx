/*
 * Loads the sales analytics of one item and shows them as a card. The query result goes to Answer,
 * which is given the loading heights and the failure text and hands the loaded analytics to
 * SalesHistory. From there the same object feeds the tiles, the price chart and the list of sales.
 */
import { Fragment } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney, MISSING } from '@/core/format/money';
import type { ItemKind } from '@/core/server/itemKinds';
import type { ItemSalesAnalytics } from '@/core/server/itemSales';
import { AppText, Card, StatTiles } from '@/design';
import { Answer, Divider, PriceTrend } from '@/patterns';

import { useItemSales } from '../queries';
import { SaleRow } from './SaleRow';

interface SalesHistoryCardProps {
  id: string;
  kind: ItemKind;
}

export function SalesHistoryCard({ id, kind }: SalesHistoryCardProps) {
  const sales = useItemSales(id, kind);
  return (
    <Card testID="card-sales" title="تاریخچه فروش" subtitle="فروش به همه مشتریان">
      <Answer read={sales} heights={[160]} failureText="دریافت تاریخچه فروش با خطا مواجه شد.">
        {analytics => <SalesHistory analytics={analytics} />}
      </Answer>
    </Card>
  );
}

function SalesHistory({ analytics }: { analytics: ItemSalesAnalytics }) {
  const { lastSales, priceTrend } = analytics;
  // Without any sale the whole body is one sentence. The tiles and the chart are skipped too, even
  // if the analytics carry figures for them.
  if (lastSales.length === 0) {
    return (
      <AppText variant="label" tone="muted">
        فروشی برای این مورد ثبت نشده است.
      </AppText>
    );
  }
  // The chart needs at least two points to show a trend. The row keys add the index to
  // orderHeaderId, because two sales with the same order id would otherwise get the same key.
  return (
    <>
      <StatTiles tiles={tilesOf(analytics)} />
      {priceTrend.length > 1 && <PriceTrend points={priceTrend} testID="chart-price-trend" />}
      <AppText variant="heading5" accessibilityRole="header">
        آخرین فروش‌ها
      </AppText>
      {lastSales.map((sale, index) => (
        <Fragment key={`${sale.orderHeaderId}-${index}`}>
          {index > 0 && <Divider />}
          <SaleRow sale={sale} />
        </Fragment>
      ))}
    </>
  );
}

/**
 * A null or empty discount shows MISSING, while the string "0" is truthy and still shows as a zero
 * percentage. `as const` keeps each tone a literal type instead of widening it to string.
 */
function tilesOf(analytics: ItemSalesAnalytics) {
  const { yearAssignmentQty, yearAvgDiscountPercentStr: discount, minPrice, maxPrice } = analytics;
  return [
    { key: 'qty', label: 'تعداد فروش امسال', value: formatMoney(yearAssignmentQty), tone: 'info' },
    {
      key: 'discount',
      label: 'میانگین تخفیف امسال',
      value: discount ? `${toPersianDigits(discount)}٪` : MISSING,
      tone: 'warning',
    },
    {
      key: 'min',
      label: 'کمترین قیمت (۱۰ فروش اخیر)',
      value: formatMoney(minPrice),
      unit: 'ریال',
      tone: 'neutral',
    },
    {
      key: 'max',
      label: 'بیشترین قیمت (۱۰ فروش اخیر)',
      value: formatMoney(maxPrice),
      unit: 'ریال',
      tone: 'neutral',
    },
  ] as const;
}
