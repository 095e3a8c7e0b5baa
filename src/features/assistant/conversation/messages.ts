/*
 * Reads text, indexes and questions from conversation messages; messageIndexOf parses the ids that
 * restoredId builds, so the two must change together.
 */
import type { ConversationMessage } from '@qandor/conversation';

export const USER_ID = 'user';
export const ASSISTANT_ID = 'assistant';

export function textOf({ parts }: ConversationMessage): string {
  // Parts without text are skipped, so they leave no blank lines.
  return parts.flatMap(part => (part.type === 'text' && part.text ? [part.text] : [])).join('\n');
}

export function restoredId(index: number): string {
  return `history-${index}`;
}

/** The service's index of a restored message. New messages have none yet. */
export function messageIndexOf(messageId: string): number | undefined {
  const digits = /^history-(\d+)$/.exec(messageId)?.[1];
  return digits === undefined ? undefined : Number(digits);
}

export function questionBefore(
  messages: readonly ConversationMessage[],
  replyId: string,
): ConversationMessage | null {
  // An unknown id gives -1 - 1 = -2 and the first message gives -1. Neither is a place in the
  // list, so the result is null.
  const question = messages[messages.findIndex(({ id }) => id === replyId) - 1];
  return question?.participantId === USER_ID ? question : null;
}
