/*
 * Lists the staff rows in the order given, with the separate counts joined into one subtitle and
 * the row's own total as the value. An empty name gets the same fallback text as a missing one,
 * because the test is `||` and not `??`.
 */
import { Card, RankedList } from '@/design';

import { count } from '../rules';
import type { WarehouseStaffRow } from './rules';

export function StaffWidget({ staff }: { staff: WarehouseStaffRow[] }) {
  return (
    <Card testID="widget-staff" title="عملکرد کارکنان انبار" isEmpty={staff.length === 0}>
      <RankedList
        rows={staff.map(person => ({
          key: person.userId,
          title: person.name || 'نامشخص',
          subtitle: [
            `جمع‌آوری ${count(person.collectingCount)}`,
            `ارسال ${count(person.sentCount)}`,
            `تحویل ${count(person.dispatchedCount)}`,
            `رسید ${count(person.receiptCount)}`,
          ].join(' · '),
          value: count(person.total),
          valueNote: 'جمع',
        }))}
      />
    </Card>
  );
}
