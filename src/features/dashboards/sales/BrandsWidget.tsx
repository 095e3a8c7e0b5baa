/*
 * Shows the given brands as bars in the order received, without sorting or cutting the list, so
 * the caller's rows decide which brands appear. The bar's percentage is the brand's share as it
 * stands, and a brand without a key is identified by its shown name.
 */
import { BarList, Card, useMoneyFormat } from '@/design';

import type { RankedSales } from '../records';
import { nameOf, percent } from '../rules';

export function BrandsWidget({ rows }: { rows: RankedSales[] }) {
  const { display, review } = useMoneyFormat();
  return (
    <Card
      testID="widget-brands"
      title="فروش به تفکیک برند"
      subtitle="پنج برند برتر؛ پورسانت برندی تعریف نشده است"
      isEmpty={rows.length === 0}
    >
      <BarList
        items={rows.map(({ key, label, saleAmount, sharePercent }) => ({
          key: key ?? nameOf(label),
          label: nameOf(label),
          valueText: display(saleAmount),
          valueFull: review(saleAmount),
          percentText: percent(sharePercent),
          percent: sharePercent,
        }))}
      />
    </Card>
  );
}
