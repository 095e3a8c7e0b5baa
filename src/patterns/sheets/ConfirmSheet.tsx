import type { ReactNode } from 'react';

import { AppButton, AppText, BottomSheet, InlineMessage } from '@/design';

import type { Progress } from '../change/useChange';
import { SheetButtons } from './SheetButtons';

interface ConfirmSheetProps {
  visible: boolean;
  title: string;
  /** Shown above the message, as an alert. */
  warning?: string;
  message?: string;
  confirmLabel: string;
  /** For an action that can't be undone. */
  isDanger?: boolean;
  /** The change to confirm. The sheet shows its progress, and can't be closed until the server has answered. */
  change: Progress;
  onConfirm: () => void;
  onClose: () => void;
  /** Shown below the message. */
  children?: ReactNode;
  testID: string;
  confirmTestID?: string;
  cancelTestID?: string;
}

/** Asks the user to confirm an action. The caller has to close the sheet. */
export function ConfirmSheet({
  visible,
  title,
  warning,
  message,
  confirmLabel,
  isDanger = false,
  change,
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
      onClose={() => change.isSending || onClose()}
      busy={change.isBusy}
      testID={testID}
      footer={
        <SheetButtons message={change.message} messageTestID={`${testID}-error`}>
          <AppButton
            title={confirmLabel}
            variant={isDanger ? 'danger' : 'primary'}
            loading={change.isBusy}
            onPress={onConfirm}
            testID={confirmTestID ?? `${testID}-confirm`}
          />
          <AppButton
            title="انصراف"
            variant="secondary"
            disabled={change.isSending}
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
