/*
 * Renders the given messages as a list of cards and reports an opened one by its id. It neither
 * filters nor sorts: the rows must arrive ready for the tab, which is used here only to choose the
 * text of the empty list.
 */
import { EmptyState } from '@/design';
import { RowList } from '@/patterns';

import { MessageCard } from './MessageCard';
import type { useMessages } from './queries';
import type { MessageTab, NotificationMessage } from './rules';

/**
 * As a `Record` over the tabs, this fails to compile if a tab has no text.
 */
const EMPTY_TITLES: Record<MessageTab, string> = {
  all: 'اعلانی ندارید',
  unread: 'پیام خوانده‌نشده‌ای ندارید',
  read: 'پیام خوانده‌شده‌ای ندارید',
  important: 'پیام مهمی ندارید',
};

interface MessageListProps {
  tab: MessageTab;
  messages: NotificationMessage[];
  /**
   * Undefined if nothing is unread; no id equals that, so no card is highlighted.
   */
  newestUnreadId?: string;
  query: ReturnType<typeof useMessages>;
  onOpen: (userMessageId: string) => void;
}

export function MessageList({ tab, messages, newestUnreadId, query, onOpen }: MessageListProps) {
  return (
    <RowList
      testID="notifications-list"
      read={query}
      rows={messages}
      keyOf={({ userMessageId }) => userMessageId}
      renderRow={message => (
        <MessageCard
          message={message}
          highlighted={message.userMessageId === newestUnreadId}
          onOpen={() => onOpen(message.userMessageId)}
        />
      )}
      empty={<EmptyState testID="notifications-empty" title={EMPTY_TITLES[tab]} />}
      heights={[84, 84]}
      failureText="دریافت اعلان‌ها با خطا مواجه شد."
      scrollTopTestID="notifications-scroll-top"
    />
  );
}
