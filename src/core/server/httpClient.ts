import { type AxiosResponse, isAxiosError, isCancel } from 'axios';

import type { RefreshCoordinator } from '../session/tokens';
import { ApiError, FALLBACK_MESSAGES } from './apiError';
import { errorFromResponse, readMessage, type ServerMessage, unwrap } from './envelope';
import { request } from './request';

export type Headers = Record<string, string>;
type QueryParams = Record<string, string | number | boolean | null | undefined>;
export type ResponseTransform = (body: unknown) => unknown;

interface ClientSettings {
  baseURL: string;
  timeoutMs?: number;
  withCredentials?: boolean;
  defaultHeaders?: Headers;
  /** Called at the start of each call. */
  getAccessToken?: () => string | null;
  /** If this number changes during a call, the call gets no answer. */
  getSessionGeneration?: () => number;
  refresher?: RefreshCoordinator;
  onSessionExpired?: () => void;
  onServerMessage?: (message: ServerMessage) => void;
}

interface CallOptions {
  signal?: AbortSignal;
  params?: QueryParams;
  headers?: Headers;
  /** Sends no bearer token, and doesn't refresh it after a 401. */
  skipAuth?: boolean;
  timeout?: number;
  /** The answer may be plain text. For other calls, plain text means that a web page has answered, not the platform. */
  expectsText?: boolean;
  /** Functions that encode the body, instead of JSON. An upload passes one that returns its form unchanged. */
  transformRequest?: ((body: unknown) => unknown)[];
  /** Replaces the client's own list, so begin with `client.defaults.transformResponse`. */
  transformResponse?: ResponseTransform[];
}

/** Sending a picture over a shop's mobile network takes long, and so does its recognition by the server. */
export const UPLOAD_TIMEOUT_MS = 60_000;

export const AS_FORM: CallOptions = {
  timeout: UPLOAD_TIMEOUT_MS,
  headers: { 'Content-Type': 'multipart/form-data' },
  transformRequest: [form => form],
};

export interface Answer<T> {
  status: number;
  data: T;
}

export interface ServiceClient {
  readonly defaults: { readonly transformResponse: readonly ResponseTransform[] };
  get<T>(path: string, options?: CallOptions): Promise<Answer<T>>;
  post<T>(path: string, body?: unknown, options?: CallOptions): Promise<Answer<T>>;
  put<T>(path: string, body?: unknown, options?: CallOptions): Promise<Answer<T>>;
  delete<T>(path: string, options?: CallOptions & { data?: unknown }): Promise<Answer<T>>;
}

interface Call {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  path: string;
  body?: unknown;
  options: CallOptions;
}

export const DEFAULT_TIMEOUT_MS = 20_000;

