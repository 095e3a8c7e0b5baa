import { api } from '@/core/api';

export interface AssistantCapabilities {
  tools?: unknown[];
}

export async function fetchCapabilities(signal: AbortSignal): Promise<AssistantCapabilities> {
  const { data } = await api.chat.get<AssistantCapabilities>('capabilities', { signal });
  return data;
}
