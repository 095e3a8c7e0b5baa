import { fetch } from 'expo/fetch';

import { appConfig, defaultHeaders } from '@/core/config';
import { freshAccessToken, refreshAccessToken } from '@/core/server/api';
import { canceled } from '@/core/server/httpClient';
import { sessionGeneration } from '@/core/session/sessionStore';

import { AssistantAuthError, connectionLost } from './errors';

interface ChatCall {
  method?: 'GET' | 'POST' | 'DELETE';
  /** JSON text. */
  body?: string;
  signal?: AbortSignal;
}

export function chatUrl(path: string): string {
  return appConfig.services.chat + path.replace(/^\/+/, '');
}

/**
 * Sends in the user's name, and after a 401 once more with a new token. Null when no new one is to be had: unlike the
 * other services' clients, it signs nobody out.
 */
export async function sendSignedIn<Answer extends { status: number }>(
  send: (headers: Record<string, string>) => Promise<Answer>,
): Promise<Answer | null> {
  const generation = sessionGeneration.get();
  // What one user began must never go out in the next one's name.
  const failIfOvertaken = () => {
    if (sessionGeneration.get() !== generation) throw canceled();
  };
  const sendWith = (token: string | null) => {
    failIfOvertaken();
    return send({ ...defaultHeaders, ...(token && { Authorization: `Bearer ${token}` }) }).finally(
      failIfOvertaken,
    );
  };

  const answer = await sendWith(await freshAccessToken());
  if (answer.status !== 401) return answer;
  const token = await refreshAccessToken();
  return token ? sendWith(token) : null;
}

/** The chat service answers plain JSON or a stream of events, which the phone's own `fetch` can't read piece by piece. */
export async function assistantFetch(path: string, { method = 'GET', body, signal }: ChatCall = {}) {
  const response = await sendSignedIn(headers =>
    fetch(chatUrl(path), {
      method,
      body,
      signal,
      headers: {
        ...headers,
        Accept: 'text/event-stream, application/json',
        ...(body !== undefined && { 'Content-Type': 'application/json' }),
      },
    }).catch(failure => Promise.reject(signal?.aborted ? failure : connectionLost())),
  );
  if (!response) throw new AssistantAuthError();
  return response;
}

export type ChatResponse = Awaited<ReturnType<typeof assistantFetch>>;
