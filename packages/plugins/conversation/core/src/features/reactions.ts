/*
 * Keeps one entry for each emoji with the ids of those who chose it, and returns a new message
 * instead of changing the given one.
 */
import type { ConversationMessage } from '../records';
import { toggleId } from '../toggleId';

/** Adds the participant's reaction to the message, or removes it if it is there. */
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

  // From ['p'], toggling 'q' gives ['p', 'q'], and the entry keeps its place. Toggling 'p' gives
  // an empty list, and the entry is removed.
  const participantIds = toggleId(existing.participantIds, participantId);
  return {
    ...message,
    reactions: participantIds.length
      ? reactions.map(reaction => (reaction.emoji === emoji ? { ...reaction, participantIds } : reaction))
      : reactions.filter(reaction => reaction.emoji !== emoji),
  };
}
