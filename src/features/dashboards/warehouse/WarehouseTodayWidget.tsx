/*
 * Shows today's average collection time, with the number of requisitions behind it, above bars for
 * the remaining tasks. The bars' lengths are the `sharePercent` of the data, not computed from the
 * counts as in `CountBars`. The card has no empty state, so the dashboard adds it only when
 * `today` exists.
 */
import { BarList, Card, StatTiles } from '@/design';

import { count, nameOf } from '../rules';
import type { WarehouseToday } from './rules';

export function WarehouseTodayWidget({ today }: { today: WarehouseToday }) {
  return (
    <Card testID="widget-warehouse-today" title="عملکرد امروز" live>
      <StatTiles
        tiles={[
          {
            key: 'avg',
            label: 'میانگین زمان جمع‌آوری',
            value: count(today.avgCollectionMinutes),
            unit: 'دقیقه',
            note: `${count(today.collectionSampleCount)} حواله`,
            tone: 'info',
          },
        ]}
      />
      <BarList
        items={today.remainingTasks.map(task => ({
          key: task.key,
          label: nameOf(task.title),
          valueText: count(task.count),
          percent: task.sharePercent,
          tone: 'warning',
        }))}
      />
    </Card>
  );
}
