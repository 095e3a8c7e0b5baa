/*
 * Shows receivables as four tiles, each pairing an amount with the number of parties behind it. As
 * the card's subtitle says, the balances are as of now and only the collected amount follows the
 * chosen period.
 */
import type { Maybe } from '@/core/server/records';
import { Card, StatTiles, useMoneyFormat } from '@/design';

import { count } from '../rules';
import type { ExecutiveDashboardData } from './rules';

export function ReceivablesWidget({ data: { receivable } }: { data: ExecutiveDashboardData }) {
  const { kpi } = useMoneyFormat();
  // Builds the shared part of a tile. A missing number of parties is written as 0.
  const figure = (amount: number, parties: Maybe<number>) => ({
    ...kpi(amount),
    note: `${count(parties ?? 0)} طرف حساب`,
  });
  // Each amount is paired with its own count below; `totalAmount` goes with `partyCount`. The card
  // sets no `isEmpty`, so zeros are shown as figures.
  const { totalAmount, overdueAmount, dueTodayAmount, collectedAmount } = receivable;
  const { partyCount, overdueCount, dueTodayCount, collectedCount } = receivable;
  return (
    <Card testID="widget-receivables" title="مطالبات" subtitle="مانده‌ها اکنون؛ وصول در بازهٔ انتخابی" live>
      <StatTiles
        tiles={[
          { key: 'total', label: 'جمع مطالبات', ...figure(totalAmount, partyCount), tone: 'info' },
          { key: 'overdue', label: 'معوق', ...figure(overdueAmount, overdueCount), tone: 'danger' },
          {
            key: 'dueToday',
            label: 'سررسید امروز',
            ...figure(dueTodayAmount, dueTodayCount),
            tone: 'warning',
          },
          {
            key: 'collected',
            label: 'وصول در بازه',
            ...figure(collectedAmount, collectedCount),
            tone: 'success',
          },
        ]}
      />
    </Card>
  );
}
