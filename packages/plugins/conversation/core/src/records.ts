export interface ConversationParticipant {
  id: string;
  kind: string;
  name: string;
}

export interface TextPart {
  type: 'text';
  text: string;
}

export interface MarkdownPart {
  type: 'markdown';
  markdown: string;
}

export interface AttachmentPart {
  type: 'attachment';
  attachmentId: string;
  fileName: string;
  mimeType: string;
  sizeBytes: number;
  url?: string;
}

export type MessagePart = TextPart | MarkdownPart | AttachmentPart;

export interface MessageReaction {
  emoji: string;
  /** In the order in which they reacted. */
  participantIds: string[];
}

export type MessageStatus = 'complete' | 'streaming' | 'error';

export interface ConversationMessage {
  id: string;
  participantId: string;
  /** ISO 8601. */
  createdAt: string;
  status: MessageStatus;
  parts: MessagePart[];
  errorMessage?: string;
  reactions?: MessageReaction[];
}

export interface ConversationSession {
  id: string;
  status: string;
  participants: ConversationParticipant[];
  messages: ConversationMessage[];
}

/** Tells a change callback why the value has changed. Callers may use source names of their own. */
export interface ChangeMeta {
  source: string;
  messageId?: string;
}
