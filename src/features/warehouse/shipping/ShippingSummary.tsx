/*
 * Sums up a requisition for shipping in a card titled with its factor id. The names passed to
 * summaryRowsOf select the details that this card asks for.
 */
import { formatCode } from '@/core/format/money';

import { SummaryCard } from '../kit';
import { isAwaitingInvoice, type RequisitionRow } from '../requisitions/rules';
import { summaryRowsOf } from '../requisitions/summaryRows';
import { CollectionWarehouseChips } from '../requisitions/widgets/CollectionWarehouseChips';

export function ShippingSummary({ row }: { row: RequisitionRow }) {
  // The second badge is false, not an object, for a row that isn't awaiting its invoice, so the
  // list of badges may hold an entry with nothing to show.
  return (
    <SummaryCard
      title={formatCode(row.factorId)}
      badges={[
        { label: row.requisitionKindDesc },
        isAwaitingInvoice(row) && { label: 'بی‌فاکتور', tone: 'warning' },
      ]}
      rows={summaryRowsOf(row, [
        'reference',
        'invoice',
        'customer',
        'sender',
        'receiver',
        'address',
        'date',
        'counts',
        'mobile',
        'billEvenIfNone',
        'carrier',
        'freight',
        'description',
      ])}
      testID="shipping-summary"
    >
      <CollectionWarehouseChips value={row.collectionWarehouses} />
    </SummaryCard>
  );
}
