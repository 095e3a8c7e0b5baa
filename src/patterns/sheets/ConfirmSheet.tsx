import type { ReactNode } from 'react';

import { AppButton, AppText, BottomSheet, InlineMessage } from '@/design';

import { SheetButtons } from './SheetButtons';

interface ConfirmSheetProps {
  visible: boolean;
  title: string;
  /** Stands above the message, as an alert. */
  warning?: string;
  message?: string;
  confirmLabel: string;
  /** What is confirmed can't be taken back. */
  isDanger?: boolean;
  busy?: boolean;
  /** Keeps the sheet from being closed. Pass a change's `isSending`, so that a hanging re-read holds nobody. */
  isLocked?: boolean;
  /** Why the last try failed. */
  failure?: string;
  onConfirm: () => void;
  onClose: () => void;
  /** Below the message. */
  children?: ReactNode;
  testID: string;
  confirmTestID?: string;
  cancelTestID?: string;
}

/** Asks once more. It closes nothing by itself. */
export function ConfirmSheet({
  visible,
  title,
  warning,
  message,
  confirmLabel,
  isDanger = false,
  busy = false,
  isLocked = busy,
  failure,
  onConfirm,
  onClose,
  children,
  testID,
  confirmTestID,
  cancelTestID,
}: ConfirmSheetProps) {
  return (
    <BottomSheet
      visible={visible}
      title={title}
      onClose={() => isLocked || onClose()}
      busy={busy}
      testID={testID}
      footer={
        <SheetButtons message={failure} messageTestID={`${testID}-error`}>
          <AppButton
            title={confirmLabel}
            variant={isDanger ? 'danger' : 'primary'}
            loading={busy}
            onPress={onConfirm}
            testID={confirmTestID ?? `${testID}-confirm`}
          />
          <AppButton
            title="انصراف"
            variant="secondary"
            disabled={isLocked}
            onPress={onClose}
            testID={cancelTestID ?? `${testID}-cancel`}
          />
        </SheetButtons>
      }
    >
      {!!warning && <InlineMessage tone="danger" text={warning} />}
      {!!message && <AppText>{message}</AppText>}
      {children}
    </BottomSheet>
  );
}
