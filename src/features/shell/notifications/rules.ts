/*
 * Decides which messages a tab holds, counts them and sorts them. The functions leave their input
 * unchanged and return new arrays or counts, so they can work directly on cached data.
 */
import { textOf } from '@/core/server/records';

export interface NotificationMessage {
  userMessageId: string;
  title?: string | null;
  message?: string | null;
  /** ISO text, so that sorting it as text sorts it by time. */
  sendDateTime?: string | null;
  isSeen?: boolean;
  isImportant?: boolean;
}

export type MessageTab = 'all' | 'unread' | 'read' | 'important';

/**
 * Comparing with `true` makes a missing flag count as false. Each message is therefore either
 * unread or read, and these two counts add up to `all`, while an important message is also in one
 * of them.
 */
const BELONGS: Record<MessageTab, (message: NotificationMessage) => boolean> = {
  all: () => true,
  unread: ({ isSeen }) => isSeen !== true,
  read: ({ isSeen }) => isSeen === true,
  important: ({ isImportant }) => isImportant === true,
};

export function filterMessages(messages: readonly NotificationMessage[], tab: MessageTab) {
  return messages.filter(BELONGS[tab]);
}

export function countUnread(messages: readonly NotificationMessage[]): number {
  return filterMessages(messages, 'unread').length;
}

export function messageCounts(messages: readonly NotificationMessage[]): Record<MessageTab, number> {
  return {
    all: messages.length,
    unread: countUnread(messages),
    read: filterMessages(messages, 'read').length,
    important: filterMessages(messages, 'important').length,
  };
}

/**
 * The default stands in until the query has data. `sort` works in place, so it gets a copy;
 * otherwise it would reorder the cached list.
 */
export function sortNewestFirst(messages: readonly NotificationMessage[] = []): NotificationMessage[] {
  return [...messages].sort((a, b) => textOf(b.sendDateTime).localeCompare(textOf(a.sendDateTime)));
}

/** The messages of a tab. The unread tab keeps those read on this visit: they would vanish under the finger. */
export function shownMessages(
  messages: readonly NotificationMessage[],
  tab: MessageTab,
  openedIds: readonly string[],
): NotificationMessage[] {
  if (tab !== 'unread') return filterMessages(messages, tab);
  // One pass over the list keeps an opened message at its place among the unread ones.
  return messages.filter(message => BELONGS.unread(message) || openedIds.includes(message.userMessageId));
}
