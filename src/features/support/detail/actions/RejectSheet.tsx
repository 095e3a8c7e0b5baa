/*
 * Asks for a reason and rejects the ticket with it. The length rule in rejectReasonProblem is
 * applied by ReasonSheet before it calls back, so the reason that reaches the change is already
 * trimmed and within the limits.
 */
import { rejectReasonProblem } from '../rules';
import { type ActionSheetProps, sheetTitle } from './actionSheet';
import { useRejectSupportTicket } from './changes';
import { ReasonSheet } from './ReasonSheet';

export function RejectSheet({ visible, ticket, onClose }: ActionSheetProps) {
  const rejection = useRejectSupportTicket(ticket.ticketId, { onDone: onClose });
  return (
    <ReasonSheet
      change={rejection}
      testID="sheet-ticket-reject"
      visible={visible}
      title={sheetTitle('عدم تایید درخواست', ticket)}
      message="درخواست به پشتیبانی فرستاده نمی‌شود و علت برای ثبت‌کننده نمایش داده می‌شود."
      label="علت عدم تایید"
      check={rejectReasonProblem}
      confirmLabel="عدم تایید"
      onConfirm={reason => void rejection.run(reason)}
      onClose={onClose}
    />
  );
}
