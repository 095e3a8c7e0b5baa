import type { ConversationMessage } from '@qandor/conversation';

export const USER_ID = 'user';
export const ASSISTANT_ID = 'assistant';

export function textOf({ parts }: ConversationMessage): string {
  return parts.flatMap(part => (part.type === 'text' && part.text ? [part.text] : [])).join('\n');
}

export function restoredId(index: number): string {
  return `history-${index}`;
}

/** The service's number of a restored message; those of the live conversation have none yet. */
export function messageIndexOf(messageId: string): number | undefined {
  const digits = /^history-(\d+)$/.exec(messageId)?.[1];
  return digits === undefined ? undefined : Number(digits);
}

/** The newest failed reply, with the question that led to it. */
export function failedExchangeOf(messages: readonly ConversationMessage[]) {
  const place = messages.findLastIndex(
    ({ participantId, status }) => participantId === ASSISTANT_ID && status === 'error',
  );
  const question = messages[place - 1];
  return question?.participantId === USER_ID ? { question, reply: messages[place] } : null;
}
