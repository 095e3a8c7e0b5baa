/*
 * Asks for confirmation before a basket is deleted, naming the seller in the message. The change
 * object goes to the confirm sheet along with the handlers.
 */
import { MISSING } from '@/core/format/money';
import type { ItemKind } from '@/core/server/itemKinds';
import { ConfirmSheet } from '@/patterns';

import { useDeleteBasket } from '../changes';
import type { BasketRow } from '../rules';

interface DeleteBasketSheetProps {
  visible: boolean;
  basket: BasketRow;
  kind: ItemKind;
  onClose: () => void;
}

export function DeleteBasketSheet({ visible, basket, kind, onClose }: DeleteBasketSheetProps) {
  // The kind and basket id are bound here, so run takes no arguments. Confirming doesn't call
  // onClose itself; that is left to onDone.
  const remove = useDeleteBasket(kind, basket.orderHeaderId, { onDone: onClose });
  return (
    <ConfirmSheet
      visible={visible}
      title="حذف سبد"
      message={`سبد خرید «${basket.storeName || MISSING}» با همهٔ اقلامش حذف می‌شود.`}
      confirmLabel="حذف"
      isDanger
      change={remove}
      onConfirm={() => void remove.run()}
      onClose={onClose}
      testID="sheet-basket-delete"
      confirmTestID="btn-basket-delete-confirm"
      cancelTestID="btn-basket-delete-cancel"
    />
  );
}
