/*
 * Gives the components below it the current session, with functions to begin and end it. The state
 * lives in `sessionStore`, outside React; the provider mirrors it and hands it on by context. At
 * the start the stored session is read once, which moves the status from "booting" to "signedIn"
 * or "signedOut". Sign-in and sign-out both write to the device first and change the store
 * afterwards. Each raises `sessionGeneration` when it starts, so that a sign-out overtaken by a
 * sign-in can notice it.
 */
import { useQueryClient } from '@tanstack/react-query';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useSyncExternalStore } from 'react';

import { removePictureFiles } from '../device/pictureFiles';
import { api, setApiHandlers, webSessionHeaders } from '../server/api';
import { clearSession, loadSession, saveProfile, saveTokens, saveUser } from './sessionStorage';
import {
  sessionGeneration,
  type SessionProfile,
  type SessionState,
  sessionStore,
  type SessionUser,
} from './sessionStore';
import type { TokenSet } from './tokens';

interface Session extends SessionState {
  signIn(tokens: TokenSet, profile: SessionProfile | null, user: SessionUser | null): Promise<void>;
  signOut(): Promise<void>;
}

const NO_SESSION = { status: 'signedOut', tokens: null, profile: null, user: null } as const;
const LOGOUT_TIMEOUT_MS = 5_000;

const SessionContext = createContext<Session | null>(null);

export function useSession(): Session {
  const session = useContext(SessionContext);
  if (!session) throw new Error('useSession must be used inside <SessionProvider>');
  return session;
}

export function SessionProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const state = useSyncExternalStore(sessionStore.subscribe, sessionStore.get, sessionStore.get);
  // The function stays the same while the query client does, so the handler below isn't registered
  // anew at every render, and the context value only changes with the state.
  const signOut = useMemo(() => () => endSession(() => queryClient.clear()), [queryClient]);
  const session = useMemo(() => ({ ...state, signIn: beginSession, signOut }), [state, signOut]);

  useEffect(() => {
    setApiHandlers({
      onSessionExpired() {
        // Without tokens, the user has already signed out. The late refusal of an old call must not end a new sign-in.
        if (sessionStore.get().tokens) signOut().catch(() => {});
      },
    });
  }, [signOut]);

  useEffect(restoreSession, []);

  return <SessionContext value={session}>{children}</SessionContext>;
}

function restoreSession(): (() => void) | undefined {
  // A provider that is mounted again later finds the session already decided and leaves it as it
  // is.
  if (sessionStore.get().status !== 'booting') return undefined;
  removePictureFiles().catch(() => {});
  let isShown = true;
  loadSession()
    .then(stored => (stored ? ({ status: 'signedIn', ...stored } as const) : NO_SESSION))
    .catch(() => ({ status: 'signedOut' }) as const)
    .then(restored => {
      if (isShown) sessionStore.set(restored);
    });
  // A read that finishes after unmounting is dropped. The status then stays "booting", so the next
  // mount reads the storage again.
  return () => {
    isShown = false;
  };
}

async function beginSession(tokens: TokenSet, profile: SessionProfile | null, user: SessionUser | null) {
  // This comes before the first wait. If a sign-out with number 1 is still clearing the storage,
  // the sign-in makes it 2, and the sign-out stops before it touches the store.
  sessionGeneration.begin();
  // If a write fails, the promise rejects and the store isn't changed. The writes queue behind
  // those of an earlier sign-out, so its removals can't delete the new entries.
  await Promise.all([saveTokens(tokens), saveProfile(profile), saveUser(user)]);
  sessionStore.set({ status: 'signedIn', tokens, profile, user });
}

async function endSession(forgetAnswers: () => void) {
  const generation = sessionGeneration.begin();
  const { tokens } = sessionStore.get();
  if (tokens) tellServer(tokens.accessToken);
  removePictureFiles().catch(() => {});
  await clearSession();
  // If a new sign-in has begun meanwhile, its session must stay.
  if (sessionGeneration.get() !== generation) return;
  // The cache is emptied before the status changes, so whoever reacts to "signedOut" no longer
  // finds the last user's answers.
  forgetAnswers();
  sessionStore.set(NO_SESSION);
}

/** The sign-out doesn't wait for the answer, so it also works without a network. */
function tellServer(accessToken: string) {
  // The token arrives as an argument, so the call doesn't depend on the store, which is emptied
  // without waiting for it.
  const headers = { Authorization: `Bearer ${accessToken}`, ...webSessionHeaders() };
  api.sec.post('logout', undefined, { skipAuth: true, timeout: LOGOUT_TIMEOUT_MS, headers }).catch(() => {});
}
