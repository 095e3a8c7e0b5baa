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
 * Sends with the user's token; after a 401, once more with a new token. Returns null if there is no new token: unlike
 * the clients of the other services, it doesn't sign the user out.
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

/** The service answers with JSON or a stream of events. React Native's `fetch` can't read a stream, Expo's can. */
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

/** Ends a call that gets no answer: a phone would wait forever. The user can stop a streamed reply with its button. */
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
