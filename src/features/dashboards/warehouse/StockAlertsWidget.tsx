/*
 * Lists stock alerts with the quantity on hand and a status badge. The badge's text comes from the
 * data, but its colour depends on the quantity alone: 3 gives a warning; 0, a negative or a
 * missing quantity gives danger.
 */
import { Badge, Card, RankedList } from '@/design';

import { count, digits, nameOf } from '../rules';
import type { StockAlert } from './rules';

/**
 * The warehouse id in the row key separates one part's alerts in two warehouses. Without a part
 * number the position stands in: place 2 in warehouse "w1" gives "2-w1".
 */
export function StockAlertsWidget({ alerts }: { alerts: StockAlert[] }) {
  return (
    <Card
      testID="widget-low-stock"
      title="هشدارهای موجودی"
      live
      isEmpty={alerts.length === 0}
      emptyMessage="حداقل موجودی برای کالاها تعریف نشده یا موجودی کافی است"
    >
      <RankedList
        rows={alerts.map((alert, place) => ({
          key: `${alert.partNumber ?? place}-${alert.warehouseId}`,
          title: nameOf(alert.itemName),
          subtitle: `${digits(alert.partNumber)} · ${nameOf(alert.warehouseName)} · حداقل ${count(alert.minQty)}`,
          value: count(alert.onHandQty),
          trailing: (
            <Badge
              label={nameOf(alert.statusTitle)}
              tone={(alert.onHandQty ?? 0) > 0 ? 'warning' : 'danger'}
            />
          ),
        }))}
      />
    </Card>
  );
}
