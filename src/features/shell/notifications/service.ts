/*
 * Sends the requests for reading the messages and for marking one or all of them as seen.
 */
import { api } from '@/core/server/api';
import { listOf } from '@/core/server/lists';

import type { NotificationMessage } from './rules';

export async function fetchMessages(signal: AbortSignal): Promise<NotificationMessage[]> {
  const { data } = await api.user.get('message/list', { signal });
  return listOf(data);
}

export async function markMessageSeen(userMessageId: string): Promise<void> {
  // Encoded, since a slash in the id would otherwise split the path.
  await api.user.put(`message/seen/${encodeURIComponent(userMessageId)}`);
}

export async function markAllMessagesSeen(): Promise<void> {
  await api.user.put('message/seenAll');
}
