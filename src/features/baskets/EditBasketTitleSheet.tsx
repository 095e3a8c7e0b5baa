/*
 * Lets the user change or clear a basket's title in a bottom sheet. The typed text is kept in
 * local state, and canSave compares it with the basket's title to guard both ways of saving, the
 * button and the keyboard's done key.
 */
import { useState } from 'react';

import { MISSING } from '@/core/format/money';
import { AppButton, AppText, BottomSheet, InlineMessage, TextField } from '@/design';

import { useUpdateBasketTitle } from './changes';
import { BASKET_TITLE_MAX, type BasketRow } from './rules';

interface EditBasketTitleSheetProps {
  visible: boolean;
  basket: Pick<BasketRow, 'orderHeaderId' | 'storeName' | 'title'>;
  onClose: () => void;
}

export function EditBasketTitleSheet({ visible, basket, onClose }: EditBasketTitleSheetProps) {
  // Only the first render reads basket.title. A title that arrives later affects the comparison in
  // canSave, but not the text in the field.
  const [title, setTitle] = useState(basket.title ?? '');
  const update = useUpdateBasketTitle(basket.orderHeaderId, {
    // If the user has changed the title during the save, the sheet stays open.
    onDone: (_, saved) => saved === title && onClose(),
  });
  // Outer spaces are no change, and a null title equals an empty one. From "Shop", typing "Shop "
  // leaves saving off, while clearing the field turns it on.
  const canSave = title.trim() !== (basket.title ?? '').trim() && !update.isBusy;

  // The done key calls this without going through the button, so the button's disabled state alone
  // wouldn't stop an unchanged title or a second save.
  function save() {
    if (canSave) void update.run(title);
  }

  return (
    <BottomSheet
      visible={visible}
      title="ویرایش عنوان سبد"
      onClose={onClose}
      testID="sheet-basket-title"
      footer={
        <AppButton
          title="ذخیره"
          loading={update.isBusy}
          disabled={!canSave}
          onPress={save}
          testID="btn-basket-title-save"
        />
      }
    >
      <AppText variant="caption" tone="muted">
        {`فروشنده: ${basket.storeName || MISSING}`}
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
      {!!update.message && <InlineMessage tone="danger" text={update.message} testID="basket-title-error" />}
    </BottomSheet>
  );
}
