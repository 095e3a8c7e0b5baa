/*
 * Shows the main facts of a bill under its reference number. The listed names select the facts,
 * and those without a value drop out in `SummaryCard`. Only initial stock gets a badge.
 */
import { formatCode } from '@/core/format/money';

import { SummaryCard } from '../../kit';
import { isInitialStock, type RequisitionRow } from '../../requisitions/rules';
import { summaryRowsOf } from '../../requisitions/summaryRows';

export function ReceiptSummary({ row }: { row: RequisitionRow }) {
  return (
    <SummaryCard
      title={`مرجع ${formatCode(row.referenceId)}`}
      badges={[isInitialStock(row) && { label: 'موجودی اولیه', tone: 'info' }]}
      rows={summaryRowsOf(row, [
        'bill',
        'billWarehouse',
        'billDate',
        'origin',
        'carrier',
        'freight',
        'description',
      ])}
      testID="permanent-summary"
    />
  );
}
