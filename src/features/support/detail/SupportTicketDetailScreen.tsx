/*
 * Shows the support ticket whose id is in the route. Ticket and conversation are read separately,
 * and only the ticket decides whether the page has content. The conversation is passed down as a
 * read, not as data, so its loading or failure doesn't hold back the ticket. Pulling down and the
 * notice about outdated data cover both.
 */
import { isNotFound } from '@/core/server/apiError';
import { allOf } from '@/core/server/read';
import { EmptyState, Screen, ScreenHeader } from '@/design';
import { Answer, OutdatedNotice, useMoves, usePullToRefresh, useRouteParams } from '@/patterns';

import { useSupportConversation, useSupportScope, useSupportTicket } from '../queries';
import { ticketNoLabel, TICKETS_ROUTE } from '../rules';
import { PLAIN_REQUESTER } from './rules';
import { TicketDetail } from './TicketDetail';

export function SupportTicketDetailScreen() {
  const { id } = useRouteParams('id');
  const { goBack } = useMoves();
  const ticket = useSupportTicket(id);
  const conversation = useSupportConversation(id);
  // As long as no scope has been read, the user counts as `PLAIN_REQUESTER`, so the page doesn't
  // wait for it.
  const { data: scope = PLAIN_REQUESTER } = useSupportScope();
  const pull = usePullToRefresh(ticket, conversation);

  // The header is outside `Answer`, so the way back remains while the ticket loads or after it
  // failed. Until the number is known, a general title takes its place.
  return (
    <>
      <ScreenHeader
        testID="header-ticket"
        title={ticket.data ? `درخواست ${ticketNoLabel(ticket.data.ticketNo)}` : 'جزئیات درخواست'}
        subtitle={ticket.data?.title ?? undefined}
        onBack={() => goBack(TICKETS_ROUTE)}
      />
      {/* Stays in view above the reply box: in an outdated conversation, a reply that was sent may be missing. */}
      <OutdatedNotice read={allOf({ ticket, conversation })} />
      <Screen testID="screen-ticket" insetTop={false} {...pull}>
        <Answer
          read={ticket}
          isNoticeAbove
          heights={[140, 220]}
          canRetryForbidden
          failureText="دریافت درخواست انجام نشد."
          renderFailure={error =>
            isNotFound(error) && (
              <EmptyState
                testID="ticket-not-found"
                title="درخواست پیدا نشد"
                description="این درخواست وجود ندارد یا به آن دسترسی ندارید."
              />
            )
          }
        >
          {shown => <TicketDetail ticket={shown} conversation={conversation} scope={scope} />}
        </Answer>
      </Screen>
    </>
  );
}
