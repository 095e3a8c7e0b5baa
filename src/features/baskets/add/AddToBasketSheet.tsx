/*
 * Builds the sheet for putting a catalogue item into a seller's draft basket from a plain
 * BottomSheet with its own footer button. The quantity, the drafts and the existing line come from
 * useItemQty, and the stepper, the basket options and the button report back to it. One set of
 * state therefore decides the button's title, the notes and what gets saved.
 */
import { View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { AppButton, AppText, BottomSheet, FormSection, InlineMessage, Skeleton, useTheme } from '@/design';
import type { GalleryItem } from '@/features/catalogue/rules';
import { QtyStepper } from '@/patterns';

import { BasketOptions } from './BasketOptions';
import { minQtyOf } from '../rules';
import { useItemQty } from './useItemQty';

interface AddToBasketSheetProps {
  visible: boolean;
  kind: ItemKind;
  /** The seller. */
  ownerNetworkId: string;
  storeName: string;
  /**
   * Besides the title, it supplies the stepper's lower limit through minQtyOf, and useItemQty
   * takes the first quantity from it.
   */
  item: GalleryItem;
  onClose: () => void;
}

/** Puts an item of the catalogue into a draft basket, or changes what a basket holds of it. */
export function AddToBasketSheet({
  visible,
  kind,
  ownerNetworkId,
  storeName,
  item,
  onClose,
}: AddToBasketSheetProps) {
  const { space } = useTheme();
  const entry = useItemQty({ kind, ownerNetworkId, item, onSaved: onClose });
  // An undefined drafts means not read yet, and an empty one means that the seller has no draft.
  // The first shows a Skeleton and the second a note about a new basket, so the checks below must
  // keep the two apart.
  const { drafts, line, qty } = entry;

  return (
    <BottomSheet
      visible={visible}
      title="افزودن به سبد خرید"
      onClose={onClose}
      testID="sheet-add-to-basket"
      footer={
        <AppButton
          title={saveTitle()}
          loading={entry.isSaving}
          // The lists are read again before a save is over, and then there is nothing left to change.
          disabled={!entry.canSave && !entry.isSaving}
          onPress={entry.save}
          testID="btn-add-to-basket-save"
        />
      }
    >
      <View style={{ gap: space[1] }}>
        <AppText variant="label" numberOfLines={2}>
          {item.title || '—'}
        </AppText>
        <AppText variant="caption" tone="secondary">
          {`فروشنده: ${storeName || '—'} · ${ITEM_KINDS[kind].noun}`}
        </AppText>
      </View>
      <FormSection title="تعداد">
        <QtyStepper
          value={qty}
          onChange={entry.setQty}
          min={minQtyOf(item)}
          accessibilityLabel="تعداد کالا"
          testID="add-to-basket-qty"
        />
      </FormSection>
      {line && (
        <InlineMessage
          text={`این کالا الان ${toPersianDigits(line.qty ?? 0)} عدد در این سبد است؛ تعداد بالا جایگزین آن می‌شود (صفر یعنی حذف از سبد).`}
          testID="add-to-basket-existing"
        />
      )}
      {!drafts && <Skeleton height={80} />}
      {drafts?.length === 0 && (
        <InlineMessage
          text="برای این فروشنده سبد خریدی ندارید؛ یک سبد جدید ساخته و کالا به آن اضافه می‌شود."
          testID="add-to-basket-new"
        />
      )}
      {drafts && drafts.length > 1 && (
        <BasketOptions baskets={drafts} pickedId={entry.basketId} onPick={entry.pickBasket} />
      )}
      {!!entry.error && <InlineMessage tone="danger" text={entry.error} testID="add-to-basket-error" />}
    </BottomSheet>
  );

  // This has to stay a function declaration. It stands after the return, and only hoisting makes
  // it callable from the JSX above; a const in this place would never be initialised.
  function saveTitle(): string {
    // The item is already in the basket, so the quantity replaces the old one. From 3, choosing 5
    // saves the new quantity and choosing 0 removes the line.
    if (line) return qty > 0 ? 'ذخیرهٔ تعداد' : 'حذف از سبد';
    // While the drafts load, this gives the plain title for adding, since an undefined length
    // isn't 0.
    return drafts?.length === 0 ? 'ساخت سبد و افزودن' : 'افزودن به سبد';
  }
}
