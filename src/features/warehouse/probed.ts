import { api } from '@/core/server/api';
import { type MessageProbe, messageProbe } from '@/core/server/messageProbe';

/** A write to the inventory service, which also tells whether the server has said something of it. */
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
