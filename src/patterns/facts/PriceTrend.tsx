/*
 * Draws a captioned line chart with one price series. Labels and values are both mapped from
 * `points`, so they match by position.
 */
import type { ItemSalesAnalytics } from '@/core/server/itemSales';
import { AppText, LineChart, useMoneyFormat } from '@/design';

interface PriceTrendProps {
  points: ItemSalesAnalytics['priceTrend'];
  testID: string;
}

export function PriceTrend({ points, testID }: PriceTrendProps) {
  // `display` only formats: the chart receives each `weightedAvgPrice` itself, unformatted.
  const { display } = useMoneyFormat();
  return (
    <>
      <AppText variant="caption" tone="muted">
        روند میانگین قیمت فروش
      </AppText>
      <LineChart
        testID={testID}
        height={180}
        labels={points.map(({ dateStr }) => dateStr)}
        series={[
          {
            id: 'price',
            name: 'میانگین قیمت',
            values: points.map(({ weightedAvgPrice }) => weightedAvgPrice),
          },
        ]}
        formatValue={display}
      />
    </>
  );
}
