/*
 * Asks the user to confirm that a draft should be sent as a request, and submits it. The sheet is
 * closed through onDone after the submission, or through onClose if the user backs out.
 */
import { ConfirmSheet } from '@/patterns';

import { type ActionSheetProps, sheetTitle } from './actionSheet';
import { useSubmitSupportDraft } from './changes';

export function SubmitDraftSheet({ visible, ticket, onClose }: ActionSheetProps) {
  const submission = useSubmitSupportDraft(ticket.ticketId, { onDone: onClose });
  return (
    <ConfirmSheet
      change={submission}
      testID="sheet-draft-submit"
      visible={visible}
      title={sheetTitle('ارسال پیش‌نویس', ticket)}
      message="پیش‌نویس به‌عنوان درخواست ثبت می‌شود."
      confirmLabel="ارسال"
      onConfirm={() => void submission.run()}
      onClose={onClose}
    />
  );
}
