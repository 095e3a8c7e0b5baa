import { type Change, ConfirmSheet } from '@/patterns';

interface RemovalSheetProps {
  visible: boolean;
  /** What goes. */
  noun: string;
  question?: string;
  removal: Pick<Change<unknown>, 'isBusy' | 'isSending' | 'message'>;
  onConfirm: () => void;
  onClose: () => void;
  testID: string;
}

export function RemovalSheet({ noun, question, removal, ...sheet }: RemovalSheetProps) {
  return (
    <ConfirmSheet
      {...sheet}
      title={`حذف ${noun}`}
      message={question ?? `${noun} حذف شود؟`}
      confirmLabel="حذف"
      isDanger
      busy={removal.isBusy}
      isLocked={removal.isSending}
      failure={removal.message}
    />
  );
}
