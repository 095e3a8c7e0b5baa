/*
 * Keeps the participants of a conversation through useControllableState, with changes built from
 * the current list. Lookup takes another path: it reads the rendered list through a ref, so its
 * callback doesn't have to change along with the list.
 */
import { useCallback } from 'react';

import type { ChangeMeta, ConversationParticipant } from '../records';
import { useControllableState } from '../useControllableState';
import { useLatest } from '../useLatest';

export interface ConversationParticipantsOptions {
  participants?: ConversationParticipant[];
  defaultParticipants?: ConversationParticipant[];
  onParticipantsChange?: (participants: ConversationParticipant[], meta?: ChangeMeta) => void;
}

export interface ConversationParticipants {
  participants: ConversationParticipant[];
  addParticipant: (participant: ConversationParticipant) => void;
  removeParticipant: (participantId: string) => void;
  /** Searches the list of the latest render. */
  getParticipant: (participantId: string) => ConversationParticipant | undefined;
}

export function useConversationParticipants(
  options: ConversationParticipantsOptions = {},
): ConversationParticipants {
  const [participants, setParticipants] = useControllableState({
    value: options.participants,
    defaultValue: options.defaultParticipants ?? [],
    onChange: options.onParticipantsChange,
    warnOnSwitchKey: 'conversation-participants-controlled-switch',
  });
  const rendered = useLatest(participants);

  // Doesn't look for an existing id. After adding the same id twice, the list holds both entries,
  // getParticipant finds the first, and removeParticipant drops both.
  const addParticipant = useCallback(
    (participant: ConversationParticipant) => setParticipants(current => [...current, participant]),
    [setParticipants],
  );

  const removeParticipant = useCallback(
    (participantId: string) => setParticipants(current => current.filter(({ id }) => id !== participantId)),
    [setParticipants],
  );

  // Depends on the ref and not on the list. A participant added in an event handler can't be found
  // later in that same handler, since no render has happened yet.
  const getParticipant = useCallback(
    (participantId: string) => rendered.current.find(({ id }) => id === participantId),
    [rendered],
  );

  return { participants, addParticipant, removeParticipant, getParticipant };
}
