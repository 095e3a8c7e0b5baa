/*
 * Draws the average sale price over time as a line chart with a caption. Labels and values are
 * mapped from the same `points`, so they match by position. Values stay plain numbers and are
 * formatted only for display.
 */
import type { ItemSalesAnalytics } from '@/core/server/itemSales';
import { AppText, LineChart, useMoneyFormat } from '@/design';

export function PriceTrend({ points }: { points: ItemSalesAnalytics['priceTrend'] }) {
  const { display } = useMoneyFormat();
  return (
    <>
      <AppText variant="caption" tone="muted">
        روند میانگین قیمت فروش
      </AppText>
      <LineChart
        testID="chart-price-trend"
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
