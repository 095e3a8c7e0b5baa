import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton, BottomSheet } from '@/design';

interface FilterSheetProps {
  visible: boolean;
  title: string;
  onApply: () => void;
  /** Applies the empty filters, or only puts them into the draft: the caller decides. */
  onClear: () => void;
  onClose: () => void;
  applyLabel?: string;
  clearLabel?: string;
  /** What a screen reader says, if it differs from the button's label. */
  applySpoken?: string;
  clearSpoken?: string;
  children: ReactNode;
  testID: string;
  applyTestID?: string;
  clearTestID?: string;
}

/** Filters with their two buttons. Render it in a `SheetSlot`, which mounts it afresh at each opening. */
export function FilterSheet({
  visible,
  title,
  onApply,
  onClear,
  onClose,
  applyLabel = 'اعمال فیلترها',
  clearLabel = 'پاک کردن',
  applySpoken,
  clearSpoken,
  children,
  testID,
  applyTestID,
  clearTestID,
}: FilterSheetProps) {
  return (
    <BottomSheet
      visible={visible}
      title={title}
      onClose={onClose}
      testID={testID}
      footer={
        <>
          <View style={styles.clear}>
            <AppButton
              title={clearLabel}
              accessibilityLabel={clearSpoken}
              variant="secondary"
              onPress={onClear}
              testID={clearTestID ?? `${testID}-clear`}
            />
          </View>
          <View style={styles.apply}>
            <AppButton
              title={applyLabel}
              accessibilityLabel={applySpoken}
              onPress={onApply}
              testID={applyTestID ?? `${testID}-apply`}
            />
          </View>
        </>
      }
    >
      {children}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ clear: { flex: 2 }, apply: { flex: 3 } });
