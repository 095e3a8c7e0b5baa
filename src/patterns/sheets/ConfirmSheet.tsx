import type { ReactNode } from 'react';

import { AppButton, AppText, BottomSheet, InlineMessage } from '@/design';

import type { Progress } from '../change/useChange';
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
  /** What the confirmation starts: the sheet shows how it goes, and stays until the server has answered. */
  change: Progress;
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
