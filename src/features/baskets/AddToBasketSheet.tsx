/*
 * Shows a form in which the buyer sets how many of one catalogue item a seller's draft basket
 * should hold. useItemQty owns the state: it finds the drafts, the line that already holds the
 * item and the quantity in force, and the form displays these and hands input back through setQty,
 * pickBasket and save. The drafts decide what follows the stepper: NoAnswer until they have been
 * read, a note when there are none, and a choice when there are two or more. A single draft needs
 * no question, as it is chosen automatically.
 */
import { View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { AppText, FormSection, InlineMessage, useTheme } from '@/design';
import { FormSheet, NoAnswer, QtyStepper } from '@/patterns';

import { BasketOptions } from './add/BasketOptions';
import { useItemQty } from './add/useItemQty';
import { minQtyOf, type OfferedItem } from './rules';
import { BASKETS_FAILED } from './texts';

interface AddToBasketSheetProps {
  visible: boolean;
  kind: ItemKind;
  /** The seller's id. */
  ownerNetworkId: string;
  storeName: string;
  item: OfferedItem;
  onClose: () => void;
}

/** Adds an item of the catalogue to a draft basket, or changes its quantity there. */
export function AddToBasketSheet({
  visible,
  kind,
  ownerNetworkId,
  storeName,
  item,
  onClose,
}: AddToBasketSheetProps) {
  const { space } = useTheme();
  // Passing onClose as onSaved closes the sheet when a save is done, so nothing here has to watch
  // for success.
  const entry = useItemQty({ kind, ownerNetworkId, item, onSaved: onClose });
  const { drafts, line, qty } = entry;
  // Until the drafts have been read, the length is undefined and not 0, so the label speaks of
  // making a basket only after an empty list has arrived.
  const addLabel = drafts?.length === 0 ? 'ساخت سبد و افزودن' : 'افزودن به سبد';
  // Applies if the basket already has a line for the item. With 3 in the basket, setting 5 offers
  // to save the quantity, and setting 0 offers to remove the item.
  const changeLabel = qty > 0 ? 'ذخیرهٔ تعداد' : 'حذف از سبد';

  return (
    <FormSheet
      visible={visible}
      title="افزودن به سبد خرید"
      onClose={onClose}
      testID="sheet-add-to-basket"
      saveLabel={line ? changeLabel : addLabel}
      // The baskets are renewed before a save ends. From then on, there is nothing left to save.
      canSave={entry.canSave || entry.saving.isBusy}
      change={entry.saving}
      // The buyer may close the sheet during a save, to choose the next item.
      isLocked={false}
      onSave={entry.save}
      saveTestID="btn-add-to-basket-save"
      failureTestID="add-to-basket-error"
    >
      <View style={{ gap: space[1] }}>
        <AppText variant="label" numberOfLines={2}>
          {item.title || MISSING}
        </AppText>
        <AppText variant="caption" tone="secondary">
          {`فروشنده: ${storeName || MISSING} · ${ITEM_KINDS[kind].noun}`}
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
      {!drafts && <NoAnswer read={entry.baskets} heights={[80]} failureText={BASKETS_FAILED} />}
      {drafts?.length === 0 && (
        <InlineMessage
          text="برای این فروشنده سبد خریدی ندارید؛ یک سبد جدید ساخته و کالا به آن اضافه می‌شود."
          testID="add-to-basket-new"
        />
      )}
      {drafts && drafts.length > 1 && (
        <BasketOptions baskets={drafts} pickedId={entry.basketId} onPick={entry.pickBasket} />
      )}
    </FormSheet>
  );
}
