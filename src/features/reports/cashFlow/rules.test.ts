/*
 * Checks the cash flow rules and the chart data on small made-up periods: reading amounts from
 * text, choosing and ordering the chart's rows, the sign of debts, the payable label and the
 * failure guidance.
 */
import { chartDatasetOf } from './chartDataset';
import {
  cardAmountOf,
  type CashFlowBucket,
  cashFlowGuidanceOf,
  chartCashFlowRows,
  isPayableGross,
  payableLabelOf,
} from './rules';

/**
 * All amounts are 0 unless a test sets them; the given fields are spread last, so they can
 * override any default.
 */
function bucket(sortOrder: number, fields: Partial<CashFlowBucket> = {}): CashFlowBucket {
  const amounts = {
    receivableAmount: 0,
    payableAmount: 0,
    netAmount: 0,
    cumulativeWithPast: 0,
    cumulativeFutureOnly: 0,
  };
  return { bucketKey: String(sortOrder), bucketLabel: '', sortOrder, ...amounts, ...fields };
}

// Grouping marks, Persian digits and outer blanks are accepted, and the minus may trail the number
// or be the typographic sign. Text that isn't a number gives 0 rather than NaN.
test.each([
  ['1,250,000', 1_250_000],
  [' ۱٬۲۵۰- ', -1_250],
  ['−40', -40],
  ['-', 0],
  ['1.2.3', 0],
  [null, 0],
])('the summary text %p', (overduePayableStr, amount) => {
  expect(cardAmountOf({ overduePayableStr }, 'overduePayableStr')).toBe(amount);
});

test.each([
  [0, false, ['0', '1']],
  [5, false, ['0', '1', '2']],
  [5, true, ['1', '2']],
])('the chart with %i payable after the window, the past hidden: %p', (payableAmount, hidePast, keys) => {
  // The rows go in backwards, so the expected keys also prove the sorting. The row beyond the
  // window stays only if it has an amount: a payable of 5 keeps '2', and 0 drops it.
  const rows = [bucket(2, { isBeyondWindow: true, payableAmount }), bucket(1), bucket(0, { isPast: true })];
  expect(chartCashFlowRows(rows, hidePast).map(({ bucketKey }) => bucketKey)).toEqual(keys);
});

test('debts are drawn below the axis', () => {
  const { series } = chartDatasetOf([bucket(0, { receivableAmount: 9, payableAmount: 4 })], 'بدهی');
  expect(series.slice(0, 2).map(({ values }) => values)).toEqual([[9], [-4]]);
});

test.each([
  [true, ' تعهدات ', 'بدهی (تعهد)'],
  [false, ' تعهدات ', 'تعهدات'],
  [false, ' ', 'بدهی'],
])('the payable label where one row is gross: %p, headed %p', (payableIsGross, headerName, label) => {
  // A gross report ignores the column's own heading. Otherwise the trimmed heading is used, and a
  // blank one falls back to the plain word for debt.
  const columns = [{ field: 'payableAmountStr', headerName }];
  const report = { header: { payableIsGross: false }, columns, rows: [bucket(0, { payableIsGross })] };
  expect(payableLabelOf(columns, isPayableGross(report))).toBe(label);
});

test('the server’s own message is shown without a hint, even for "not found"', () => {
  // The description takes precedence over the status; the hint for 404 appears only when the
  // server sent no text.
  expect(cashFlowGuidanceOf({ status: 404, description: 'بسته است.' })).toEqual({ message: 'بسته است.' });
  expect(cashFlowGuidanceOf({ status: 404 }).hint).toContain('مستقر نشده');
});
