/*
 * Shows one item of a bill with an editor for its received count, which `useReceivedQty` provides
 * for this row, item and search text.
 */
import { useReceivedQty } from '../../requisitions/quantities';
import type { RequisitionItem, RequisitionRow } from '../../requisitions/rules';
import { ItemCard } from '../../requisitions/widgets/ItemCard';

interface ReceivedItemCardProps {
  row: RequisitionRow;
  /** The search text with which the items were loaded. */
  search: string;
  item: RequisitionItem;
  index: number;
  /**
   * Set while the receipt waits for the counts to be saved; the editor is then busy.
   */
  isLocked: boolean;
}

export function ReceivedItemCard({ row, search, item, index, isLocked }: ReceivedItemCardProps) {
  const qty = useReceivedQty(row, search, item);
  return (
    <ItemCard
      index={index}
      item={item}
      qtyLabel="تعداد دریافتی"
      isReceipt
      edit={{ qty, busy: isLocked }}
      testID={`permanent-item-${item.requisitionDetailId}`}
    />
  );
}
