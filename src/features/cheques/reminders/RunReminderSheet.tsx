/*
 * Runs the reminder job from a sheet, as a preview or for real. The checkbox chooses the mode, the
 * button starts the job with it, and the answer comes back through onDone as a message under the
 * checkbox. While a request is being sent, neither the sheet nor its second button can close it,
 * so the user doesn't miss the result.
 */
import { useState } from 'react';

import { AppButton, AppText, BottomSheet, CheckRow, InlineMessage } from '@/design';

import { useRunReminders } from '../changes';
import { type RunResultMessage, runResultMessageOf, SMS_DISABLED_TEXT } from './rules';

interface RunReminderSheetProps {
  visible: boolean;
  isSmsOff: boolean;
  onClose: () => void;
}

export function RunReminderSheet({ visible, isSmsOff, onClose }: RunReminderSheetProps) {
  // Starts as a preview, so a real run takes a deliberate step: the user has to clear the checkbox
  // first.
  const [isPreview, setIsPreview] = useState(true);
  // Null until a run has answered. After that, the second button reads "close" instead of
  // "cancel".
  const [result, setResult] = useState<RunResultMessage | null>(null);
  // The message uses the dryRun that comes with the answer, not isPreview, since the checkbox may
  // have changed after the run began.
  const job = useRunReminders({ onDone: (answer, dryRun) => setResult(runResultMessageOf(answer, dryRun)) });

  return (
    <BottomSheet
      visible={visible}
      title="اجرای یادآور سررسید"
      onClose={() => job.isSending || onClose()}
      busy={job.isBusy}
      testID="sheet-run-reminders"
      footer={
        <>
          <AppButton
            testID="btn-run-reminders-submit"
            title={isPreview ? 'پیش‌نمایش' : 'اجرا'}
            accessibilityLabel={isPreview ? 'پیش‌نمایش یادآور سررسید' : 'اجرای واقعی یادآور سررسید'}
            loading={job.isBusy}
            onPress={() => void job.run(isPreview)}
          />
          <AppButton
            testID="btn-run-reminders-close"
            title={result ? 'بستن' : 'انصراف'}
            variant="secondary"
            disabled={job.isSending}
            onPress={onClose}
          />
        </>
      }
    >
      <AppText>سامانه هر روز ساعت ۸ صبح خودکار اجرا می‌کند. اینجا می‌توانید زودتر اجرا کنید.</AppText>
      <AppText variant="caption" tone="muted">
        هر قلم بدهی در هر پله شدت فقط یک بار یادآوری می‌شود، پس اجرای دوباره یادآور تکراری نمی‌سازد.
      </AppText>
      {isSmsOff && <InlineMessage tone="warning" text={SMS_DISABLED_TEXT} testID="run-reminders-sms-off" />}
      <CheckRow
        testID="check-run-reminders-dry"
        label="فقط پیش‌نمایش (چیزی فرستاده نمی‌شود)"
        checked={isPreview}
        onChange={setIsPreview}
      />
      {result && (
        <InlineMessage tone={result.tone} text={result.text} testID={`run-result-${result.outcome}`} />
      )}
      {!!job.message && <InlineMessage tone="danger" text={job.message} testID="run-reminders-error" />}
    </BottomSheet>
  );
}
