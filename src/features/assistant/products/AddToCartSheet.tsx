/*
 * Asks how many of a product to add to the cart, and reports the quantity once through `onAdd`
 * before closing. The typed number and the quantity that counts are kept apart, so that the field
 * can briefly hold less than the minimum order while the user types.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, BottomSheet } from '@/design';
import { Caption, QtyStepper } from '@/patterns';

import { minimumOrderOf } from '../conversation/cart';
import type { AssistantProduct } from '../payloads';
import { ProductChips } from './ProductChips';
import { shownNameOf } from './rules';

/**
 * Caps the number as it is typed, whereas the minimum waits until the field loses focus or the
 * user confirms.
 */
const MOST_QTY = 99_999;

interface AddToCartSheetProps {
  visible: boolean;
  item: AssistantProduct;
  /**
   * Only shown as a hint; it is not added to the quantity passed to `onAdd`.
   */
  inCart: number;
  onAdd: (qty: number) => void;
  onClose: () => void;
}

export function AddToCartSheet({ visible, item, inCart, onAdd, onClose }: AddToCartSheetProps) {
  const least = minimumOrderOf(item);
  // The minimum applies only after typing: to type 12, the user first types a 1.
  const [typed, setTyped] = useState(least);
  // A ref changes at once, so the second tap of a double tap already sees it. It isn't reset here:
  // later taps on the same mounted sheet only close it.
  const hasAdded = useRef(false);
  // With a minimum of 6, a typed 1 counts as 6, and the field itself changes to 6 on blur; a typed
  // 12 stays 12.
  const qty = Math.max(least, typed);

  function add() {
    if (!hasAdded.current) onAdd(qty);
    hasAdded.current = true;
    onClose();
  }

  return (
    <BottomSheet
      visible={visible}
      title="افزودن به سبد خرید"
      onClose={onClose}
      testID="sheet-assistant-add"
      footer={<AppButton title="افزودن به سبد" onPress={add} testID="sheet-assistant-add-confirm" />}
    >
      <AppText variant="heading4" numberOfLines={2}>
        {shownNameOf(item)}
      </AppText>
      <ProductChips partNumber={item.part_number && toPersianDigits(item.part_number)} brand={item.brand} />
      <Caption
        text={inCart > 0 && `${toPersianDigits(inCart)} عدد از این کالا الان در سبد است.`}
        tone="secondary"
      />
      <View style={styles.stepper}>
        <QtyStepper
          value={typed}
          onChange={next => setTyped(Math.min(next, MOST_QTY))}
          onBlur={() => setTyped(qty)}
          min={least}
          stopsAtMin
          plusLabel="زیاد کردن تعداد"
          minusLabel="کم کردن تعداد"
          accessibilityLabel="تعداد کالا"
          testID="sheet-assistant-add-qty"
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  stepper: { alignItems: 'center' },
});
