/*
 * Reads the status changes of a ticket and shows them in a card. The function inside `Answer`
 * receives the changes, and gives an empty list a sentence of its own instead of an empty
 * timeline.
 */
import { AppText, Card, StatusHistory } from '@/design';
import { Answer } from '@/patterns';

import { useSupportHistory } from '../queries';
import { toHistoryEntries } from './rules';

export function HistoryCard({ ticketId }: { ticketId: string }) {
  // The hook runs only while the card is mounted, which in `TicketDetail` means while the history
  // tab is open.
  const history = useSupportHistory(ticketId);
  return (
    <Card testID="card-ticket-history" title="تاریخچه وضعیت">
      <Answer
        read={history}
        heights={[120]}
        hasOwnWords
        canRetryForbidden
        failureText="دریافت تاریخچه انجام نشد."
      >
        {changes =>
          changes.length === 0 ? (
            <AppText tone="muted">تغییری ثبت نشده است.</AppText>
          ) : (
            <StatusHistory testID="ticket-history" entries={toHistoryEntries(changes)} showCount />
          )
        }
      </Answer>
    </Card>
  );
}
