import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton, BottomSheet } from '@/design';

import type { FilterDraft } from './useFilterDraft';

interface FilterSheetProps<Filters> {
  visible: boolean;
  title: string;
  /** From `useFilterDraft`. */
  draft: FilterDraft<Filters>;
  /** A draft with errors isn't applied; its `isTried` says when to show them. */
  hasErrors?: boolean;
  onApply: (filters: Filters) => void;
  /** Applies the empty filters, or only puts them into the draft. */
  onClear: () => void;
  onClose: () => void;
  applyLabel?: string;
  clearLabel?: string;
  /** Where a button is spoken otherwise than it is written. */
  applySpoken?: string;
  clearSpoken?: string;
  children: ReactNode;
  testID: string;
  applyTestID?: string;
  clearTestID?: string;
}

export function FilterSheet<Filters>({
  visible,
  title,
  draft,
  hasErrors = false,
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
}: FilterSheetProps<Filters>) {
  function apply() {
    draft.markTried();
    if (!hasErrors) onApply(draft.filters);
  }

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
              onPress={apply}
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
