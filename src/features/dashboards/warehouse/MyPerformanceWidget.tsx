/*
 * Shows one person's row as tiles: the kinds of operation, then the total. The total is read from
 * the row and not added up here. Without a row the card is empty and has its own message, but the
 * tiles are still built before the card decides what to show, so each read needs `mine?.`.
 */
import { Card, StatTiles } from '@/design';

import { count } from '../rules';
import type { WarehouseStaffRow } from './rules';

export function MyPerformanceWidget({ mine }: { mine?: WarehouseStaffRow }) {
  return (
    <Card
      testID="widget-my-performance"
      title="عملکرد من"
      isEmpty={!mine}
      emptyMessage="در این بازه فعالیتی از شما ثبت نشده است"
    >
      <StatTiles
        tiles={[
          {
            key: 'collecting',
            label: 'جمع‌آوری',
            value: count(mine?.collectingCount),
            unit: 'حواله',
            tone: 'info',
          },
          { key: 'sent', label: 'ارسال', value: count(mine?.sentCount), unit: 'حواله', tone: 'success' },
          {
            key: 'dispatched',
            label: 'تحویل',
            value: count(mine?.dispatchedCount),
            unit: 'حواله',
            tone: 'warning',
          },
          { key: 'receipt', label: 'رسید', value: count(mine?.receiptCount), unit: 'رسید', tone: 'accent' },
          { key: 'total', label: 'جمع', value: count(mine?.total), unit: 'عملیات', tone: 'neutral' },
        ]}
      />
    </Card>
  );
}
