import type { ConversationMessage, ConversationSession } from './records';

export interface ProviderCapabilities {
  /** Decides whether a reply is read in pieces or taken whole. */
  streaming: boolean;
  toolCalls: boolean;
  citations: boolean;
  attachments: boolean;
}

export interface ReplyRequest {
  /** As it stood before the message was sent. */
  session: ConversationSession;
  message: ConversationMessage;
}

export interface StreamChunk {
  /** Text to append; may be empty. */
  delta: string;
  /** True on the last chunk only. */
  done: boolean;
}

/** Where replies come from. */
export interface ConversationProvider {
  capabilities: ProviderCapabilities;
  sendMessage: (request: ReplyRequest) => Promise<ConversationMessage>;
  streamMessage: (request: ReplyRequest) => AsyncIterable<StreamChunk>;
  /** Asks for the end of the reply in progress: its stream then ends with a done chunk, or fails. */
  stopGeneration: (messageId: string) => void;
}
