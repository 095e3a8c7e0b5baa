import { ApiError, type ApiErrorKind, FALLBACK_MESSAGES, kindFromStatus } from './apiError';
import { hasField, isJsonObject, readField } from './fields';

/** A message of the server for the user, after a success or a failure. */
export interface ServerMessage {
  code?: unknown;
  description?: string;
  color?: unknown;
  type?: unknown;
  timeout?: unknown;
}

export function readMessage(body: unknown): ServerMessage | undefined {
  const message = readField(body, 'message');
  if (!isJsonObject(message)) return undefined;
  const description = readField(message, 'description');
  return {
    code: readField(message, 'code'),
    description: typeof description === 'string' ? description : undefined,
    color: readField(message, 'color'),
    type: readField(message, 'type'),
    timeout: readField(message, 'timeout'),
  };
}

/** Whether the server sent a message itself, so that the screen needs none. */
export function hasServerMessage(body: unknown): boolean {
  return Boolean(readMessage(body)?.description);
}

export function isEnvelope(body: unknown): boolean {
  return hasField(body, 'success');
}

/** The data of a successful answer. Throws an `ApiError` for a failed one. */
export function unwrap(body: unknown, status = 200): unknown {
  if (!isEnvelope(body)) return body;
  if (readField(body, 'success') === true) return readField(body, 'data');
  throw errorOfKind(status >= 400 ? kindFromStatus(status) : 'business', status, body);
}

export function errorFromResponse(status: number, body: unknown): ApiError {
  return errorOfKind(kindFromStatus(status), status, body);
}

function errorOfKind(kind: ApiErrorKind, status: number, body: unknown): ApiError {
  const serverMessage = readMessage(body);
  const traceId = readField(readField(body, 'data'), 'traceId');
  return new ApiError(kind, serverMessage?.description || FALLBACK_MESSAGES[kind], {
    status,
    serverMessage,
    traceId: typeof traceId === 'string' ? traceId : undefined,
  });
}
