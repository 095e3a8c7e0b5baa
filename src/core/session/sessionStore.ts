import type { TokenSet } from './tokens';

export interface SessionProfile {
  /** The business the user works in; part of the cache key of everything that belongs to it. */
  shopId: string;
  ownerUserInfoId: string;
  title: string;
  logoUrl: string | null;
  /** "buyer" marks a buyer account. */
  ownerTypeCode: string | null;
}

export interface SessionUser {
  userId: string | number;
  firstName: string;
  lastName: string;
  mobileNumber: string;
  profileImage: string | null;
}

export interface SessionState {
  /** "booting" until the stored session has been read. */
  status: 'booting' | 'signedIn' | 'signedOut';
  tokens: TokenSet | null;
  profile: SessionProfile | null;
  user: SessionUser | null;
}

type Listener = (state: SessionState) => void;

let current: SessionState = { status: 'booting', tokens: null, profile: null, user: null };
const listeners = new Set<Listener>();

export const sessionStore = {
  /** The same record until the next `set`. */
  get: () => current,

  set(changes: Partial<SessionState>): void {
    current = { ...current, ...changes };
    listeners.forEach(listener => listener(current));
  },

  subscribe(listener: Listener): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

let generation = 0;

/**
 * Every sign-in and sign-out begins a new generation, before its first slow step. Whoever waits for a server across one
 * compares the number before and after, and leaves the newer session alone.
 */
export const sessionGeneration = {
  get: () => generation,
  begin: () => (generation += 1),
};
