/*
 * Shows what the ticket asks for and the messages about it, as two cards. Both draw on one
 * conversation read: the first card takes the request's attachments from it, and the second hands
 * the whole read to Answer, whose child function renders the messages. The description comes from
 * the ticket itself, so it shows even while the conversation has no data.
 */
import { MISSING } from '@/core/format/money';
import type { Read } from '@/core/server/read';
import { AppText, Card } from '@/design';
import { Answer } from '@/patterns';

import { bodyText } from '../blockDocument';
import type { SupportTicket, TicketConversation } from '../rules';
import { AttachmentChip } from './AttachmentChip';
import { MessageBubble } from './MessageBubble';

interface TicketThreadProps {
  ticket: SupportTicket;
  conversation: Read<TicketConversation>;
}

/** The description of the ticket, and the conversation about it. */
export function TicketThread({ ticket, conversation }: TicketThreadProps) {
  // Without data the list is empty, so the first card shows neither the caption nor a chip; the
  // state of the read is left to Answer in the second card.
  const attachments = conversation.data?.ticketAttachments ?? [];
  return (
    <>
      <Card testID="card-ticket-description" title="شرح درخواست">
        <AppText selectable>{bodyText(ticket) || MISSING}</AppText>
        {attachments.length > 0 && (
          <AppText variant="caption" tone="muted">
            پیوست‌های درخواست
          </AppText>
        )}
        {attachments.map(attachment => (
          <AttachmentChip key={attachment.ticketAttachmentId} attachment={attachment} />
        ))}
      </Card>
      <Card testID="card-ticket-conversation" title="گفت‌وگو">
        <Answer
          read={conversation}
          isNoticeAbove
          heights={[80]}
          hasOwnWords
          canRetryForbidden
          failureText="دریافت گفت‌وگو انجام نشد."
        >
          {({ messages }) =>
            messages.length === 0 ? (
              <AppText tone="muted">هنوز پیامی رد و بدل نشده است.</AppText>
            ) : (
              messages.map(message => <MessageBubble key={message.ticketMessageId} message={message} />)
            )
          }
        </Answer>
      </Card>
    </>
  );
}
