/*
 * Shows today's sales figures as tiles, with the current date in the card's corner. The sales tile
 * also takes its note and tone from `todayChange`, which compares with the previous figures.
 */
import { useToday } from '@/core/device/useToday';
import { formatJalaliDate } from '@/core/format/dates';
import { MISSING } from '@/core/format/money';
import type { Maybe } from '@/core/server/records';
import { AppText, Card, StatTiles, useMoneyFormat } from '@/design';

import type { SalesComparison } from '../records';
import { count } from '../rules';
import { todayChange } from './rules';

/**
 * `kpi` is undefined until today's data is loaded.
 */
export function TodayWidget({ kpi }: { kpi: Maybe<SalesComparison> }) {
  const money = useMoneyFormat();
  const today = useToday();
  // Without current figures the card is empty, yet the tiles are still built, hence the optional
  // chaining below.
  const current = kpi?.current;
  return (
    <Card
      testID="widget-today"
      title="وضعیت امروز"
      isEmpty={!current}
      actions={
        <AppText variant="caption" tone="muted">
          {formatJalaliDate(today)}
        </AppText>
      }
    >
      <StatTiles
        tiles={[
          { key: 'sale', label: 'فروش امروز', ...money.kpi(current?.saleAmount), ...todayChange(kpi) },
          // The server doesn't count new customers yet.
          { key: 'newCustomers', label: 'مشتریان جدید', value: MISSING, tone: 'info' },
          { key: 'invoices', label: 'فاکتور صادر شده', value: count(current?.invoiceCount), tone: 'warning' },
          { key: 'qty', label: 'اقلام فروخته شده', value: count(current?.saleQty), tone: 'neutral' },
        ]}
      />
    </Card>
  );
}
