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
  /** The change that saving starts. The sheet shows its progress. */
  change: Progress;
  /** Why nothing was sent. Shown instead of the change's message. */
  problem?: string | null | false;
  problemTone?: Tone;
  /** By default, the user can't close the sheet until the server has answered. */
  isLocked?: boolean;
  onSave: () => void;
  onClose: () => void;
  children: ReactNode;
  testID: string;
  saveTestID: string;
  failureTestID: string;
  /** If given, the sheet has a cancel button. */
  cancelTestID?: string;
}

/** A form with its save button. The caller has to close the sheet. */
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
