import { formatCode } from '@/core/format/money';
import { AppButton, EmptyState } from '@/design';

import { SummaryCard } from '../../kit';
import { useRequisitionItems } from '../../requisitions/queries';
import { requisitionTitleOf, type RequisitionRow } from '../../requisitions/rules';
import { summaryRowsOf } from '../../requisitions/summaryRows';
import { CollectionWarehouseChips } from '../../requisitions/widgets/CollectionWarehouseChips';
import { ItemCard } from '../../requisitions/widgets/ItemCard';
import { ItemList } from '../../requisitions/widgets/ItemList';
import { RequisitionHistoryCard } from '../RequisitionHistoryCard';

export function InProgressDetail({ row, onCollect }: { row: RequisitionRow; onCollect: () => void }) {
  const items = useRequisitionItems(row.requisitionHeaderId);

  return (
    <ItemList
      read={items}
      header={
        <>
          <SummaryCard
            title={formatCode(row.factorId)}
            badges={[{ label: row.requisitionKindDesc, tone: 'info' }]}
            rows={summaryRowsOf(row, [
              'reference',
              'customer',
              'sender',
              'receiver',
              'date',
              'counts',
              'registrar',
            ])}
            testID="in-progress-summary"
          >
            <CollectionWarehouseChips value={row.collectionWarehouses} />
          </SummaryCard>
          <AppButton
            title="جمع‌آوری"
            accessibilityLabel={`جمع‌آوری ${requisitionTitleOf(row)}`}
            onPress={onCollect}
            testID="btn-in-progress-collect"
          />
        </>
      }
      footer={
        <RequisitionHistoryCard requisitionHeaderId={row.requisitionHeaderId} testID="in-progress-history" />
      }
      heights={[140, 140, 140]}
      failureText="دریافت اقلام درخواست انجام نشد."
      empty={<EmptyState title="کالایی در این درخواست نیست." testID="in-progress-items-empty" />}
      renderRow={(item, index) => (
        <ItemCard
          index={index}
          item={item}
          qtyLabel="تعداد"
          testID={`in-progress-item-${item.requisitionDetailId}`}
        />
      )}
    />
  );
}
