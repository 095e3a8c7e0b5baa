/*
 * An exchange adds the user's message, then an empty reply as a placeholder, and `receiveReply`
 * changes that placeholder by its id until the provider finishes or fails. The messages live with
 * the caller, reached through `addMessage` and `updateMessage`; the hook itself holds just the
 * streaming flag and a ref to the running reply. Stopping only asks the provider: the exchange is
 * over when its stream or promise settles.
 */
import { useCallback, useRef, useState } from 'react';

import type { ConversationProvider, ReplyRequest } from '../provider';
import type { ConversationMessage, ConversationSession, MessagePart } from '../records';
import { useLatest } from '../useLatest';
import type { ConversationMessages } from './messages';
import type { ConversationTyping } from './typing';

export interface ConversationStreamingOptions {
  provider: ConversationProvider;
  session: ConversationSession;
  userParticipantId: string;
  assistantParticipantId: string;
  addMessage: ConversationMessages['addMessage'];
  updateMessage: ConversationMessages['updateMessage'];
  setTyping?: ConversationTyping['setTyping'];
}

export interface ConversationStreaming {
  isStreaming: boolean;
  /** Resolves when the reply has ended, even if it failed. Don't call it while a reply is streaming. */
  sendMessage: (text: string, extraParts?: MessagePart[]) => Promise<void>;
  stopGeneration: () => void;
}

type ReplyChange = (reply: ConversationMessage) => ConversationMessage;

const REPLY_FAILED = 'Failed to generate a reply.';

/** Sends the user's text to a provider, and shows the reply in the message list while it arrives. */
export function useConversationStreaming(options: ConversationStreamingOptions): ConversationStreaming {
  const [isStreaming, setIsStreaming] = useState(false);
  // Keeps the provider beside the id, so that a stop reaches the one that is producing the reply,
  // even if the options have changed since.
  const replyInProgress = useRef<{ id: string; provider: ConversationProvider }>(null);
  const latest = useLatest(options);

  const sendMessage = useCallback<ConversationStreaming['sendMessage']>(
    async (text, extraParts = []) => {
      // Read once, before the first `await`, so one exchange keeps the same provider and callbacks
      // to its end.
      const { provider, session, userParticipantId, assistantParticipantId } = latest.current;
      const { addMessage, updateMessage, setTyping } = latest.current;
      const message = createMessage('user', userParticipantId, 'complete', text, extraParts);
      addMessage(message);

      const reply = createMessage('assistant', assistantParticipantId, 'streaming');
      replyInProgress.current = { id: reply.id, provider };
      setIsStreaming(true);
      try {
        addMessage(reply);
        setTyping?.(reply.participantId, true);
        await receiveReply(provider, { session, message }, change => updateMessage(reply.id, change));
      } catch (failure) {
        const errorMessage = failure instanceof Error ? failure.message : REPLY_FAILED;
        // Spreading the current reply keeps the text received so far.
        updateMessage(reply.id, current => ({ ...current, status: 'error', errorMessage }));
      } finally {
        // Runs after success and failure alike; otherwise the assistant would seem to type
        // forever.
        setTyping?.(reply.participantId, false);
        replyInProgress.current = null;
        setIsStreaming(false);
      }
    },
    [latest],
  );

  const stopGeneration = useCallback(() => {
    const reply = replyInProgress.current;
    reply?.provider.stopGeneration(reply.id);
  }, []);

  return { isStreaming, sendMessage, stopGeneration };
}

async function receiveReply(
  provider: ConversationProvider,
  request: ReplyRequest,
  updateReply: (change: ReplyChange) => void,
): Promise<void> {
  if (!provider.capabilities.streaming) {
    const whole = await provider.sendMessage(request);
    // The placeholder's `id` comes after the spread and wins over the provider's own, so the
    // message keeps its identity in the list.
    updateReply(({ id }) => ({ ...whole, id, status: 'complete' }));
    return;
  }

  let text = '';
  for await (const { delta, done } of provider.streamMessage(request)) {
    // Each change carries the whole text so far: the deltas `half` and ` an answer` write `half`,
    // then `half an answer`.
    text += delta;
    const parts: MessagePart[] = [{ type: 'text', text }];
    updateReply(reply => ({ ...reply, status: done ? 'complete' : 'streaming', parts }));
    // Returning closes the stream, so that the provider can clean up.
    if (done) return;
  }
  // Reached when the stream ends without a done chunk. The caller's `catch` then marks the reply
  // as an error.
  throw new Error(REPLY_FAILED);
}

/**
 * Shared by all users of this module, so ids don't repeat while it stays loaded: `user-1`,
 * `assistant-2`, `user-3`.
 */
let messageCount = 0;

function nextMessageId(prefix: string): string {
  messageCount += 1;
  return `${prefix}-${messageCount}`;
}

function createMessage(
  idPrefix: string,
  participantId: string,
  status: ConversationMessage['status'],
  text = '',
  extraParts: MessagePart[] = [],
): ConversationMessage {
  return {
    id: nextMessageId(idPrefix),
    participantId,
    createdAt: new Date().toISOString(),
    status,
    parts: [{ type: 'text', text }, ...extraParts],
  };
}
