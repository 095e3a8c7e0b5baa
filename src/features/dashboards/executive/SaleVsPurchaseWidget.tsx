/*
 * Charts sales against purchases over time in one card.
 */
import { Card, useMoneyFormat } from '@/design';

import { DatedChart } from '../widgets/DatedChart';
import type { ExecutiveDashboardData } from './rules';

/**
 * The ids must match the value names in `saleVsPurchase`.
 */
const LINES = [
  { id: 'sale', name: 'فروش' },
  { id: 'purchase', name: 'خرید' },
];

export function SaleVsPurchaseWidget({
  data: { kpi, purchaseCount, saleVsPurchase },
}: {
  data: ExecutiveDashboardData;
}) {
  const { display } = useMoneyFormat();
  // A missing sale amount counts as no sales, but a null `purchaseCount` isn't 0, so the chart
  // then stays visible.
  const hasNoTrade = !kpi?.current?.saleAmount && purchaseCount === 0;
  return (
    <Card
      testID="widget-sale-vs-purchase"
      title="روند فروش و خرید"
      subtitle="فروش: بدون مالیات و فاکتورهای برگشتی"
      isEmpty={hasNoTrade || saleVsPurchase.length === 0}
    >
      <DatedChart points={saleVsPurchase} lines={LINES} formatValue={display} />
    </Card>
  );
}
