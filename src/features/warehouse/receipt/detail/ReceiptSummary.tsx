import { formatCode } from '@/core/format/money';

import { dateTimeText, SummaryCard } from '../../kit';
import { isInitialStock, type RequisitionRow } from '../../requisitions/rules';
import { summaryRowsOf } from '../../requisitions/summaryRows';

export function ReceiptSummary({ row }: { row: RequisitionRow }) {
  const { bill, origin, carrier, freight, description } = summaryRowsOf(row);
  const warehouse = { label: 'انبار', value: row.warehouseName || row.toWarehouseName };
  const date = { label: 'تاریخ', value: dateTimeText(row.orderDate) };
  return (
    <SummaryCard
      title={`مرجع ${formatCode(row.referenceId)}`}
      badges={[isInitialStock(row) && { label: 'موجودی اولیه', tone: 'info' }]}
      rows={[bill, warehouse, date, origin, carrier, freight, description]}
      testID="permanent-summary"
    />
  );
}
