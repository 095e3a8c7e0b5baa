/*
 * Shows up to three badges for a ticket: status, approval and priority. The caller supplies the
 * first two titles, while the third comes with the ticket. A missing or empty title leaves out its
 * badge, and the tone is looked up by id, independently of the title.
 */
import { Badge } from '@/design';
import { Row } from '@/patterns';

import type { TicketHead } from './rules';
import { APPROVAL_TONE, PRIORITY_TONE, STATUS_TONE, toneOf } from './states';

interface TicketBadgesProps {
  ticket: TicketHead;
  statusTitle?: string | null;
  approvalTitle?: string | null;
}

export function TicketBadges({ ticket, statusTitle, approvalTitle }: TicketBadgesProps) {
  const { statusId, approvalStateId, priorityId, priorityTitle } = ticket;
  return (
    <Row canWrap>
      {!!statusTitle && (
        <Badge testID="ticket-status" label={statusTitle} tone={toneOf(STATUS_TONE, statusId)} />
      )}
      {!!approvalTitle && <Badge label={approvalTitle} tone={toneOf(APPROVAL_TONE, approvalStateId)} />}
      {!!priorityTitle && (
        <Badge label={`اولویت: ${priorityTitle}`} tone={toneOf(PRIORITY_TONE, priorityId)} />
      )}
    </Row>
  );
}
