/*
 * Lays out a loaded ticket: the summary and the actions stay in view, while the tabs switch
 * between the conversation and the status history. The reply draft is held here, above the tabs,
 * because a look at the history unmounts the reply box.
 */
import { useState } from 'react';

import type { Read } from '@/core/server/read';
import { SegmentedControl } from '@/design';

import type { SupportScope, SupportTicket, TicketConversation } from '../rules';
import { canReply, isCustomerSide } from '../states';
import { TicketActions } from './actions/TicketActions';
import { HistoryCard } from './HistoryCard';
import { ReplyBox } from './ReplyBox';
import { TicketSummary } from './TicketSummary';
import { TicketThread } from './TicketThread';
import { useReply } from './useReply';

/**
 * `as const` keeps the values as literal types, so they fit the type of the `tab` state.
 */
const TABS = [
  { value: 'details', label: 'شرح و گفت‌وگو' },
  { value: 'history', label: 'تاریخچه وضعیت' },
] as const;

interface TicketDetailProps {
  ticket: SupportTicket;
  conversation: Read<TicketConversation>;
  scope: SupportScope;
}

/**
 * If the user may not reply, the reply box stays only as long as the draft isn't empty, and
 * disappears once it is.
 */
export function TicketDetail({ ticket, conversation, scope }: TicketDetailProps) {
  const [tab, setTab] = useState<'details' | 'history'>('details');
  // Called on both tabs; the second argument tells the hook whether the tab with the reply box is
  // open.
  const reply = useReply(ticket.ticketId, tab === 'details');
  // A reply that the user has begun stays, even if the ticket was closed meanwhile.
  const hasReplyBox = (isCustomerSide(scope.kind) && canReply(ticket)) || !reply.isEmpty;

  return (
    <>
      <TicketSummary ticket={ticket} />
      <SegmentedControl
        testID="ticket-tabs"
        accessibilityLabel="بخش‌های درخواست"
        options={TABS}
        value={tab}
        onChange={setTab}
      />
      {tab === 'details' ? (
        <>
          <TicketThread ticket={ticket} conversation={conversation} />
          {hasReplyBox && <ReplyBox reply={reply} />}
        </>
      ) : (
        <HistoryCard ticketId={ticket.ticketId} />
      )}
      <TicketActions ticket={ticket} scope={scope} />
    </>
  );
}
