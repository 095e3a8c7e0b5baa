/*
 * Shows what stands above the lines of a statement: whose it is, the parameters that were applied,
 * the main totals and the alerts. The rules choose the totals and alerts from the same lines that
 * the list shows, so nothing is requested here.
 */
import { View } from 'react-native';

import { formatMoney } from '@/core/format/money';
import { AppText, InlineMessage, KpiGrid, type KpiItem, useMoneyFormat } from '@/design';
import { Caption } from '@/patterns';

import {
  alertsOf,
  appliedTextOf,
  compareTextOf,
  lineKeyOf,
  type StatementHeader,
  type StatementLine,
  totalLinesOf,
} from './rules';

interface StatementOverviewProps {
  header: StatementHeader;
  lines: readonly StatementLine[];
}

/** The statement's parameters, its totals, and the lines that need to be checked. */
export function StatementOverview({ header, lines }: StatementOverviewProps) {
  const { kpi } = useMoneyFormat();
  const comparison = compareTextOf(header);
  // totalLinesOf has already dropped lines without an amount, so the fallback to 0 only satisfies
  // the type. The tone and icon come after the spread, so they win over whatever kpi returns under
  // those names. A total of 0 has the accent tone.
  const totals = totalLinesOf(lines).map((line): KpiItem => ({
    key: lineKeyOf(line),
    label: line.label,
    ...kpi(line.amount),
    tone: (line.amount ?? 0) < 0 ? 'danger' : 'accent',
    icon: 'sigma',
  }));

  // Alerts repeat lines that are also in the list, because a long list could hide them. Their
  // amounts are written in full.
  return (
    <>
      <View testID="statement-applied">
        <Caption text={header.ownerBusinessName} />
        <AppText variant="heading4" accessibilityRole="header">
          {header.title}
        </AppText>
        <AppText variant="caption" tone="secondary">
          {appliedTextOf(header)}
        </AppText>
        <Caption text={comparison} tone="secondary" />
      </View>
      {totals.length > 0 && <KpiGrid testID="statement-totals" items={totals} />}
      {alertsOf(lines).map(({ line, explanation }) => (
        <InlineMessage
          key={lineKeyOf(line)}
          testID={`statement-alert-${line.lineCode}`}
          tone="danger"
          text={`${line.label}: ${formatMoney(line.amount)} — ${explanation}`}
        />
      ))}
    </>
  );
}
