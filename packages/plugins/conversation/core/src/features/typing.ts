/*
 * Keeps the ids of the participants who are typing, in a list that the caller may own, and
 * switches each one on or off.
 */
import { useCallback } from 'react';

import type { ChangeMeta } from '../records';
import { toggleId } from '../toggleId';
import { useControllableState } from '../useControllableState';

export interface ConversationTypingOptions {
  typingParticipantIds?: string[];
  defaultTypingParticipantIds?: string[];
  onTypingParticipantIdsChange?: (participantIds: string[], meta?: ChangeMeta) => void;
}

export interface ConversationTyping {
  typingParticipantIds: string[];
  setTyping: (participantId: string, isTyping: boolean) => void;
}

export function useConversationTyping(options: ConversationTypingOptions = {}): ConversationTyping {
  const [typingParticipantIds, setTypingParticipantIds] = useControllableState({
    value: options.typingParticipantIds,
    defaultValue: options.defaultTypingParticipantIds ?? [],
    onChange: options.onTypingParticipantIdsChange,
    warnOnSwitchKey: 'conversation-typing-controlled-switch',
  });

  // `toggleId` flips membership, so it runs only when the list disagrees with `isTyping`. With
  // `['a']`, setting a to true returns the same array, and setting it to false gives `[]`.
  // Repeated calls therefore add no duplicates.
  const setTyping = useCallback(
    (participantId: string, isTyping: boolean) =>
      setTypingParticipantIds(ids =>
        ids.includes(participantId) === isTyping ? ids : toggleId(ids, participantId),
      ),
    [setTypingParticipantIds],
  );

  return { typingParticipantIds, setTyping };
}
