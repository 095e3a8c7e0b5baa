import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton, BottomSheet, InlineMessage, type Tone, useTheme } from '@/design';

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
  /** Why nothing was saved. It stands above the button, so it's seen however long the form is. */
  message?: string;
  messageTone?: Tone;
  onSave: () => void;
  onClose: () => void;
  children: ReactNode;
  testID: string;
  saveTestID: string;
  messageTestID: string;
  /** Gives the sheet a cancel button. */
  cancelTestID?: string;
}

/** A form with its save button. It closes nothing by itself. */
export function FormSheet(props: FormSheetProps) {
  const {
    visible,
    title,
    saveLabel,
    saveAccessibilityLabel,
    busy,
    isLocked = false,
    onSave,
    onClose,
  } = props;
  const {
    message,
    messageTone = 'danger',
    children,
    testID,
    saveTestID,
    messageTestID,
    cancelTestID,
  } = props;
  const { space } = useTheme();
  return (
    <BottomSheet
      visible={visible}
      title={title}
      onClose={() => isLocked || onClose()}
      testID={testID}
      footer={
        <View style={{ gap: space[2] }}>
          {!!message && <InlineMessage tone={messageTone} text={message} testID={messageTestID} />}
          <View style={[styles.buttons, { gap: space[2] }]}>
            <View style={styles.save}>
              <AppButton
                title={saveLabel}
                accessibilityLabel={saveAccessibilityLabel}
                loading={busy}
                disabled={props.canSave === false}
                onPress={onSave}
                testID={saveTestID}
              />
            </View>
            {!!cancelTestID && (
              <View style={styles.cancel}>
                <AppButton
                  title="انصراف"
                  variant="secondary"
                  disabled={isLocked}
                  onPress={onClose}
                  testID={cancelTestID}
                />
              </View>
            )}
          </View>
        </View>
      }
    >
      {children}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  save: { flex: 2 },
  cancel: { flex: 1 },
});