/** A client of one service. It sends the session's token, unwraps answers, and turns all failures into `ApiError`s. */
export function createClient(settings: ClientSettings): ServiceClient {
  const defaults = { transformResponse: [parseJson] };

  async function call<T>(request: Call): Promise<Answer<T>> {
    const token = settings.getAccessToken?.() ?? null;
    const ofSession = stepsOfSession(
      token && !request.options.skipAuth ? settings.getSessionGeneration : null,
    );
    const response = await ofSession(send(request, token));
    const { refresher } = settings;
    if (response.status !== 401 || request.options.skipAuth || !refresher) return settle(response);

    const freshToken = await ofSession(refresher.refresh()).catch(failure => {
      if (!isVerdictOnSession(failure)) throw failure;
      settings.onSessionExpired?.();
      throw errorFromResponse(401, response.data);
    });
    return settle(await ofSession(send(request, freshToken)));
  }

  async function send({ method, path, body, options }: Call, token: string | null) {
    const headers: Headers = { Accept: 'application/json', ...settings.defaultHeaders, ...options.headers };
    if (token && !options.skipAuth) headers.Authorization = `Bearer ${token}`;
    const encoded = encodeBody(body, options, headers);
    const transforms = options.transformResponse ?? defaults.transformResponse;
    const timeout = options.timeout ?? settings.timeoutMs ?? DEFAULT_TIMEOUT_MS;
    const deadline = Date.now() + timeout;

    const response = await request({
      method,
      url: `${settings.baseURL.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`,
      params: options.params,
      data: encoded,
      headers,
      signal: options.signal,
      timeout,
      withCredentials: settings.withCredentials ?? false,
      responseType: 'text',
      transformRequest: [data => data],
      transformResponse: [text => text],
      transitional: { clarifyTimeoutError: true },
      validateStatus: () => true,
    }).catch(failure => {
      throw transportError(failure, Date.now() >= deadline);
    });
    const { status } = response;
    const data = transforms.reduce<unknown>((body, transform) => transform(body), response.data);
    // The sign-in page of a hotel's or an operator's network answers every request with 200.
    const isUnparsed = typeof data === 'string' && data === response.data && data.trim() !== '';
    if (isSuccess(status) && isUnparsed && !options.expectsText) {
      throw new ApiError('network', FALLBACK_MESSAGES.network);
    }
    return { status, data };
  }

  function settle<T>({ status, data: body }: Pick<AxiosResponse<unknown>, 'status' | 'data'>): Answer<T> {
    if (!isSuccess(status)) throw errorFromResponse(status, body);
    const data = unwrap(body, status) as T;
    const message = readMessage(body);
    if (message?.description) settings.onServerMessage?.(message);
    return { status, data };
  }

  return {
    defaults,
    get: (path, options = {}) => call({ method: 'GET', path, options }),
    post: (path, body, options = {}) => call({ method: 'POST', path, body, options }),
    put: (path, body, options = {}) => call({ method: 'PUT', path, body, options }),
    delete: (path, { data: body, ...options } = {}) => call({ method: 'DELETE', path, body, options }),
  };
}

/**
 * What one user has started must not continue in the next user's session. After the end of its own session, a step
 * neither resolves nor rejects, so the code that awaits it sends nothing more.
 */
export function stepsOfSession(getGeneration: (() => number) | null = null) {
  const generation = getGeneration?.();
  const lasts = () => getGeneration?.() === generation;
  return <T>(step: Promise<T>) =>
    new Promise<T>((resolve, reject) => {
      step.then(
        result => lasts() && resolve(result),
        (failure: unknown) => lasts() && reject(failure),
      );
    });
}

/**
 * With these statuses, the platform refuses a renewal (200 means a failed envelope). Any other failure doesn't end the
 * session, only the waiting call: after an outage, a gateway answers every phone with 404 or 429.
 */
const REFUSED_RENEWAL: readonly unknown[] = [200, 400, 401, 403, 422];

export function isVerdictOnSession(failure: unknown): boolean {
  return !(failure instanceof ApiError) || REFUSED_RENEWAL.includes(failure.status);
}

function isSuccess(status: number): boolean {
  return status >= 200 && status <= 299;
}

export function canceled(): ApiError {
  return new ApiError('canceled', FALLBACK_MESSAGES.canceled);
}

function encodeBody(body: unknown, { transformRequest }: CallOptions, headers: Headers): unknown {
  if (transformRequest) return transformRequest.reduce((data, encode) => encode(data), body);
  if (body == null) return undefined;
  headers['Content-Type'] ??= 'application/json';
  return JSON.stringify(body);
}

/** An answer that isn't JSON (an error page, an empty body) stays text. */
function parseJson(text: unknown): unknown {
  if (typeof text !== 'string') return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Android reports a timeout like any other network failure, so only the clock can tell. */
function transportError(failure: unknown, hasRunOut: boolean): unknown {
  if (isCancel(failure)) return canceled();
  if (!isAxiosError(failure)) return failure;
  const isTimeout = hasRunOut || failure.code === 'ETIMEDOUT' || failure.code === 'ECONNABORTED';
  const kind = isTimeout ? 'timeout' : 'network';
  return new ApiError(kind, FALLBACK_MESSAGES[kind]);
}
