/*
 * Draws the cash flow chart in a card, under a checkbox that hides past dues. The checkbox keeps
 * no state: it reports to the parent, and the new hidePast comes back as a prop. A short text
 * takes the place of the chart if no period is left to draw.
 */
import { AppText, CheckRow, CollapsibleCard, QandorChart, useMoneyFormat } from '@/design';

import { chartDatasetOf } from './chartDataset';
import { type CashFlowBucket, chartCashFlowRows } from './rules';

/**
 * Defined outside the component so that the chart gets the same object on each render.
 */
const SPEC = { kind: 'combo' } as const;

interface CashFlowChartCardProps {
  rows: readonly CashFlowBucket[];
  hidePast: boolean;
  onHidePastChange: (hidePast: boolean) => void;
  payableLabel: string;
}

export function CashFlowChartCard({
  rows,
  hidePast,
  onHidePastChange,
  payableLabel,
}: CashFlowChartCardProps) {
  const { display } = useMoneyFormat();
  // The rows are filtered before the dataset is built, so the categories and all series lose the
  // same periods.
  const dataset = chartDatasetOf(chartCashFlowRows(rows, hidePast), payableLabel);
  return (
    <CollapsibleCard
      testID="card-cash-flow-chart"
      title="نمودار جریان نقدی"
      subtitle="ورود و خروج هر دوره و مانده تجمعی"
      defaultExpanded
    >
      <CheckRow
        testID="input-cash-flow-hide-past"
        label="پنهان کردن سررسیدگذشته در نمودار"
        checked={hidePast}
        onChange={onHidePastChange}
      />
      {dataset.categories.length > 0 ? (
        <QandorChart
          testID="cash-flow-chart"
          dataset={dataset}
          spec={SPEC}
          formatValue={display}
          height={240}
        />
      ) : (
        <AppText variant="caption" tone="muted">
          داده‌ای برای رسم نمودار نیست.
        </AppText>
      )}
    </CollapsibleCard>
  );
}
