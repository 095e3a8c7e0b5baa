import { formatMoney } from '@/core/format/money';
import type { Read } from '@/core/server/read';
import { Card } from '@/design';
import { NoAnswer, OutdatedNotice, useRenewOnReturn } from '@/patterns';

import type { OrderItems, OrderTrackingRow } from '../rules';

interface ItemsTabProps {
  row: OrderTrackingRow;
  items: Read<OrderItems>;
}

/** The card above the items. There may be a thousand items, so they are rows of the screen's own list. */
export function ItemsTab({ row, items }: ItemsTabProps) {
  useRenewOnReturn(items);
  return (
    <>
      <OutdatedNotice read={items} />
      <Card
        testID="card-order-items"
        title="اقلام"
        subtitle={`تعداد اقلام: ${formatMoney(row.totalItems)} · تعداد تخصیص: ${formatMoney(row.totalAssignmentQty)}`}
        isEmpty={items.data?.list.length === 0}
        emptyMessage="قلمی برای این درخواست ثبت نشده است."
      >
        {!items.data && (
          <NoAnswer read={items} heights={[120]} canRetryForbidden failureText="دریافت اقلام انجام نشد." />
        )}
      </Card>
    </>
  );
}
