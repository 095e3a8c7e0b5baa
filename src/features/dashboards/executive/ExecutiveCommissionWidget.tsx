/*
 * Shows sales commission to executives by filling the shared commission card with the total, the
 * number of plans and a bar for the approved part.
 */
import { AppText, BarList, useMoneyFormat } from '@/design';

import { commissionTotal, count, percent, shareOf } from '../rules';
import { CommissionWidget } from '../widgets/CommissionWidget';
import type { ExecutiveDashboardData } from './rules';

export function ExecutiveCommissionWidget({ data: { commission } }: { data: ExecutiveDashboardData }) {
  const { display } = useMoneyFormat();
  // The same total is printed and used as the base of the share.
  const total = commissionTotal(commission);
  // Feeds both the bar's length and its text, so the two can't disagree.
  const settled = shareOf(commission.approvedAmount, total);
  return (
    <CommissionWidget commission={commission} title="پورسانت فروش" subtitle="از برنامه‌های قفل‌شده">
      <AppText variant="label">{`جمع پورسانت: ${display(total)} ریال · ${count(commission.planCount)} برنامه`}</AppText>
      <BarList
        items={[
          {
            key: 'settled',
            label: 'درصد تسویه',
            valueText: percent(settled, 0),
            percent: settled,
            tone: 'success',
          },
        ]}
      />
    </CommissionWidget>
  );
}
