/*
 * Shows a customer's purchase history as a list of facts in a collapsible card, whose summary is
 * the number of purchases. Dates go through textOf, counts through countOf, and amounts through
 * rialOf with their Val partner. There is no pending state here, so the caller has to have the
 * performance data before rendering it.
 */
import { AppText, CollapsibleCard } from '@/design';
import { FactRows } from '@/patterns';

import { countOf, rialOf, textOf } from '../display';
import type { CardPerformance } from '../records';

export function CustomerCardPerformanceCard({ performance }: { performance: CardPerformance }) {
  // Formatted once for both the summary and the purchase count row, which therefore show the same
  // text.
  const purchaseCount = countOf(performance.purchaseCount);
  return (
    <CollapsibleCard
      testID="customer-card-performance"
      title="عملکرد مشتری"
      summary={<AppText variant="label">{purchaseCount}</AppText>}
    >
      <FactRows
        facts={[
          { label: 'آخرین خرید', value: textOf(performance.lastPurchaseDateStr) },
          { label: 'تعداد خرید', value: purchaseCount },
          { label: 'مجموع خرید', value: rialOf(performance.purchaseTotal, performance.purchaseTotalVal) },
          { label: 'میانگین هر خرید', value: rialOf(performance.purchaseAvg, performance.purchaseAvgVal) },
          {
            label: 'بیشترین مبلغ سفارش',
            value: rialOf(performance.maxOrderAmount, performance.maxOrderAmountVal),
          },
          { label: 'تعداد برگشتی', value: countOf(performance.returnCount) },
          { label: 'مبلغ برگشتی', value: rialOf(performance.returnTotal, performance.returnTotalVal) },
          { label: 'مجموع تخفیفات', value: rialOf(performance.discountTotal, performance.discountTotalVal) },
        ]}
      />
    </CollapsibleCard>
  );
}
