import type { ConversationMessage } from '@qandor/conversation';
import { type ReactElement, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet } from 'react-native';

import { useTheme } from '@/design';

import { MessageCell, MessageScrollContext, publishingOffset } from '../bubble/messageScroll';
import { Notice } from '../parts/Notice';
import { useFollowing } from './useFollowing';

/** So many messages are drawn at first, and so many more each time the top comes near. */
const STEP = 12;
/** A new message lets go of all but so many. */
const MOST_KEPT = 2 * STEP;
const HOLD_PLACE = { minIndexForVisible: 0 };

interface MessageListProps {
  messages: ConversationMessage[];
  /** What the service is doing for the running answer. */
  activity: string | null;
  renderMessage: (message: ConversationMessage) => ReactElement;
}

/** Draws a conversation from its end backwards. A virtual list finds its end only by drawing all that lies before it. */
export function MessageList({ messages, activity, renderMessage }: MessageListProps) {
  const { space } = useTheme();
  const list = useRef<ScrollView>(null);
  const [scrollY] = useState(() => new Animated.Value(0));
  const lastId = messages.at(-1)?.id;
  const [drawn, setDrawn] = useState({ lastId, count: STEP });
  // Room for a question and its reply, no more: older messages would be drawn just as the user waits for words.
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
  // In line with the answers, beside their avatars.
  activity: { alignSelf: 'flex-end', marginEnd: 52 },
});
