import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton, BottomSheet, type Tone } from '@/design';

import type { Progress } from '../change/useChange';
import { SheetButtons } from './SheetButtons';

interface FormSheetProps {
  visible: boolean;
  title: string;
  saveLabel: string;
  saveAccessibilityLabel?: string;
  /** False disables the save button. */
  canSave?: boolean;
  /** What saving starts: the sheet shows how it goes. */
  change: Progress;
  /** Why nothing was sent; it takes the place of the change's message. */
  problem?: string | null | false;
  problemTone?: Tone;
  /** Of itself, the sheet stays until the server has answered. */
  isLocked?: boolean;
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
  change,
  problem,
  problemTone,
  isLocked = change.isSending,
  onSave,
  onClose,
  children,
  testID,
  saveTestID,
  cancelTestID,
  failureTestID,
}: FormSheetProps) {
  return (
    <BottomSheet
      visible={visible}
      title={title}
      onClose={() => isLocked || onClose()}
      busy={change.isBusy}
      testID={testID}
      footer={
        <SheetButtons
          message={problem || change.message}
          messageTone={problem ? problemTone : 'danger'}
          messageTestID={failureTestID}
        >
          <View style={styles.save}>
            <AppButton
              title={saveLabel}
              accessibilityLabel={saveAccessibilityLabel}
              loading={change.isBusy}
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
