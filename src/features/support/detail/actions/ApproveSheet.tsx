/*
 * Asks the user to confirm the approval of a ticket and sends it. The change object goes to
 * ConfirmSheet and is also what the confirm button runs. Closing after the approval is left to
 * onDone; onConfirm itself doesn't close the sheet.
 */
import { ConfirmSheet } from '@/patterns';

import { type ActionSheetProps, sheetTitle } from './actionSheet';
import { useApproveSupportTicket } from './changes';

export function ApproveSheet({ visible, ticket, onClose }: ActionSheetProps) {
  const approval = useApproveSupportTicket(ticket.ticketId, { onDone: onClose });
  return (
    <ConfirmSheet
      change={approval}
      testID="sheet-ticket-approve"
      visible={visible}
      title={sheetTitle('تأیید درخواست', ticket)}
      message="با تأیید، درخواست به پشتیبانی کوروانتا فرستاده می‌شود و زمان پاسخگویی از همین لحظه شمرده می‌شود."
      confirmLabel="تأیید درخواست"
      onConfirm={() => void approval.run()}
      onClose={onClose}
    />
  );
}
