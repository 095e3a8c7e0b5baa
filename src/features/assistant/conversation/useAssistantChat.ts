/*
 * Runs one assistant conversation for the screen: it joins the message list, the streamed replies,
 * the cards, the cart and the rate limit. A question goes from `send` through the chat line to the
 * streaming hook, whose messages come back into the list. What else a reply brings arrives through
 * the line's callbacks and ends in the cards, the cart or the stored session. Streaming and the
 * countdown both block new questions.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { displayName } from '@/core/format/people';
import { useSession } from '@/core/session/SessionProvider';
import { useShopId } from '@/core/session/useShopId';
import { useConversationMessages } from '@qandor/conversation/messages';
import { useConversationStreaming } from '@qandor/conversation/streaming';

import { AssistantRateLimitError, AssistantUnavailableError } from '../errors';
import { assistantKeys } from '../queries';
import type { AssistantBoot } from './boot';
import { ChatLine } from './ChatLine';
import { ASSISTANT_ID, questionBefore, textOf, USER_ID } from './messages';
import { writeStoredSession } from './storage';
import { useCart } from './useCart';
import { useMessageCards } from './useMessageCards';
import { useRateLimit } from './useRateLimit';

const READ_THE_RECEIPT = 'این رسید را بخوان';

/** One open conversation. `boot` and the user are only read when it mounts: for others, mount it again. */
export function useAssistantChat(boot: AssistantBoot) {
  const { user } = useSession();
  const shopId = useShopId();
  const queryClient = useQueryClient();
  const { messages, addMessage, updateMessage, removeMessage } = useConversationMessages({
    defaultMessages: boot.messages,
  });
  const { addCard, dropCards, ...cards } = useMessageCards(boot.cards);
  const cart = useCart(user?.userId);
  const { retrySeconds, waitFor } = useRateLimit();
  const [activity, setActivity] = useState<string | null>(null);

  // The initializer runs once, so one line serves all renders and its callbacks are those of the
  // first render. They still act on current state, because the card, cart and wait functions
  // update from the latest value instead of the captured one.
  const [line] = useState(
    () =>
      new ChatLine(boot.sessionId, {
        onSessionId: sessionId => void writeStoredSession(user?.userId, sessionId),
        onActivity: setActivity,
        onCard: addCard,
        onCartEvent: cart.apply,
        onFailure: error => {
          // A refusal for 30 seconds makes `retrySeconds` 30, and `canSend` stays false until it
          // is 0.
          if (error instanceof AssistantRateLimitError) waitFor(error.retryAfterSeconds);
          if (error instanceof AssistantUnavailableError) {
            void queryClient.invalidateQueries({ queryKey: assistantKeys.capabilities(shopId) });
          }
        },
      }),
  );

  const participants = [
    { id: USER_ID, kind: 'user', name: user ? displayName(user) : 'شما' },
    { id: ASSISTANT_ID, kind: 'agent', name: 'دستیار هوشمند کوروا' },
  ];
  const { isStreaming, sendMessage, stopGeneration } = useConversationStreaming({
    provider: line.provider,
    session: { id: line.getSessionId() ?? 'new', status: 'active', participants, messages },
    userParticipantId: USER_ID,
    assistantParticipantId: ASSISTANT_ID,
    addMessage: message => {
      // Only an assistant message begins a reply; the user's own message just joins the list.
      if (message.participantId === ASSISTANT_ID) line.beginReply(message.id);
      addMessage(message);
    },
    updateMessage,
  });
  const canSend = !isStreaming && retrySeconds === 0;

  function send(text: string, attachmentIds: readonly string[] = []) {
    // Typed text wins. Blank text with one photo becomes the receipt request, and blank text
    // without photos gives an empty question, which isn't sent.
    const question = text.trim() || (attachmentIds.length > 0 ? READ_THE_RECEIPT : '');
    if (canSend && question) void line.ask(attachmentIds, () => sendMessage(question));
  }

  /** Sends the question of a failed reply again, without its photos. */
  function retry(replyId: string) {
    const question = questionBefore(messages, replyId);
    // Checked before anything is removed, so a retry during streaming or a wait leaves the failed
    // reply in place. Both old messages then go, so that the question doesn't stand there twice.
    if (!canSend || !question) return;
    removeMessage(replyId);
    removeMessage(question.id);
    dropCards(replyId);
    send(textOf(question));
  }

  return {
    ...cards,
    messages,
    cart,
    isStreaming,
    activity: isStreaming ? activity : null,
    retrySeconds,
    canSend,
    getSessionId: line.getSessionId,
    send,
    retry,
    stop: stopGeneration,
  };
}
