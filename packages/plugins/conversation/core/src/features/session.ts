/*
 * Holds one conversation session, owned by the caller or by the hook, with a setter for the whole
 * record and another for its status alone.
 */
import { useCallback } from 'react';

import type { ChangeMeta, ConversationSession } from '../records';
import { useControllableState, type SetControllable } from '../useControllableState';

export interface ConversationSessionOptions {
  /**
   * Undefined means that the hook owns the session and starts from `defaultSession`.
   */
  session?: ConversationSession;
  defaultSession?: ConversationSession;
  onSessionChange?: (session: ConversationSession | undefined, meta?: ChangeMeta) => void;
}

export interface ConversationSessionState {
  session: ConversationSession | undefined;
  setSession: SetControllable<ConversationSession | undefined>;
  setStatus: (status: string) => void;
}

export function useConversationSession(options: ConversationSessionOptions): ConversationSessionState {
  const [session, setSession] = useControllableState<ConversationSession | undefined>({
    value: options.session,
    defaultValue: options.defaultSession,
    onChange: options.onSessionChange,
    warnOnSwitchKey: 'conversation-session-controlled-switch',
  });

  // The updater gets the latest session, so a status set right after `setSession` lands on the new
  // session, not on the one last rendered.
  const setStatus = useCallback(
    // Without a session, the new one has only its status.
    (status: string) => setSession(current => ({ ...current, status }) as ConversationSession),
    [setSession],
  );

  return { session, setSession, setStatus };
}
