/*
 * Asks for a reason and cancels the ticket. Cancelling has no call of its own: it's the general
 * status change with the status fixed to cancelled and the reason sent as its note. ReasonSheet
 * calls back only with text that passes cancelReasonProblem, so a blank reason isn't sent.
 */
import { SUPPORT_STATUS_ID } from '../../states';
import { cancelReasonProblem } from '../rules';
import { type ActionSheetProps, sheetTitle } from './actionSheet';
import { useChangeSupportTicketStatus } from './changes';
import { ReasonSheet } from './ReasonSheet';

export function CancelSheet({ visible, ticket, onClose }: ActionSheetProps) {
  const change = useChangeSupportTicketStatus(ticket.ticketId, { onDone: onClose });
  return (
    <ReasonSheet
      change={change}
      isDanger
      testID="sheet-ticket-cancel"
      visible={visible}
      title={sheetTitle('لغو درخواست', ticket)}
      message="علت لغو در سابقهٔ درخواست می‌ماند."
      label="علت لغو"
      check={cancelReasonProblem}
      confirmLabel="لغو درخواست"
      onConfirm={note => void change.run({ statusId: SUPPORT_STATUS_ID.cancelled, note })}
      onClose={onClose}
    />
  );
}
