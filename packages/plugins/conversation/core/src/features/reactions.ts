import type { ConversationMessage } from '../records';
import { toggleId } from '../toggleId';

/** The message with the participant's reaction added, or taken back when it was there. */
export function toggleReaction(
  message: ConversationMessage,
  emoji: string,
  participantId: string,
): ConversationMessage {
  const reactions = message.reactions ?? [];
  const existing = reactions.find(reaction => reaction.emoji === emoji);
  if (!existing) {
    return { ...message, reactions: [...reactions, { emoji, participantIds: [participantId] }] };
  }

  const participantIds = toggleId(existing.participantIds, participantId);
  return {
    ...message,
    reactions: participantIds.length
      ? reactions.map(reaction => (reaction.emoji === emoji ? { ...reaction, participantIds } : reaction))
      : reactions.filter(reaction => reaction.emoji !== emoji),
  };
}
