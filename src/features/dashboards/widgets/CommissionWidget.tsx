/*
 * Shows a commission summary as money tiles, with room for the caller's own content below them.
 * The component gets the money format from its hook and hands it to a plain function that builds
 * the tiles. No empty state is passed to the card, so a summary of zeros still shows its tiles.
 */
import type { ReactNode } from 'react';

import { Card, type MoneyFormat, type StatTile, StatTiles, useMoneyFormat } from '@/design';

import type { CommissionSummary } from '../records';
import { count } from '../rules';

interface CommissionWidgetProps {
  commission: CommissionSummary;
  title?: string;
  subtitle?: string;
  /** Shown below the tiles. */
  children?: ReactNode;
}

export function CommissionWidget({
  commission,
  title = 'خلاصه کمیسیون',
  subtitle = 'از برنامه‌های بسته‌شده (قفل‌شده)',
  children,
}: CommissionWidgetProps) {
  const money = useMoneyFormat();
  return (
    <Card testID="widget-commission" title={title} subtitle={subtitle}>
      <StatTiles tiles={commissionTiles(commission, money)} />
      {children}
    </Card>
  );
}

/**
 * Takes the money format as an argument, because a hook may be called only from a component or
 * another hook. `kpi` supplies the part of a tile that depends on the amount; the `tone` and
 * `note` written after the spread win over fields of the same name.
 */
function commissionTiles(commission: CommissionSummary, { kpi }: MoneyFormat): StatTile[] {
  const { approvedAmount, pendingAmount, netSales, collected, planCount } = commission;
  return [
    { key: 'approved', label: 'پورسانت قطعی', ...kpi(approvedAmount), tone: 'success' },
    { key: 'pending', label: 'در انتظار تسویه', ...kpi(pendingAmount), tone: 'warning' },
    { key: 'net', label: 'فروش مشمول', ...kpi(netSales), tone: 'info' },
    {
      key: 'collected',
      label: 'وصول‌شده',
      ...kpi(collected),
      tone: 'accent',
      note: `${count(planCount)} برنامه`,
    },
  ];
}
