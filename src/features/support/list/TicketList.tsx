/*
 * Shows the pages of tickets as cards and opens a ticket when its card is pressed. The ticket read
 * comes from the screen, while the titles of the approval states are read here.
 */
import type { RowPage } from '@/core/server/rowPages';
import { EmptyState } from '@/design';
import { PagedList, type PagedRead, useMoves } from '@/patterns';

import { useSupportConstants } from '../queries';
import { SUPPORT_CONSTANT_DOMAINS, type TicketRow, ticketRoute, titlesOf } from '../rules';
import { TicketCard } from './TicketCard';

interface TicketListProps {
  tickets: PagedRead<RowPage<TicketRow>>;
  /** Whether a search or a filter is set. */
  isNarrowed: boolean;
}

export function TicketList({ tickets, isNarrowed }: TicketListProps) {
  const { push } = useMoves();
  // Read once for the whole list and handed to each card. The list doesn't wait for it, so cards
  // can appear before the titles are known.
  const approvalLabels = titlesOf(useSupportConstants(SUPPORT_CONSTANT_DOMAINS.approvalState).data);
  // An empty result has two meanings: nothing matches the search or filter, or there are no
  // tickets yet. Both views share one testID, so only their text tells them apart.
  return (
    <PagedList
      testID="tickets-list"
      read={tickets}
      rowsOf={page => page.rows}
      keyOf={row => row.ticketId}
      renderRow={row => (
        <TicketCard
          row={row}
          approvalLabels={approvalLabels}
          onPress={() => push(ticketRoute(row.ticketId))}
        />
      )}
      onEndReachedThreshold={0.4}
      heights={[110, 110, 110]}
      canRetryForbidden
      failureText="دریافت فهرست درخواست‌ها انجام نشد."
      empty={
        isNarrowed ? (
          <EmptyState testID="tickets-empty" title="درخواستی با این فیلتر پیدا نشد." />
        ) : (
          <EmptyState
            testID="tickets-empty"
            title="هنوز درخواستی ثبت نکرده‌اید"
            description="برای گزارش مشکل یا پرسش، «ثبت درخواست جدید» را بزنید."
          />
        )
      }
    />
  );
}
