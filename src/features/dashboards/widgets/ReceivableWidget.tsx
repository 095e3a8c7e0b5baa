/*
 * Shows open receivables as two tiles, the total and the overdue part, each with its number of
 * parties. Both amounts are shown as given: the overdue one is not subtracted from the total. The
 * card is `live` because, as its subtitle says, the selected range does not affect it.
 */
import type { Maybe } from '@/core/server/records';
import { Card, StatTiles, useMoneyFormat } from '@/design';

import type { ReceivableSummary } from '../records';
import { count } from '../rules';

interface ReceivableWidgetProps {
  receivable: ReceivableSummary;
  title?: string;
}

/**
 * Both notes use this, so that the two party counts have the same wording.
 */
const parties = (number: Maybe<number>) => `${count(number)} طرف حساب`;

export function ReceivableWidget({ receivable, title = 'مطالبات باز' }: ReceivableWidgetProps) {
  const { kpi } = useMoneyFormat();
  const { totalAmount, partyCount, overdueAmount, overdueCount } = receivable;
  return (
    <Card testID="widget-receivable" title={title} subtitle="مستقل از بازه انتخابی" live>
      <StatTiles
        tiles={[
          {
            key: 'total',
            label: 'جمع مطالبات',
            ...kpi(totalAmount),
            note: parties(partyCount),
            tone: 'info',
          },
          {
            key: 'overdue',
            label: 'معوق',
            ...kpi(overdueAmount),
            note: parties(overdueCount),
            tone: 'danger',
          },
        ]}
      />
    </Card>
  );
}
