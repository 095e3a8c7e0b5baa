/*
 * Keeps a user's last conversation id and cart lines in the device's preferences, as JSON text.
 * Both are read through one tolerant parser, so a missing or malformed entry reaches the callers
 * as null instead of an error. Writers store null when there is nothing to keep.
 */
import { preferences } from '@/core/device/preferences';
import { isJsonObject } from '@/core/server/fields';
import { arrayOf } from '@/core/server/lists';
import type { SessionUser } from '@/core/session/sessionStore';

import type { AssistantCartLine, CartLines } from './cart';

export type UserId = SessionUser['userId'] | undefined;

interface StoredAssistantSession {
  userId: UserId;
  sessionId: string;
}

/** The key is the same for all users of the device. */
const SESSION_KEY = 'assistant.session.v1';

const cartKeyOf = (userId: UserId) => `assistant.cart.${userId ?? 'anon'}`;

async function readJson(key: string): Promise<unknown> {
  try {
    return JSON.parse((await preferences.get(key)) ?? 'null');
  } catch {
    return null;
  }
}

/** The id of this user's last conversation. */
export async function readStoredSession(userId: UserId): Promise<string | null> {
  const stored = await readJson(SESSION_KEY);
  // Checks the owner, since another user may have written the entry: after a change of user it
  // reads as null. Without a user nothing matches, even an entry that has no `userId`.
  const isOwn = userId !== undefined && isJsonObject(stored) && stored.userId === userId;
  return isOwn && typeof stored.sessionId === 'string' ? stored.sessionId : null;
}

export async function writeStoredSession(userId: UserId, sessionId: string | null): Promise<void> {
  if (userId === undefined) return;
  const stored: StoredAssistantSession | null = sessionId ? { userId, sessionId } : null;
  await preferences.set(SESSION_KEY, stored && JSON.stringify(stored));
}

export async function readStoredCart(userId: UserId): Promise<CartLines> {
  // Stored lines without a product id, or with a quantity of zero or less, are dropped here.
  return arrayOf<AssistantCartLine>(await readJson(cartKeyOf(userId))).filter(
    line => line.product_id && line.qty > 0,
  );
}

export function writeStoredCart(userId: UserId, lines: CartLines): Promise<void> {
  return preferences.set(cartKeyOf(userId), lines.length > 0 ? JSON.stringify(lines) : null);
}
