/*
 * Renders the card at the head of a ticket: its badges, its title and a short list of facts. Gaps
 * in the data are settled here before the shared parts draw them: a missing status title becomes
 * MISSING, while the approval title is passed on as it is.
 */
import { MISSING } from '@/core/format/money';
import { AppText, Card } from '@/design';
import { Copyable, FactRows } from '@/patterns';

import { type SupportTicket, ticketNoLabel } from '../rules';
import { TicketBadges } from '../TicketBadges';
import { momentText } from './rules';

export function TicketSummary({ ticket }: { ticket: SupportTicket }) {
  // A falsy ticket number is passed on unchanged, so no copy control is built around a number that
  // doesn't exist.
  const number = ticket.ticketNo && <Copyable>{ticketNoLabel(ticket.ticketNo)}</Copyable>;
  return (
    <Card testID="card-ticket-summary">
      <TicketBadges
        ticket={ticket}
        statusTitle={ticket.statusTitle || MISSING}
        approvalTitle={ticket.approvalStateTitle}
      />
      <AppText variant="heading4">{ticket.title}</AppText>
      <FactRows
        facts={[
          { label: 'شماره', value: number },
          { label: 'سیستم', value: ticket.systemName },
          { label: 'دسته', value: ticket.categoryTitle },
          { label: 'تاریخ ثبت', value: momentText(ticket.insertDate) },
        ]}
      />
    </Card>
  );
}
