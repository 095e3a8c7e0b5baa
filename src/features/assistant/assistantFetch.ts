import { fetch } from 'expo/fetch';

import { appConfig, defaultHeaders } from '@/core/config';
import { freshAccessToken, refreshAccessToken } from '@/core/server/api';
import { ApiError, FALLBACK_MESSAGES } from '@/core/server/apiError';
import { DEFAULT_TIMEOUT_MS, stepsOfSession } from '@/core/server/httpClient';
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
  const ofSession = stepsOfSession(sessionGeneration.get);
  const sendWith = (token: string | null) =>
    ofSession(send({ ...defaultHeaders, ...(token && { Authorization: `Bearer ${token}` }) }));

  const answer = await sendWith(await ofSession(freshAccessToken()));
  if (answer.status !== 401) return answer;
  const token = await ofSession(refreshAccessToken());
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

/** Ends a call that gets no answer, which a phone would wait for without end. A streamed reply has its stop button. */
export function inTime<Body>(
  signal: AbortSignal | undefined,
  read: (signal: AbortSignal) => Promise<Body>,
  limitMs = DEFAULT_TIMEOUT_MS,
): Promise<Body> {
  const own = new AbortController();
  signal?.addEventListener('abort', () => own.abort());
  const answer = new Promise<Body>((resolve, reject) => {
    const timer = setTimeout(() => {
      reject(new ApiError('timeout', FALLBACK_MESSAGES.timeout));
      own.abort();
    }, limitMs);
    read(own.signal)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
  return stepsOfSession(sessionGeneration.get)(answer);
}

export type ChatResponse = Awaited<ReturnType<typeof assistantFetch>>;
