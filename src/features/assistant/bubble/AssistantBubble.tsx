/*
 * Draws one message of the conversation: a side block and, next to it, the user's words or the
 * assistant's reply. A reply stacks the answer, its cards, shortcut replies, feedback buttons and
 * an error with a retry button; the message's `status` and text decide on most of them. Presses
 * leave through `actions`, `onFeedback` and `onRetry`, and what they change comes back as props.
 */
import type { ConversationMessage } from '@qandor/conversation';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatTime } from '@/core/format/dates';
import { AppButton, InlineMessage, useTheme } from '@/design';
import { ErrorBoundary, Row } from '@/patterns';

import type { AssistantCard } from '../conversation/cards';
import { ASSISTANT_ID, textOf } from '../conversation/messages';
import { NO_ANSWER } from '../errors';
import { FeedbackButtons } from '../feedback/FeedbackButtons';
import type { Feedback } from '../feedback/useFeedback';
import { shortcutRepliesFor } from '../products/quickCommands';
import { AnswerBubble } from './AnswerBubble';
import { isGuardMessage } from './answerText';
import type { CardActions } from './cardActions';
import { MessageCard } from './MessageCard';
import { SideBlock } from './SideBlock';
import { UserBubble } from './UserBubble';

interface AssistantBubbleProps {
  message: ConversationMessage;
  cards?: readonly AssistantCard[];
  /** Only the last answer offers shortcut replies. */
  isLast: boolean;
  /**
   * Holds values as well as callbacks, such as `canCommand` and the decisions on confirm cards.
   * The memo compares it by identity, so a new object on each render of the list would render each
   * bubble again.
   */
  actions: CardActions;
  feedback: Feedback | null;
  /**
   * Gets the message's id, so one function can serve all bubbles and the memo still holds.
   */
  onFeedback: (messageId: string, feedback: Feedback | null) => void;
  /** Sends the question of a failed reply again. */
  onRetry?: (messageId: string) => void;
}

/** A message with everything below it. It is memoised, since each new word of a reply renders the list again. */
export const AssistantBubble = memo(function AssistantBubble(props: AssistantBubbleProps) {
  const { id, participantId, status, createdAt } = props.message;
  const { space } = useTheme();
  // Any author other than the assistant is shown as the user.
  const isUsers = participantId !== ASSISTANT_ID;
  const text = textOf(props.message);

  return (
    <View
      role="group"
      accessibilityLabel={`${isUsers ? 'شما' : 'دستیار'}: ${text || 'در حال نوشتن'}`}
      testID={`assistant-message-${id}`}
      style={[isUsers ? styles.usersRow : styles.assistantsRow, { gap: space[1], paddingVertical: space[2] }]}
    >
      <SideBlock
        messageId={id}
        isUsers={isUsers}
        time={status === 'streaming' ? '' : formatTime(createdAt)}
      />
      <View style={[styles.content, { gap: space[2] }]}>
        {isUsers ? <UserBubble text={text} /> : <Reply {...props} text={text} />}
      </View>
    </View>
  );
});

/**
 * A streaming reply without text gets only the bubble with its ellipsis and any cards. A failed
 * one without text gets no bubble, but its cards and the error. A complete one with text gets the
 * bubble, the cards and, unless the guard stopped it, the feedback buttons.
 */
function Reply({
  message,
  text,
  cards = [],
  isLast,
  actions,
  feedback,
  onFeedback,
  onRetry,
}: AssistantBubbleProps & { text: string }) {
  const { id, status, errorMessage } = message;
  const { space } = useTheme();
  const isComplete = status === 'complete';
  // Takes away the feedback buttons and turns the error's tone from danger to warning. It has no
  // effect on the retry button.
  const isStoppedByGuard = isGuardMessage(errorMessage);
  // While commands can't be sent, the shortcuts disappear, but the retry button stays and is only
  // disabled.
  const replies = isLast && isComplete && actions.canCommand ? shortcutRepliesFor(text) : [];
  // A retry would remove the card that shows what was written, and could write it a second time.
  const isWritten = cards.some(
    card =>
      (card.kind === 'note' && card.cart) ||
      (card.kind === 'confirm' &&
        (actions.confirmDecisions[card.confirm.action_id] || actions.confirmDoubts[card.confirm.action_id])),
  );

  // `MessageCard` sends a card's index back with its actions, so the cards must not be filtered or
  // sorted here: the index would then name another card.
  return (
    <>
      {(text !== '' || status === 'streaming') && (
        // While an answer grows, a screen reader would start it again with each new word.
        <AnswerBubble messageId={id} text={text} isNews={isLast && isComplete} />
      )}
      {cards.map((card, index) => (
        <ErrorBoundary
          key={index}
          subject={card}
          render={each => <MessageCard card={each} messageId={id} index={index} actions={actions} />}
        />
      ))}
      {replies.length > 0 && (
        <Row canWrap style={styles.replies}>
          {replies.map(reply => (
            <AppButton
              key={reply.label}
              title={reply.label}
              variant="secondary"
              onPress={() => actions.onCommand(reply.text)}
              testID={`assistant-reply-${reply.label}`}
            />
          ))}
        </Row>
      )}
      {isComplete && text !== '' && !isStoppedByGuard && (
        <FeedbackButtons
          value={feedback?.rating ?? null}
          onChange={next => onFeedback(id, next)}
          testID={`assistant-feedback-${id}`}
        />
      )}
      {status === 'error' && (
        <View style={{ gap: space[2] }}>
          <InlineMessage
            text={errorMessage || NO_ANSWER}
            tone={isStoppedByGuard ? 'warning' : 'danger'}
            testID="assistant-error"
          />
          {onRetry && !isWritten && (
            <AppButton
              title="تلاش دوباره"
              variant="secondary"
              disabled={!actions.canCommand}
              onPress={() => onRetry(id)}
              testID="btn-assistant-retry"
            />
          )}
        </View>
      )}
    </>
  );
}

/**
 * The side block comes first in both rows, and `row-reverse` moves it to the other side for the
 * assistant. `minWidth: 0` lets the content get narrower than what it holds, so that a wide table
 * doesn't push the side block away.
 */
const styles = StyleSheet.create({
  usersRow: { flexDirection: 'row', alignItems: 'flex-start' },
  assistantsRow: { flexDirection: 'row-reverse', alignItems: 'flex-start' },
  content: { flex: 1, minWidth: 0 },
  replies: { justifyContent: 'flex-end' },
});
