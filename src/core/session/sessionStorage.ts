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

/** What the device kept of the last session; without a refresh token that is no session. */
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

/** Writes go one after the other: a removal asked for after a write must not be overtaken by it. */
function write(key: string, value: unknown): Promise<void> {
  const run = () =>
    value === null ? secureStorage.remove(key) : secureStorage.set(key, JSON.stringify(value));
  const written = lastWrite.then(run, run);
  lastWrite = written;
  return written;
}
