/*
 * Tests the rules on three messages, listed oldest first, whose seen flag is true, absent and
 * false.
 */
import { messageCounts, type NotificationMessage, shownMessages, sortNewestFirst } from './rules';

const messages: NotificationMessage[] = [
  { userMessageId: 'old', sendDateTime: '2026-03-01T09:00:00', isSeen: true, isImportant: true },
  { userMessageId: 'new', sendDateTime: '2026-03-02T08:00:00' },
  { userMessageId: 'newest', sendDateTime: '2026-03-02T11:30:00', isSeen: false },
];
const ids = (list: NotificationMessage[]) => list.map(({ userMessageId }) => userMessageId);

test('a message without a flag is unread and unimportant', () => {
  // 'new' and 'newest' make up the 2 unread ones; only 'old' is read.
  expect(messageCounts(messages)).toEqual({ all: 3, unread: 2, read: 1, important: 1 });
  expect(ids(sortNewestFirst(messages))).toEqual(['newest', 'new', 'old']);
});

test('the unread tab keeps a message that was read on this visit, and no other tab changes', () => {
  // Now only 'newest' is unread. 'new' stays in the unread tab because its id was opened, and it
  // appears in the read tab too.
  const afterReading = messages.map(message => ({ ...message, isSeen: message.userMessageId !== 'newest' }));
  expect(ids(shownMessages(afterReading, 'unread', ['new']))).toEqual(['new', 'newest']);
  expect(ids(shownMessages(afterReading, 'read', ['new']))).toEqual(['old', 'new']);
});
