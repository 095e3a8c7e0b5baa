/*
 * Produces replies locally, either whole through sendMessage or in pieces through streamMessage.
 * Both take the text from the same reply function, so the joined pieces equal the whole text.
 * Stopping works through a counter shared by the streams of one provider.
 */
import type { ConversationProvider, ReplyRequest, StreamChunk } from '../provider';
import type { MessagePart } from '../records';

export interface MockProviderOptions {
  chunkDelayMs?: number;
  reply?: (request: ReplyRequest) => string;
}

/** A provider without a server. It answers word by word, and repeats the user's text unless `reply` is given. */
export function createMockConversationProvider(options: MockProviderOptions = {}): ConversationProvider {
  const { chunkDelayMs = 30, reply = defaultReply } = options;
  // A counter needs no reset. A flag would have to be cleared for the next stream, which could
  // revive an older one that hadn't yet seen it.
  let stops = 0;

  async function* streamMessage(request: ReplyRequest): AsyncGenerator<StreamChunk> {
    // A generator's body starts at the first request for a chunk, so stops before that moment
    // don't affect this stream.
    const stopsBefore = stops;
    const words = reply(request).split(' ');
    for (const [index, word] of words.entries()) {
      // Checked before the wait, so a stop during the wait still lets that one word through.
      if (stops > stopsBefore) {
        yield { delta: '', done: true };
        return;
      }
      await new Promise(resolve => setTimeout(resolve, chunkDelayMs));
      // The text "a b" gives "a" and then " b" with done set. An empty text still splits into one
      // empty word, so that stream ends properly too.
      yield { delta: index === 0 ? word : ` ${word}`, done: index === words.length - 1 };
    }
  }

  return {
    capabilities: { streaming: true, toolCalls: false, citations: false, attachments: false },
    sendMessage: async request => ({
      id: `mock-${request.message.id}-reply`,
      participantId: 'assistant',
      createdAt: new Date(0).toISOString(),
      status: 'complete',
      parts: [{ type: 'text', text: reply(request) }],
    }),
    streamMessage,
    // A stream doesn't know the id of its reply, so this stops all running streams.
    stopGeneration: () => {
      stops += 1;
    },
  };
}

function defaultReply({ message }: ReplyRequest): string {
  const text = message.parts.map(plainText).filter(Boolean).join(' ');
  return text ? `Echo: ${text}` : 'Hello! How can I help?';
}

function plainText(part: MessagePart): string {
  if (part.type === 'text') return part.text;
  return part.type === 'markdown' ? part.markdown : '';
}
