/*
 * Shows each region's sales as a bar whose percentage is the progress towards its target. A region
 * whose target is null or 0 passes its share of sales as text only and no bar percentage, which
 * leaves the place of the bar to `emptyBarText`. With a target but no achievement, the bar stands
 * at 0.
 */
import { BarList, Card, useMoneyFormat } from '@/design';

import { nameOf, percent } from '../rules';
import type { SalesDashboardData } from './rules';

export function RegionsWidget({ data: { regions } }: { data: SalesDashboardData }) {
  const { display, review } = useMoneyFormat();
  return (
    <Card
      testID="widget-regions"
      title="عملکرد مناطق"
      subtitle="فروش و تحقق هدف برنامه جاری هر ناحیه"
      isEmpty={regions.length === 0}
    >
      <BarList
        emptyBarText="بی‌هدف"
        items={regions.map(
          ({ saleGroupId, name, saleAmount, sharePercent, targetAmount, achievementPercent }) => ({
            key: saleGroupId ?? nameOf(name),
            label: nameOf(name),
            valueText: display(saleAmount),
            valueFull: review(saleAmount),
            ...(targetAmount
              ? { percentText: `تحقق ${percent(achievementPercent)}`, percent: achievementPercent ?? 0 }
              : { percentText: percent(sharePercent) }),
          }),
        )}
      />
    </Card>
  );
}
