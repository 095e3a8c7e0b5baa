import { formatCode } from '@/core/format/money';

import { SummaryCard } from '../kit';
import { isAwaitingInvoice, type RequisitionRow } from '../requisitions/rules';
import { summaryRowsOf } from '../requisitions/summaryRows';
import { CollectionWarehouseChips } from '../requisitions/widgets/CollectionWarehouseChips';

export function ShippingSummary({ row }: { row: RequisitionRow }) {
  const { reference, invoice, customer, sender, receiver, address, date, counts, mobile, ...shipment } =
    summaryRowsOf(row);
  const { carrier, freight, description } = shipment;
  const bill = { ...shipment.bill, value: shipment.bill.value ?? 'ثبت نشده' };
  return (
    <SummaryCard
      title={formatCode(row.factorId)}
      badges={[
        { label: row.requisitionKindDesc },
        isAwaitingInvoice(row) && { label: 'بی‌فاکتور', tone: 'warning' },
      ]}
      rows={[
        reference,
        invoice,
        customer,
        sender,
        receiver,
        address,
        date,
        counts,
        mobile,
        bill,
        carrier,
        freight,
        description,
      ]}
      testID="shipping-summary"
    >
      <CollectionWarehouseChips value={row.collectionWarehouses} />
    </SummaryCard>
  );
}
