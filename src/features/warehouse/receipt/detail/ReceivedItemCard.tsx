import { useReceivedQty } from '../../requisitions/quantities';
import type { RequisitionItem } from '../../requisitions/rules';
import { ItemCard } from '../../requisitions/widgets/ItemCard';

interface ReceivedItemCardProps {
  requisitionHeaderId: string;
  item: RequisitionItem;
  index: number;
  isLocked: boolean;
}

export function ReceivedItemCard({ requisitionHeaderId, item, index, isLocked }: ReceivedItemCardProps) {
  const qty = useReceivedQty(requisitionHeaderId, item);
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
