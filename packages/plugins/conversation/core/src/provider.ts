import type { ConversationMessage, ConversationSession } from './records';

export interface ProviderCapabilities {
  /** Whether replies are read in pieces, or as a whole. */
  streaming: boolean;
  toolCalls: boolean;
  citations: boolean;
  attachments: boolean;
}

export interface ReplyRequest {
  /** The session before the message was sent. */
  session: ConversationSession;
  message: ConversationMessage;
}

export interface StreamChunk {
  /** Text to append; may be empty. */
  delta: string;
  /** True on the last chunk only. */
  done: boolean;
}

export interface ConversationProvider {
  capabilities: ProviderCapabilities;
  sendMessage: (request: ReplyRequest) => Promise<ConversationMessage>;
  streamMessage: (request: ReplyRequest) => AsyncIterable<StreamChunk>;
  /** Asks the provider to end the current reply. Its stream then ends with a done chunk, or fails. */
  stopGeneration: (messageId: string) => void;
}
