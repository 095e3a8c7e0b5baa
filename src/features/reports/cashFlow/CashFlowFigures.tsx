/*
 * Lays out a loaded cash flow report: summary figures, notices, the chart and a card for each
 * visible period. The payable label is worked out once and handed to the chart and the cards, so
 * that they name debts alike. A report without a header gets a message instead of the summary, but
 * keeps its chart and cards.
 */
import { AppText, InfoHint, InlineMessage, KpiGrid, useMoneyFormat } from '@/design';
import { Row } from '@/patterns';

import { CashFlowBucketCard } from './CashFlowBucketCard';
import { CashFlowChartCard } from './CashFlowChartCard';
import {
  cardAmountOf,
  CASH_FLOW_CARDS,
  type CashFlowReport,
  isPayableGross,
  payableLabelOf,
  visibleCashFlowRows,
} from './rules';

interface CashFlowFiguresProps {
  report: CashFlowReport;
  hidePast: boolean;
  onHidePastChange: (hidePast: boolean) => void;
}

/**
 * The rest, chart, holds hidePast and its handler, which pass straight through to the chart card.
 */
export function CashFlowFigures({ report, ...chart }: CashFlowFiguresProps) {
  const { kpi } = useMoneyFormat();
  const { header, columns, rows } = report;
  // Decided for the report as a whole: a single gross row is enough, even where the header says
  // otherwise.
  const isGross = isPayableGross(report);
  const payableLabel = payableLabelOf(columns, isGross);
  // The tone is judged on the parsed number, not on the header's text: '−40' reaches toneOf as
  // -40. The field and toneOf are taken out, so only display properties reach the grid.
  const items = CASH_FLOW_CARDS.map(({ field, toneOf, ...card }) => {
    const amount = cardAmountOf(header, field);
    return { ...card, ...kpi(amount), tone: toneOf(amount) };
  });

  return (
    <>
      {header ? (
        <KpiGrid testID="cash-flow-summary" items={items} />
      ) : (
        <InlineMessage tone="neutral" text="خلاصه جریان نقدی در دسترس نیست." />
      )}
      {header?.hasBeyondWindowItems === true && (
        <InlineMessage
          testID="cash-flow-beyond-window"
          tone="warning"
          text="مبالغی با سررسید دورتر از بازه انتخابی وجود دارد. برای دیدنشان تعداد ماه را افزایش دهید."
        />
      )}
      <CashFlowChartCard rows={rows} payableLabel={payableLabel} {...chart} />
      <Row>
        <AppText variant="heading5" accessibilityRole="header">
          ریز ماه‌به‌ماه
        </AppText>
        {isGross && !!header?.payableNote && (
          <InfoHint testID="btn-cash-flow-payable-note" title={payableLabel} text={header.payableNote} />
        )}
      </Row>
      {visibleCashFlowRows(rows).map(row => (
        <CashFlowBucketCard key={row.bucketKey} row={row} columns={columns} payableLabel={payableLabel} />
      ))}
    </>
  );
}
