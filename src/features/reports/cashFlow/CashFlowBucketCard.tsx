/*
 * Shows one period of the cash flow report as a collapsible card with its receivables, payables,
 * net amount and two running totals. Most labels are looked up in the report's columns, but the
 * payable label comes from the caller, because it depends on the whole report and not on one row.
 */
import { toPersianDigits } from '@/core/format/digits';
import type { ColumnMeta } from '@/core/server/columns';
import { CollapsibleCard, Money, toneColors, useTheme } from '@/design';
import { FactRow } from '@/patterns';

import { type CashFlowBucket, fieldLabelOf, netToneOf } from './rules';

interface CashFlowBucketCardProps {
  row: CashFlowBucket;
  columns: readonly ColumnMeta[];
  payableLabel: string;
}

/**
 * The card of past dues starts expanded and the others collapsed, so the net amount is repeated as
 * the summary.
 */
export function CashFlowBucketCard({ row, columns, payableLabel }: CashFlowBucketCardProps) {
  const theme = useTheme();
  const netTone = netToneOf(row.netAmount);
  // A neutral net amount passes no colour, which leaves the choice to Money.
  const netColor = netTone === 'neutral' ? undefined : toneColors(theme, netTone).fg;
  // One element serves as both summary and net row, so the two can't differ in amount or colour.
  const net = <Money amount={row.netAmount} unit="ریال" kind="review" variant="label" color={netColor} />;
  const rial = (amount: number) => <Money amount={amount} unit="ریال" kind="review" variant="body" />;

  return (
    <CollapsibleCard
      testID={`cash-flow-bucket-${row.bucketKey}`}
      title={row.bucketLabel}
      subtitle={subtitleOf(row)}
      defaultExpanded={row.isPast}
      summary={net}
    >
      <FactRow
        label={withCount(fieldLabelOf(columns, 'receivableAmountStr'), row.receivableCount)}
        value={rial(row.receivableAmount)}
      />
      <FactRow label={withCount(payableLabel, row.payableCount)} value={rial(row.payableAmount)} />
      <FactRow label={fieldLabelOf(columns, 'netAmountStr')} value={net} />
      <FactRow
        label={fieldLabelOf(columns, 'cumulativeWithPastStr')}
        value={rial(row.cumulativeWithPast)}
        isRuled
      />
      <FactRow
        label={fieldLabelOf(columns, 'cumulativeFutureOnlyStr')}
        value={rial(row.cumulativeFutureOnly)}
      />
    </CollapsibleCard>
  );
}

/**
 * The past is checked first and wins if both flags are set. A period inside the window gets no
 * subtitle.
 */
function subtitleOf({ isPast, isBeyondWindow }: CashFlowBucket): string | undefined {
  if (isPast) return 'انباشته سررسیدهای گذشته';
  return isBeyondWindow ? 'سررسید دورتر از بازه انتخابی' : undefined;
}

/**
 * Only a missing count leaves the label bare; a count of 0 is still written out, as '(۰ قلم)'.
 */
function withCount(label: string, count: number | null | undefined): string {
  return count == null ? label : `${label} (${toPersianDigits(count)} قلم)`;
}
