/*
 * Joins the message query, the selected tab and the marking of messages. The query's data is
 * sorted on each render, and the counts, the unread messages and the rows all derive from that one
 * array. An opened message goes the other way: its id is remembered for this visit, and a mutation
 * marks it as seen in the cached data, from which everything is derived anew.
 */
import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton, AppText, Screen, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { useMarkAllMessagesSeen, useMarkMessageSeen } from './changes';
import { MessageList } from './MessageList';
import { MessageTabs } from './MessageTabs';
import { useMessages } from './queries';
import { filterMessages, messageCounts, type MessageTab, shownMessages, sortNewestFirst } from './rules';

/** Tabs stay mounted, but the content is mounted anew at each visit, which clears the list of opened messages. */
export function NotificationsScreen() {
  const isOpen = useIsFocused();
  return (
    <Screen testID="screen-notifications" insetTop={false} scroll={false}>
      {isOpen && <Visit />}
    </Screen>
  );
}

function Visit() {
  const query = useMessages();
  const markSeen = useMarkMessageSeen();
  const [tab, setTab] = useState<MessageTab>('all');
  const [openedIds, setOpenedIds] = useState<string[]>([]);

  const messages = sortNewestFirst(query.data);
  // Filtering keeps the order, so the first of these is the newest unread message.
  const unread = filterMessages(messages, 'unread');

  // The id is stored once, but the mutation runs on every call: after an error, pressing the
  // message again is the retry that the error text asks for.
  function open(userMessageId: string) {
    if (!openedIds.includes(userMessageId)) setOpenedIds([...openedIds, userMessageId]);
    markSeen.mutate(userMessageId);
  }

  return (
    <>
      <MessageTabs value={tab} counts={messageCounts(messages)} onChange={setTab} />
      {unread.length > 0 && <MarkAllButton />}
      {markSeen.isError && (
        <AppText variant="caption" tone="danger" accessibilityLiveRegion="polite">
          علامت‌گذاری پیام به‌عنوان خوانده‌شده انجام نشد. دوباره تلاش کنید.
        </AppText>
      )}
      <MessageList
        tab={tab}
        messages={shownMessages(messages, tab, openedIds)}
        newestUnreadId={unread[0]?.userMessageId}
        query={query}
        onOpen={open}
      />
    </>
  );
}

/**
 * Mounted only while something is unread. It adds no ids to `openedIds`, so messages marked this
 * way leave the unread tab unless they were opened before.
 */
function MarkAllButton() {
  const { iconSize } = useTheme();
  const markAll = useMarkAllMessagesSeen();
  return (
    <View style={styles.end}>
      <AppButton
        testID="btn-notifications-read-all"
        title="همه خوانده شد"
        variant="secondary"
        icon={tint => <Icon name="check-all" size={iconSize.sm} color={tint} />}
        loading={markAll.isBusy}
        onPress={() => void markAll.run()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ end: { flexDirection: 'row', justifyContent: 'flex-end' } });
