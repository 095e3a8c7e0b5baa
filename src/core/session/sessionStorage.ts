import { secureStorage } from '../device/secureStorage';
import type { SessionProfile, SessionUser } from './sessionStore';
import type { TokenSet } from './tokens';

interface StoredSession {
  tokens: TokenSet;
  profile: SessionProfile | null;
  user: SessionUser | null;
}

const TOKENS = 'auth.tokens';
const PROFILE = 'auth.profile';
const USER = 'auth.user';

/** The last session that the device has stored. Without a refresh token, it doesn't count as a session. */
export async function loadSession(): Promise<StoredSession | null> {
  const [tokens, profile, user] = await Promise.all([
    read<TokenSet>(TOKENS),
    read<SessionProfile>(PROFILE),
    read<SessionUser>(USER),
  ]);
  return tokens?.refreshToken ? { tokens, profile, user } : null;
}

export function saveTokens(tokens: TokenSet): Promise<void> {
  return write(TOKENS, tokens);
}

export function saveProfile(profile: SessionProfile | null): Promise<void> {
  return write(PROFILE, profile);
}

export function saveUser(user: SessionUser | null): Promise<void> {
  return write(USER, user);
}

export async function clearSession(): Promise<void> {
  await Promise.all([TOKENS, PROFILE, USER].map(key => write(key, null)));
}

async function read<T>(key: string): Promise<T | null> {
  const text = await secureStorage.get(key);
  if (!text) return null;
  try {
    return JSON.parse(text) as T;
  } catch {
    return null;
  }
}

let lastWrite: Promise<unknown> = Promise.resolve();

/** Writes one value after the other, so that an earlier write can't restore what a later one has removed. */
function write(key: string, value: unknown): Promise<void> {
  const run = () =>
    value === null ? secureStorage.remove(key) : secureStorage.set(key, JSON.stringify(value));
  const written = lastWrite.then(run, run);
  lastWrite = written;
  return written;
}
