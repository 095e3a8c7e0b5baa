import { useRef, useState } from 'react';
import { FlatList } from 'react-native';

import { errorText } from '@/core/apiError';
import { useReadError } from '@/core/useReadError';
import { EmptyState, ErrorState, ScrollToTopButton, Skeleton, useScrollToTop, useTheme } from '@/design';
import { CellGap } from '@/features/lists/CellGap';

import { MessageCard } from './MessageCard';
import type { useMessages } from './queries';
import type { MessageTab, NotificationMessage } from './rules';

const EMPTY_TITLES: Record<MessageTab, string> = {
  all: 'اعلانی ندارید',
  unread: 'پیام خوانده‌نشده‌ای ندارید',
  read: 'پیام خوانده‌شده‌ای ندارید',
  important: 'پیام مهمی ندارید',
};

interface MessageListProps {
  tab: MessageTab;
  messages: NotificationMessage[];
  newestUnreadId?: string;
  query: ReturnType<typeof useMessages>;
  onOpen: (userMessageId: string) => void;
}

export function MessageList({ tab, messages, newestUnreadId, query, onOpen }: MessageListProps) {
  const { space } = useTheme();
  const readError = useReadError(query);
  const list = useRef<FlatList>(null);
  const { visible, onScroll } = useScrollToTop();
  // The list is also read every minute and after each tap, which is nothing to show a spinner for.
  const [isPulled, setIsPulled] = useState(false);

  function pull() {
    setIsPulled(true);
    void query.refetch().then(() => setIsPulled(false));
  }

  if (readError && !query.data?.length) {
    return (
      <ErrorState
        message={errorText(readError, 'دریافت اعلان‌ها با خطا مواجه شد.')}
        retrying={query.isFetching}
        onRetry={() => void query.refetch()}
      />
    );
  }
  if (query.isPending) {
    return (
      <>
        <Skeleton height={84} />
        <Skeleton height={84} />
      </>
    );
  }
  return (
    <>
      <FlatList
        ref={list}
        testID="notifications-list"
        data={messages}
        keyExtractor={({ userMessageId }) => userMessageId}
        renderItem={({ item }) => (
          <MessageCard
            message={item}
            highlighted={item.userMessageId === newestUnreadId}
            onOpen={() => onOpen(item.userMessageId)}
          />
        )}
        ListEmptyComponent={<EmptyState testID="notifications-empty" title={EMPTY_TITLES[tab]} />}
        ItemSeparatorComponent={CellGap}
        contentContainerStyle={{ paddingBottom: space[4] }}
        refreshing={isPulled && query.isFetching}
        onRefresh={pull}
        onScroll={onScroll}
        scrollEventThrottle={100}
      />
      <ScrollToTopButton
        testID="notifications-scroll-top"
        visible={visible}
        onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
      />
    </>
  );
}
