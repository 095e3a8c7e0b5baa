/*
 * Shows a request in progress: its summary and the collect button above its items, and its history
 * below them. The items are read here by the requisition's id, while the rest is built from the
 * row that the caller passes.
 */
import { AppButton, EmptyState } from '@/design';

import { useRequisitionItems } from '../../requisitions/queries';
import { requisitionTitleOf, type RequisitionRow } from '../../requisitions/rules';
import { ItemCard } from '../../requisitions/widgets/ItemCard';
import { ItemList } from '../../requisitions/widgets/ItemList';
import { RequisitionSummary } from '../../requisitions/widgets/RequisitionSummary';
import { RequisitionHistoryCard } from '../RequisitionHistoryCard';

/**
 * The constant assertion keeps the literal names, which a plain array would widen to string.
 */
const SUMMARY_ROWS = ['reference', 'customer', 'sender', 'receiver', 'date', 'counts', 'registrar'] as const;

/**
 * The collect button changes nothing itself. It only calls onCollect, and the screen that holds
 * this detail opens the confirming sheet.
 */
export function InProgressDetail({ row, onCollect }: { row: RequisitionRow; onCollect: () => void }) {
  // Only this read decides what the list shows between header and footer: the items, the failure
  // text or the empty state.
  const items = useRequisitionItems(row.requisitionHeaderId);

  return (
    <ItemList
      read={items}
      header={
        <>
          <RequisitionSummary
            row={row}
            rowNames={SUMMARY_ROWS}
            kindTone="info"
            testID="in-progress-summary"
          />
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
