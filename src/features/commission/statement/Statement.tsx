/*
 * Shows one loaded statement: a draft banner where needed, the salesperson with the period, three
 * totals and the lines. The totals are the statement's own fields and aren't added up from the
 * lines here, so a change to how lines are listed doesn't affect them.
 */
import { View } from 'react-native';

import { MISSING } from '@/core/format/money';
import { AppText, InlineMessage, KpiGrid, useTheme } from '@/design';

import { Lines } from '../line/Lines';
import type { MetricLookup } from '../metrics';
import { rialKpi } from '../rialKpi';
import type { CommissionStatement } from '../rules';

const DRAFT_BANNER = 'پیش‌نویس — هنوز تأیید مدیر فروش ندارد';

interface StatementProps {
  statement: CommissionStatement;
  lookup: MetricLookup;
}

export function Statement({ statement, lookup }: StatementProps) {
  const { space } = useTheme();
  // The dates are texts and are printed as they come, without conversion to another calendar. A
  // null name is replaced by the MISSING sign, so that the heading keeps its form.
  const { salespersonName, fromDateStr, toDateStr, totalCommission, totalAdjustments, totalPayable } =
    statement;
  // A single unapproved result is enough for the banner. If the server sends no count,
  // normalizeStatement has made it 0 and the banner stays away.
  return (
    <View testID="commission-statement" style={{ gap: space[3] }}>
      {statement.unapprovedCount > 0 && (
        <InlineMessage testID="commission-statement-draft" tone="warning" text={DRAFT_BANNER} />
      )}
      <AppText variant="label">{`${salespersonName ?? MISSING} · ${fromDateStr} تا ${toDateStr}`}</AppText>
      <KpiGrid
        testID="commission-statement-kpis"
        items={[
          rialKpi(totalCommission, {
            key: 'commission',
            label: 'پورسانت',
            icon: 'cash-multiple',
            tone: 'info',
          }),
          rialKpi(totalAdjustments, {
            key: 'adjustments',
            label: 'جمع تعدیل',
            icon: 'scale-balance',
            tone: 'warning',
          }),
          rialKpi(totalPayable, {
            key: 'payable',
            label: 'قابل پرداخت',
            icon: 'wallet-outline',
            tone: 'success',
            wide: true,
          }),
        ]}
      />
      <Lines
        locked
        alwaysOpen
        prefix="commission-statement-line"
        lines={statement.lines}
        lookup={lookup}
        empty="در این ماه برنامه بسته‌شده‌ای نیست."
      />
    </View>
  );
}
