/*
 * Shows the head of a requisition in collection as a card: its code, a badge for its kind, the
 * chosen rows and its collection warehouses. The keys given to summaryRowsOf select the rows, and
 * a transfer between warehouses gets the info tone.
 */
import { formatCode } from '@/core/format/money';

import { SummaryCard } from '../kit';
import { isWarehouseTransfer, type RequisitionRow } from '../requisitions/rules';
import { summaryRowsOf } from '../requisitions/summaryRows';
import { CollectionWarehouseChips } from '../requisitions/widgets/CollectionWarehouseChips';

export function CollectionSummary({ row }: { row: RequisitionRow }) {
  return (
    <SummaryCard
      title={formatCode(row.factorId)}
      badges={[{ label: row.requisitionKindDesc, tone: isWarehouseTransfer(row) ? 'info' : 'neutral' }]}
      rows={summaryRowsOf(row, [
        'reference',
        'customer',
        'sender',
        'receiver',
        'date',
        'counts',
        'mobile',
        'destination',
        'registrar',
        'warehouseNote',
      ])}
      testID="collection-summary"
    >
      <CollectionWarehouseChips value={row.collectionWarehouses} />
    </SummaryCard>
  );
}
