import type { ConversationProvider, ReplyRequest, StreamChunk } from '@qandor/conversation';

import { textOf as fieldText } from '@/core/server/records';

import { type AssistantCard, cardsOfEvent } from '../conversation/cards';
import { isCartEvent } from '../conversation/cart';
import { ASSISTANT_ID, textOf } from '../conversation/messages';
import { AssistantReplyError, NO_ANSWER } from '../errors';
import type { AssistantCartEvent } from '../payloads';
import { getToolLabel } from '../rules';
import type { AssistantStreamEvent } from './events';
import { streamReply } from './streamReply';

export interface ProviderCallbacks {
  getSessionId: () => string | null;
  /** Returns the photos for the next question, and forgets them. */
  takeAttachmentIds: () => readonly string[];
  onSessionId: (sessionId: string) => void;
  onActivity: (label: string | null) => void;
  onCard: (card: AssistantCard) => void;
  onCartEvent: (event: AssistantCartEvent) => void;
  /** Called before the reply is marked as failed, but not after a stop. */
  onFailure: (error: unknown) => void;
}

/** Streams one reply at a time. Its text goes to the conversation kit, everything else to the callbacks. */
export function createAssistantProvider(callbacks: ProviderCallbacks): ConversationProvider {
  let running: AbortController | null = null;

  async function* streamMessage({ message }: ReplyRequest): AsyncGenerator<StreamChunk> {
    running?.abort();
    const own = (running = new AbortController());
    try {
      const events = streamReply({
        message: textOf(message),
        sessionId: callbacks.getSessionId(),
        attachmentIds: callbacks.takeAttachmentIds(),
        signal: own.signal,
      });
      for await (const event of events) {
        if (event.event === 'done') break;
        const delta = dispatch(event, callbacks);
        if (delta) yield { delta, done: false };
      }
    } catch (error) {
      // On the phone, an abort has no error name of its own, so the signal is checked.
      if (!own.signal.aborted) {
        callbacks.onFailure(error);
        throw error;
      }
    } finally {
      callbacks.onActivity(null);
      if (running === own) running = null;
      // On the phone, only this closes a connection that the service has left open.
      own.abort();
    }
    yield { delta: '', done: true };
  }

  return {
    capabilities: { streaming: true, toolCalls: false, citations: false, attachments: false },
    streamMessage,
    async sendMessage(request) {
      let text = '';
      for await (const { delta } of streamMessage(request)) text += delta;
      return {
        ...request.message,
        participantId: ASSISTANT_ID,
        status: 'complete',
        parts: [{ type: 'text', text }],
      };
    },
    stopGeneration: () => running?.abort(),
  };
}

/** Returns the text that the event adds to the reply. */
function dispatch({ event, data }: AssistantStreamEvent, callbacks: ProviderCallbacks): string {
  if (event === 'error') {
    throw new AssistantReplyError(fieldText(data.message) || NO_ANSWER, fieldText(data.reason) || undefined);
  }
  if (event === 'session') {
    if (data.session_id) callbacks.onSessionId(fieldText(data.session_id));
    return '';
  }
  callbacks.onActivity(event === 'tool' ? getToolLabel(fieldText(data.name)) : null);
  if (event === 'cart' && isCartEvent(data)) callbacks.onCartEvent(data);
  cardsOfEvent(event, data).forEach(card => callbacks.onCard(card));
  return event === 'delta' ? fieldText(data.text) : '';
}
