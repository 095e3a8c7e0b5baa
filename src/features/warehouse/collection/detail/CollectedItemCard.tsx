/*
 * Shows one item of a requisition with its collected quantity, which is either editable up to a
 * maximum or only displayed.
 */
import { useCollectedQty } from '../../requisitions/quantities';
import {
  isReduced,
  isWarehouseTransfer,
  type RequisitionItem,
  type RequisitionRow,
} from '../../requisitions/rules';
import { ItemCard } from '../../requisitions/widgets/ItemCard';

interface CollectedItemCardProps {
  row: RequisitionRow;
  item: RequisitionItem;
  index: number;
  isLocked: boolean;
}

/** The collected quantity can only be changed for a transfer between warehouses. */
export function CollectedItemCard({ row, item, index, isLocked }: CollectedItemCardProps) {
  // One value feeds both the editor and isReduced, so the mark follows the edited number instead
  // of the item's own qty. The maximum is assignmentQty, even when it is 0; only a missing one
  // falls back to item.qty.
  const qty = useCollectedQty(row, item);
  return (
    <ItemCard
      index={index}
      item={item}
      qtyLabel="تعداد جمع‌آوری شده"
      edit={
        isWarehouseTransfer(row) ? { qty, max: item.assignmentQty ?? item.qty, busy: isLocked } : undefined
      }
      reduced={isReduced({ ...item, qty: qty.value })}
      testID={`collection-item-${item.requisitionDetailId}`}
    />
  );
}
