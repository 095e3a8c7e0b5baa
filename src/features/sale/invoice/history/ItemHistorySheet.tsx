/*
 * Reads the sales history of one item for the invoice's customer and shows it in a bottom sheet.
 * The target names the item, the header names the customer, and the sale kind decides whether a
 * category is part of the query. Answer hands the loaded result to ItemHistory.
 */
import { BottomSheet } from '@/design';
import { Answer } from '@/patterns';

import type { OrderHeader } from '../../records';
import { useSaleKind } from '../../SaleKindProvider';
import { ItemTitle } from '../parts/ItemTitle';
import { useItemSalesHistory } from '../queries';
import { ItemHistory } from './ItemHistory';
import type { ItemHistoryTarget } from './rules';

interface ItemHistorySheetProps {
  visible: boolean;
  /**
   * The title is drawn from this and not from the answer, so the item is named while the history
   * is still loading.
   */
  target: ItemHistoryTarget;
  /** The header of the invoice. The figures are about its customer. */
  header: OrderHeader | undefined;
  onClose: () => void;
}

export function ItemHistorySheet({ visible, target, header, onClose }: ItemHistorySheetProps) {
  const { service, category } = useSaleKind();
  // A missing header or an empty owner id is sent as null, so the query's input changes once the
  // header arrives. Goods send no category.
  const history = useItemSalesHistory({
    partId: target.partId,
    ownerNetworkId: header?.ownerNetworkId || null,
    category: service ? category : null,
  });
  return (
    <BottomSheet testID="sheet-item-history" visible={visible} title="تاریخچه فروش" onClose={onClose}>
      <ItemTitle
        partNumber={target.partNumber}
        name={target.productName}
        note={header?.fullName ? `مشتری: ${header.fullName}` : ''}
      />
      <Answer
        read={history}
        heights={[240]}
        failureText="دریافت تاریخچه فروش انجام نشد."
        errorTestID="item-history-error"
        hasOwnWords
      >
        {answer => <ItemHistory history={answer} />}
      </Answer>
    </BottomSheet>
  );
}
