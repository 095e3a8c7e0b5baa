import { formatMoney } from '@/core/format/money';
import { textOf } from '@/core/server/records';
import { Card } from '@/design';
import { Answer } from '@/patterns';

import { useOrderItems } from '../queries';
import type { OrderTrackingRow } from '../rules';
import { ItemBlock } from './ItemBlock';

export function ItemsTab({ row }: { row: OrderTrackingRow }) {
  const items = useOrderItems(row.orderHeaderId);
  return (
    <Card
      testID="card-order-items"
      title="اقلام"
      subtitle={`تعداد اقلام: ${formatMoney(row.totalItems)} · تعداد تخصیص: ${formatMoney(row.totalAssignmentQty)}`}
      isEmpty={items.data?.list.length === 0}
      emptyMessage="قلمی برای این درخواست ثبت نشده است."
    >
      <Answer read={items} heights={[120]} failureText="دریافت اقلام انجام نشد.">
        {({ list, meta }) =>
          list.map((item, place) => (
            <ItemBlock key={textOf(item.orderDetailId) || place} item={item} columns={meta} />
          ))
        }
      </Answer>
    </Card>
  );
}
