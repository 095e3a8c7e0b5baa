/*
 * Shows the seller's reason for returning a basket, with one button that closes the sheet.
 */
import { AppButton, AppText, BottomSheet } from '@/design';

import type { BasketRow } from '../rules';

interface ReasonSheetProps {
  visible: boolean;
  basket: BasketRow;
  onClose: () => void;
}

/** Why the seller returned the basket. */
export function ReasonSheet({ visible, basket, onClose }: ReasonSheetProps) {
  // A reason that is missing, empty or made only of spaces gives way to the sentence saying that
  // the seller stated none.
  return (
    <BottomSheet
      visible={visible}
      title="دلیل بازگشت"
      onClose={onClose}
      testID="sheet-basket-reason"
      footer={<AppButton title="متوجه شدم" onPress={onClose} testID="btn-basket-reason-ok" />}
    >
      <AppText>
        {basket.editStateBackDesc?.trim() || 'دلیلی توسط فروشنده برای رد شدن سبد خرید در نظر گرفته نشده است.'}
      </AppText>
    </BottomSheet>
  );
}
