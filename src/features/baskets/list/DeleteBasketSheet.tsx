import { errorText } from '@/core/apiError';
import { AppButton, AppText, BottomSheet, InlineMessage } from '@/design';

import { useDeleteBasket } from '../changes';
import type { BasketRow } from '../rules';

interface DeleteBasketSheetProps {
  basket: BasketRow;
  onClose: () => void;
}

export function DeleteBasketSheet({ basket, onClose }: DeleteBasketSheetProps) {
  const remove = useDeleteBasket();
  const message = errorText(remove.error, 'سبد حذف نشد؛ دوباره تلاش کنید.');
  return (
    <BottomSheet
      visible
      title="حذف سبد"
      onClose={onClose}
      testID="sheet-basket-delete"
      footer={
        <>
          <AppButton title="انصراف" variant="secondary" onPress={onClose} testID="btn-basket-delete-cancel" />
          <AppButton
            title="حذف"
            variant="danger"
            loading={remove.isPending}
            onPress={() => remove.mutate(basket.orderHeaderId, { onSuccess: onClose })}
            testID="btn-basket-delete-confirm"
          />
        </>
      }
    >
      <AppText>{`سبد خرید «${basket.storeName || '—'}» با همهٔ اقلامش حذف می‌شود.`}</AppText>
      {!!message && <InlineMessage tone="danger" text={message} />}
    </BottomSheet>
  );
}
