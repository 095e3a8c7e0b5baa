import { appConfig, defaultHeaders, type ServiceKey } from '../config';
import { saveTokens } from '../session/sessionStorage';
import { sessionGeneration, sessionStore } from '../session/sessionStore';
import { createRefreshCoordinator, shouldRefreshSoon, toTokenSet, type TokenSet } from '../session/tokens';
import { ApiError, FALLBACK_MESSAGES } from './apiError';
import type { ServerMessage } from './envelope';
import { canceled, createClient, type Headers, isVerdictOnSession } from './httpClient';

interface ApiHandlers {
  onSessionExpired: () => void;
  onServerMessage: (message: ServerMessage) => void;
}

interface RefreshAnswer {
  token: string;
  refreshToken: string;
  expiresInMinutes?: number | null;
}

export const DEFAULT_TOKEN_MINUTES = 1440;

let handlers: ApiHandlers = { onSessionExpired: () => {}, onServerMessage: () => {} };

/** Replaces the given handlers. Existing clients use the new ones, too. */
export function setApiHandlers(changes: Partial<ApiHandlers>): void {
  handlers = { ...handlers, ...changes };
}

const refreshClient = createClient({ baseURL: appConfig.services.sec, defaultHeaders });
const refresher = createRefreshCoordinator(renewTokens);

async function renewTokens(): Promise<string> {
  const refreshToken = sessionStore.get().tokens?.refreshToken;
  if (!refreshToken) throw new Error('No refresh token');

  const generation = sessionGeneration.get();
  // If another session has begun meanwhile, the result must not affect it, even if it is a refusal.
  const failIfOvertaken = () => {
    if (sessionGeneration.get() !== generation) throw canceled();
  };
  const { data } = await refreshClient
    .post<Partial<RefreshAnswer> | null>('refreshToken', { refreshToken }, { skipAuth: true })
    .finally(failIfOvertaken);
  // An answer without a token doesn't mean that the session has ended, and must not overwrite the stored tokens.
  if (!data?.token) throw new ApiError('server', FALLBACK_MESSAGES.server);
  const tokens = toTokenSet(
    data.token,
    data.refreshToken || refreshToken,
    data.expiresInMinutes ?? DEFAULT_TOKEN_MINUTES,
  );
  await saveTokens(tokens).finally(failIfOvertaken);
  sessionStore.set({ tokens });
  return tokens.accessToken;
}

function clientOf(service: ServiceKey) {
  return createClient({
    baseURL: appConfig.services[service],
    defaultHeaders,
    getAccessToken: () => sessionStore.get().tokens?.accessToken ?? null,
    getSessionGeneration: sessionGeneration.get,
    refresher,
    onSessionExpired: () => handlers.onSessionExpired(),
    onServerMessage: message => handlers.onServerMessage(message),
  });
}

export const api = {
  root: clientOf('root'),
  sec: clientOf('sec'),
  user: clientOf('user'),
  public: clientOf('public'),
  sal: clientOf('sal'),
  inv: clientOf('inv'),
  fin: clientOf('fin'),
  buz: clientOf('buz'),
  shop: clientOf('shop'),
  prd: clientOf('prd'),
  cor: clientOf('cor'),
  chat: clientOf('chat'),
  support: clientOf('support'),
  hr: clientOf('hr'),
};

/** A new access token for a stream or an upload that doesn't use these clients; null if the session has ended. */
export function refreshAccessToken(): Promise<string | null> {
  return refresher.refresh().catch(failure => {
    if (isVerdictOnSession(failure)) return null;
    // The error has no status, because the caller would take the renewal's status for that of its own call.
    throw new ApiError('unavailable', FALLBACK_MESSAGES.unavailable);
  });
}

/** An access token that is valid for ten more minutes, renewed if necessary; if that fails, the stored one. */
export async function freshAccessToken(): Promise<string | null> {
  const { tokens } = sessionStore.get();
  if (!tokens) return null;
  const renewed = shouldRefreshSoon(tokens) && (await refreshAccessToken().catch(() => null));
  return renewed || tokens.accessToken;
}

/** This and the next function are for a browser deployment that keeps its session in cookies. The phone doesn't. */
export function webSessionHeaders(): Headers {
  return {};
}

export function restoreWebSession(): TokenSet | null {
  return null;
}
