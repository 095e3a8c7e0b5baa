import type { ConversationMessage } from '@qandor/conversation';
import { type ReactElement, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet } from 'react-native';

import { useTheme } from '@/design';

import { MessageCell, MessageScrollContext, publishingOffset } from '../bubble/messageScroll';
import { Notice } from '../parts/Notice';
import { useFollowing } from './useFollowing';

/** This many messages are rendered at first, and this many more whenever the user scrolls near the top. */
const STEP = 12;
/** After a new message, at most this many stay rendered. */
const MOST_KEPT = 2 * STEP;
const HOLD_PLACE = { minIndexForVisible: 0 };

interface MessageListProps {
  messages: ConversationMessage[];
  /** What the service is doing for the current answer. */
  activity: string | null;
  renderMessage: (message: ConversationMessage) => ReactElement;
}

/** Renders a conversation from its end backwards. A virtual list would have to render all messages to find its end. */
export function MessageList({ messages, activity, renderMessage }: MessageListProps) {
  const { space } = useTheme();
  const list = useRef<ScrollView>(null);
  const [scrollY] = useState(() => new Animated.Value(0));
  const lastId = messages.at(-1)?.id;
  const [drawn, setDrawn] = useState({ lastId, count: STEP });
  // Adds only a question and its reply: older messages would slow the phone down while the user waits for the answer.
  if (drawn.lastId !== lastId) setDrawn({ lastId, count: Math.min(drawn.count + 2, MOST_KEPT) });

  const { onScroll, ...following } = useFollowing(list, {
    lastId,
    onNearTop:
      drawn.count < messages.length ? () => setDrawn({ lastId, count: drawn.count + STEP }) : undefined,
  });

  return (
    <MessageScrollContext value={scrollY}>
      <Animated.ScrollView
        ref={list}
        testID="assistant-messages"
        {...following}
        onScroll={publishingOffset(scrollY, onScroll)}
        scrollEventThrottle={16}
        maintainVisibleContentPosition={HOLD_PLACE}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={{ padding: space[2] }}
      >
        {messages.slice(-drawn.count).map(message => (
          <MessageCell key={message.id}>{renderMessage(message)}</MessageCell>
        ))}
        <Notice text={activity} style={styles.activity} testID="assistant-activity" />
      </Animated.ScrollView>
    </MessageScrollContext>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // Aligned with the answers, which stand beside their avatars.
  activity: { alignSelf: 'flex-end', marginEnd: 52 },
});
