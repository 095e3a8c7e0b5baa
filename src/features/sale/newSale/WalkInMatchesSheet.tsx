/*
 * Stops a walk-in sale whose mobile number belongs to fixed buyers, and offers to continue it as a
 * fixed sale. All matches are listed, and those that aren't active are marked. Without an active
 * one, the user can just cancel. Cancelling closes the sheet and leaves the walk-in form as it was
 * filled in.
 */
import { StyleSheet, View } from 'react-native';

import { AppButton, AppText, BottomSheet, InlineMessage } from '@/design';

import { buyerTitle, customerKindOf } from '../buyers/rules';
import type { BuyerLovEntry } from '../records';

interface WalkInMatchesSheetProps {
  visible: boolean;
  matches: BuyerLovEntry[];
  /**
   * Restarts the sale with this buyer, so what was typed for the walk-in buyer is dropped.
   */
  onTakeOver: (buyer: BuyerLovEntry) => void;
  onClose: () => void;
}

/** A customer with an account can't buy as a walk-in customer. */
export function WalkInMatchesSheet({ visible, matches, onTakeOver, onClose }: WalkInMatchesSheetProps) {
  // Takes the first active match, even if there are more: of inactive A, active B and active C, B
  // is offered. A missing `isActive` counts as inactive, here and in the list.
  const active = matches.find(({ isActive }) => isActive === true);
  return (
    <BottomSheet
      testID="sheet-walk-in-matches"
      visible={visible}
      title="مشتری ثابت با این شماره موبایل هست"
      onClose={onClose}
      footer={
        <>
          {active && (
            <View style={styles.wide}>
              <AppButton
                testID="btn-walk-in-as-fixed"
                title="ثبت به عنوان مشتری ثابت"
                onPress={() => onTakeOver(active)}
              />
            </View>
          )}
          <AppButton testID="btn-walk-in-cancel" title="انصراف" variant="secondary" onPress={onClose} />
        </>
      }
    >
      <AppText>
        مشتری ثابتی با همین شماره موبایل در سیستم ثبت شده است؛ فروش گذری با این شماره ممکن نیست:
      </AppText>
      {matches.map((buyer, place) => (
        <AppText key={place} variant="heading5">
          {buyerTitle(customerKindOf(buyer), buyer) + (buyer.isActive === true ? '' : ' — غیرفعال')}
        </AppText>
      ))}
      {!active && (
        <InlineMessage tone="danger" text="این مشتری غیرفعال است؛ برای فروش، ابتدا مشتری را فعال کنید." />
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ wide: { flex: 2 } });
