import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton, BottomSheet, type Tone } from '@/design';

import { SheetButtons } from './SheetButtons';

interface FormSheetProps {
  visible: boolean;
  title: string;
  saveLabel: string;
  saveAccessibilityLabel?: string;
  /** False disables the save button. */
  canSave?: boolean;
  busy: boolean;
  /** Keeps the sheet from being closed. Pass a change's `isSending`. */
  isLocked?: boolean;
  /** Why nothing was saved. */
  failure?: string;
  failureTone?: Tone;
  onSave: () => void;
  onClose: () => void;
  children: ReactNode;
  testID: string;
  saveTestID: string;
  failureTestID: string;
  /** Gives the sheet a cancel button. */
  cancelTestID?: string;
}

/** A form with its save button. It closes nothing by itself. */
export function FormSheet({
  visible,
  title,
  saveLabel,
  saveAccessibilityLabel,
  canSave = true,
  busy,
  isLocked = false,
  onSave,
  onClose,
  children,
  testID,
  saveTestID,
  cancelTestID,
  failure,
  failureTone,
  failureTestID,
}: FormSheetProps) {
  return (
    <BottomSheet
      visible={visible}
      title={title}
      onClose={() => isLocked || onClose()}
      busy={busy}
      testID={testID}
      footer={
        <SheetButtons message={failure} messageTone={failureTone} messageTestID={failureTestID}>
          <View style={styles.save}>
            <AppButton
              title={saveLabel}
              accessibilityLabel={saveAccessibilityLabel}
              loading={busy}
              disabled={!canSave}
              onPress={onSave}
              testID={saveTestID}
            />
          </View>
          {!!cancelTestID && (
            <AppButton
              title="انصراف"
              variant="secondary"
              disabled={isLocked}
              onPress={onClose}
              testID={cancelTestID}
            />
          )}
        </SheetButtons>
      }
    >
      {children}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ save: { flex: 2 } });
