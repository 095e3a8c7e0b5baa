/*
 * Lists waiting orders with their age, and marks the late ones. The rows keep the order of
 * `priorityOrders`, so the oldest-first order that the subtitle promises must come with the data.
 * An age of exactly 24 hours gets no badge, 25 does, and a missing age counts as 0.
 */
import { Badge, Card, RankedList, useMoneyFormat } from '@/design';

import { count, digits, nameOf } from '../rules';
import { isLate, type WarehouseDashboardData } from './rules';

export function PriorityOrdersWidget({
  data: { priorityOrders, warehouses },
}: {
  data: WarehouseDashboardData;
}) {
  const { display } = useMoneyFormat();
  // An order has only the warehouse's id. The title comes from the entry in `warehouses` whose
  // `key` is that id.
  const warehouseName = (id: string) => nameOf(warehouses.find(({ key }) => key === id)?.title);
  return (
    <Card
      testID="widget-priority-orders"
      title="سفارش‌های اولویت‌دار"
      subtitle="قدیمی‌ترین اول؛ بالای ۲۴ ساعت قرمز"
      live
      isEmpty={priorityOrders.length === 0}
    >
      <RankedList
        rows={priorityOrders.map(order => ({
          key: order.orderHeaderId,
          title: `${digits(order.orderNo)} · ${nameOf(order.customerName)}`,
          subtitle: `${warehouseName(order.warehouseId)} · ${display(order.totalAmount)} ریال`,
          value: `${count(order.ageHours)} ساعت`,
          trailing: isLate(order) && <Badge label="تأخیر" tone="danger" />,
        }))}
      />
    </Card>
  );
}
