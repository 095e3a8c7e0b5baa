/*
 * Puts the content of a date field into a bottom sheet, with a clear and a confirm button in the
 * footer. It decides nothing about dates: each button calls back to the field, which submits and
 * controls whether the sheet is visible.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '../buttons/AppButton';
import { BottomSheet } from '../sheet/BottomSheet';

interface DateSheetProps {
  visible: boolean;
  title: string;
  /**
   * The single date field turns this off while no day is picked. The range field leaves it at its
   * default.
   */
  confirmable?: boolean;
  onConfirm: () => void;
  onClear: () => void;
  onClose: () => void;
  /** The test id of the field, from which the sheet and its buttons derive theirs. */
  testID: string;
  children: ReactNode;
}

export function DateSheet({
  visible,
  title,
  confirmable = true,
  onConfirm,
  onClear,
  onClose,
  testID,
  children,
}: DateSheetProps) {
  return (
    <BottomSheet
      visible={visible}
      title={title}
      onClose={onClose}
      testID={`${testID}-sheet`}
      footer={
        <>
          <View style={styles.oneShare}>
            <AppButton variant="secondary" title="پاک کردن" onPress={onClear} testID={`${testID}-clear`} />
          </View>
          <View style={styles.twoShares}>
            <AppButton
              title="تأیید"
              disabled={!confirmable}
              onPress={onConfirm}
              testID={`${testID}-confirm`}
            />
          </View>
        </>
      }
    >
      {children}
    </BottomSheet>
  );
}

/**
 * The shares are one to two in favour of confirming. They sit on wrapping views because AppButton
 * takes no style of its own.
 */
const styles = StyleSheet.create({
  oneShare: { flex: 1 },
  twoShares: { flex: 2 },
});
