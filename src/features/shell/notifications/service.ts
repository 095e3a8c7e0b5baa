import { api } from '@/core/api';

import type { NotificationMessage } from './rules';

type MessagesAnswer = NotificationMessage[] | { list?: NotificationMessage[] } | null;

export async function fetchMessages(signal: AbortSignal): Promise<NotificationMessage[]> {
  const { data } = await api.user.get<MessagesAnswer>('message/list', { signal });
  return Array.isArray(data) ? data : (data?.list ?? []);
}

export async function markMessageSeen(userMessageId: string): Promise<void> {
  await api.user.put(`message/seen/${encodeURIComponent(userMessageId)}`);
}

export async function markAllMessagesSeen(): Promise<void> {
  await api.user.put('message/seenAll');
}
