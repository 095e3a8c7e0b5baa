import { useState } from 'react';

import { errorText } from '@/core/apiError';
import { AppButton, AppText, BottomSheet, InlineMessage, TextField } from '@/design';

import { useUpdateBasketTitle } from './changes';
import { BASKET_TITLE_MAX, type BasketRow } from './rules';

interface EditBasketTitleSheetProps {
  basket: Pick<BasketRow, 'orderHeaderId' | 'storeName' | 'title'>;
  onClose: () => void;
}

export function EditBasketTitleSheet({ basket, onClose }: EditBasketTitleSheetProps) {
  const [title, setTitle] = useState(basket.title ?? '');
  const update = useUpdateBasketTitle();
  const message = errorText(update.error, 'عنوان سبد ذخیره نشد؛ دوباره تلاش کنید.');
  const canSave = title.trim() !== (basket.title ?? '').trim() && !update.isPending;

  function save() {
    if (canSave) update.mutate({ orderHeaderId: basket.orderHeaderId, title }, { onSuccess: onClose });
  }

  return (
    <BottomSheet
      visible
      title="ویرایش عنوان سبد"
      onClose={onClose}
      testID="sheet-basket-title"
      footer={
        <AppButton
          title="ذخیره"
          loading={update.isPending}
          disabled={!canSave}
          onPress={save}
          testID="btn-basket-title-save"
        />
      }
    >
      <AppText variant="caption" tone="muted">
        {`فروشنده: ${basket.storeName || '—'}`}
      </AppText>
      <TextField
        label="عنوان سبد"
        placeholder="مثلاً خرید ماهانهٔ مغازه"
        value={title}
        onChangeText={setTitle}
        maxLength={BASKET_TITLE_MAX}
        autoFocus
        returnKeyType="done"
        onSubmitEditing={save}
        testID="input-basket-title"
      />
      <AppText variant="caption" tone="muted">
        برای حذف عنوان، متن را پاک کنید و ذخیره بزنید.
      </AppText>
      {!!message && <InlineMessage tone="danger" text={message} testID="basket-title-error" />}
    </BottomSheet>
  );
}
