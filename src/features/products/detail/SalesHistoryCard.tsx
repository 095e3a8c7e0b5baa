import { toPersianDigits } from '@/core/digits';
import { formatMoney, MISSING } from '@/core/money';
import { AppText, Card, StatTiles } from '@/design';

import { CardAnswer } from '../CardAnswer';
import { useItemSales } from '../queries';
import type { ItemSalesAnalytics, ProductKind } from '../rules';
import { PriceTrend } from './PriceTrend';
import { SaleRow } from './SaleRow';

interface SalesHistoryCardProps {
  id: string;
  kind: ProductKind;
}

export function SalesHistoryCard({ id, kind }: SalesHistoryCardProps) {
  const sales = useItemSales(id, kind);
  return (
    <Card testID="card-sales" title="تاریخچه فروش" subtitle="فروش به همه مشتریان">
      <CardAnswer read={sales} height={160} failureSentence="دریافت تاریخچه فروش با خطا مواجه شد.">
        {analytics => <SalesHistory analytics={analytics} />}
      </CardAnswer>
    </Card>
  );
}

function SalesHistory({ analytics }: { analytics: ItemSalesAnalytics }) {
  const { lastSales, priceTrend } = analytics;
  if (lastSales.length === 0) {
    return (
      <AppText variant="label" tone="muted">
        فروشی برای این مورد ثبت نشده است.
      </AppText>
    );
  }
  return (
    <>
      <StatTiles tiles={tilesOf(analytics)} />
      {priceTrend.length > 1 && <PriceTrend points={priceTrend} />}
      <AppText variant="heading5" accessibilityRole="header">
        آخرین فروش‌ها
      </AppText>
      {lastSales.map((sale, index) => (
        <SaleRow key={`${sale.orderHeaderId}-${index}`} sale={sale} />
      ))}
    </>
  );
}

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
