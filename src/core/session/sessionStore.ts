import type { TokenSet } from './tokens';

export interface SessionProfile {
  /** The business in which the user works. It is part of the cache keys of all its data. */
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
  /** Returns the same object until the next `set`. */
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
 * The number changes at the start of every sign-in and sign-out. Code that waits for the server compares the number
 * before and after. If it has changed, the code leaves the new session alone.
 */
export const sessionGeneration = {
  get: () => generation,
  begin: () => (generation += 1),
};
