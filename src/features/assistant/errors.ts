/*
 * Turns the assistant's failures into `ApiError` subclasses, so that callers can tell them apart
 * with `instanceof` and still show a message. The helpers below read the text, the status and the
 * waiting time from a response, and each has a fallback for answers that lack them.
 */
import { ApiError, FALLBACK_MESSAGES, kindFromStatus } from '@/core/server/apiError';
import { isJsonObject } from '@/core/server/fields';

export const NO_ANSWER = 'پاسخ دستیار دریافت نشد.';
export const SESSION_EXPIRED = 'نشست شما منقضی شده است؛ دوباره وارد شوید.';

/** The assistant is switched off for this business or account. */
export class AssistantUnavailableError extends ApiError {
  constructor() {
    super('notFound', 'دستیار برای این حساب فعال نیست.');
  }
}

export class AssistantAuthError extends ApiError {
  constructor() {
    super('unauthorized', SESSION_EXPIRED);
  }
}

export class AssistantRateLimitError extends ApiError {
  constructor(
    message: string,
    readonly retryAfterSeconds: number,
  ) {
    super('business', message);
  }
}

export class AssistantRequestError extends ApiError {
  constructor(message: string, status: number) {
    // The status is handed on as well, so that `statusOf` can return it.
    super(kindFromStatus(status), message, { status });
  }
}

/** The service stopped with an error in the middle of a reply. */
export class AssistantReplyError extends ApiError {
  constructor(
    message: string,
    readonly reason?: string,
  ) {
    super('business', message);
  }
}

/** Replaces the platform's own network errors, whose texts are English. */
export function connectionLost(): ApiError {
  return new ApiError('network', FALLBACK_MESSAGES.network);
}

export function statusOf(failure: unknown): number | undefined {
  return failure instanceof ApiError ? failure.status : undefined;
}

export function serverMessage(body: unknown, fallback: string): string {
  // The message is either plain text or an object with a `description`: `{ message: { description:
  // 'x' } }` gives 'x'. Blank text or another type gives the fallback.
  const message = isJsonObject(body) ? body.message : undefined;
  const text = isJsonObject(message) ? message.description : message;
  return typeof text === 'string' && text.trim() !== '' ? text : fallback;
}

export async function errorMessageOf(response: Pick<Response, 'json'>, fallback: string): Promise<string> {
  // A body that isn't JSON becomes null and so ends in the fallback, instead of hiding the real
  // failure behind a parsing error.
  return serverMessage(await response.json().catch(() => null), fallback);
}

const DEFAULT_WAIT_SECONDS = 60;

export function retryAfterSeconds(header: string | null): number {
  // '30' gives 30. A missing header becomes 0 and a date becomes NaN; both give the default of 60,
  // so the wait is never zero or negative.
  const seconds = Number(header);
  return Number.isFinite(seconds) && seconds > 0 ? seconds : DEFAULT_WAIT_SECONDS;
}
