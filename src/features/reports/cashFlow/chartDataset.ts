/*
 * Turns cash flow rows into the data of a combined chart, with receivables and payables as columns
 * and the running totals as lines. Categories, ids and series values all map the same rows in the
 * same order, so one index means one period throughout.
 */
import type { Tone } from '@/design';

import { type CashFlowBucket, FIELD_LABELS } from './rules';

/**
 * Payables are subtracted from 0 rather than negated: 4 becomes -4, while 0 stays 0 and doesn't
 * turn into -0.
 */
export function chartDatasetOf(rows: readonly CashFlowBucket[], payableLabel: string) {
  const series = (
    id: string,
    label: string,
    kind: string,
    tone: Tone,
    valueOf: (row: CashFlowBucket) => number,
  ) => ({
    id,
    label,
    kind,
    values: rows.map(valueOf),
    appearance: { color: { tone } },
  });
  const { receivableAmountStr, cumulativeWithPastStr, cumulativeFutureOnlyStr } = FIELD_LABELS;
  return {
    categories: rows.map(({ bucketLabel }) => bucketLabel),
    categoryIds: rows.map(({ bucketKey }) => bucketKey),
    series: [
      series('receivable', receivableAmountStr, 'column', 'success', row => row.receivableAmount),
      // Debts are drawn below the axis.
      series('payable', payableLabel, 'column', 'danger', row => 0 - row.payableAmount),
      series('cumulativeWithPast', cumulativeWithPastStr, 'line', 'accent', row => row.cumulativeWithPast),
      series(
        'cumulativeFutureOnly',
        cumulativeFutureOnlyStr,
        'line',
        'info',
        row => row.cumulativeFutureOnly,
      ),
    ],
  };
}
