/*
 * Draws sales per period as two lines: the team's and the user's own if `mine` is given, otherwise
 * sales and profit. A missing amount stays null, so that it is not taken for a period with sales
 * of 0.
 */
import { Card, LineChart, useMoneyFormat } from '@/design';

import type { SalesPeriod } from '../records';
import { nameOf } from '../rules';

interface SalesTrendWidgetProps {
  series: SalesPeriod[];
  /** The user's own sales, shown beside the team's instead of the profit. */
  mine?: SalesPeriod[];
  title?: string;
}

export function SalesTrendWidget({ series, mine, title = 'روند فروش' }: SalesTrendWidgetProps) {
  const { display } = useMoneyFormat();
  const sales = series.map(({ saleAmount }) => saleAmount ?? null);
  // `mine` is matched by position and not by label, so it must have the same periods in the same
  // order as `series`. If it is shorter, its line has null for the remaining periods. An empty
  // `mine` still selects the team view.
  const lines = mine
    ? [
        { id: 'team', name: 'فروش تیم', values: sales },
        { id: 'mine', name: 'فروش من', values: series.map((_, place) => mine[place]?.saleAmount ?? null) },
      ]
    : [
        { id: 'sale', name: 'فروش خالص', values: sales },
        { id: 'profit', name: 'سود', values: series.map(({ profitAmount }) => profitAmount ?? null) },
      ];
  return (
    <Card
      testID="widget-sales-trend"
      title={title}
      subtitle="مبالغ بدون مالیات و منهای برگشتی (ریال)"
      isEmpty={!series.some(({ saleAmount, profitAmount }) => saleAmount || profitAmount)}
    >
      <LineChart labels={series.map(row => nameOf(row.periodLabel))} series={lines} formatValue={display} />
    </Card>
  );
}
