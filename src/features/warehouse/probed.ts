import { api } from '@/core/server/api';
import { type MessageProbe, messageProbe } from '@/core/server/messageProbe';

/** Sends a change to the inventory service. The result also tells whether the server sent a message. */
export async function sendProbed<Data = unknown>(
  method: 'post' | 'put',
  path: string,
  body: object | undefined,
  params?: Record<string, string>,
): Promise<MessageProbe & { data: Data }> {
  const { probe, transformResponse } = messageProbe(api.inv);
  const { data } = await api.inv[method]<Data>(path, body, { params, transformResponse });
  return { ...probe, data };
}
