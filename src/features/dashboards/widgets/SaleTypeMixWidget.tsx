/*
 * Shows how sales divide among the sale types, as a donut with the total in the centre. The card
 * is empty when the total of the slices is 0.
 */
import { Card, DonutChart, useMoneyFormat } from '@/design';

import type { RankedSales } from '../records';
import { nameOf, sumOf } from '../rules';

interface SaleTypeMixWidgetProps {
  rows: RankedSales[];
  title?: string;
}

export function SaleTypeMixWidget({ rows, title = 'ترکیب نوع فروش' }: SaleTypeMixWidgetProps) {
  const { display } = useMoneyFormat();
  // A slice can't be negative, so an amount below 0 counts as 0, also in the total. Amounts of
  // 500, 300 and -100 give a centre of 800, not 700.
  const slices = rows.map(({ key, label, saleAmount }) => ({
    key: key ?? nameOf(label),
    label: nameOf(label),
    value: Math.max(saleAmount ?? 0, 0),
  }));
  const total = sumOf(slices, ({ value }) => value);
  return (
    <Card
      testID="widget-sale-type-mix"
      title={title}
      subtitle="سهم نقدی و اعتباری از فروش خالص"
      isEmpty={total === 0}
    >
      <DonutChart slices={slices} formatValue={display} centerLabel={display(total)} centerCaption="ریال" />
    </Card>
  );
}
