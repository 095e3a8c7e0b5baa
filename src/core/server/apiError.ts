import type { ServerMessage } from './envelope';

export type ApiErrorKind =
  | 'network'
  | 'timeout'
  | 'canceled'
  | 'unauthorized'
  | 'forbidden'
  | 'notFound'
  | 'validation'
  | 'business'
  | 'unavailable'
  | 'server';

export const FALLBACK_MESSAGES: Record<ApiErrorKind, string> = {
  network: 'امکان برقراری ارتباط با سرور نیست. اتصال اینترنت را بررسی کنید.',
  timeout: 'پاسخ سرور طول کشید. دوباره تلاش کنید.',
  canceled: 'درخواست لغو شد.',
  unauthorized: 'نشست شما به پایان رسیده است. دوباره وارد شوید.',
  forbidden: 'دسترسی لازم برای این بخش را ندارید.',
  notFound: 'مورد درخواستی پیدا نشد.',
  validation: 'اطلاعات ارسال‌شده معتبر نیست.',
  business: 'مشکلی پیش آمد!',
  unavailable: 'سرویس موقتاً در دسترس نیست. کمی بعد دوباره تلاش کنید.',
  server: 'مشکلی پیش آمد!',
};

interface ApiErrorDetails {
  status?: number;
  serverMessage?: ServerMessage;
  traceId?: string;
}

/** The error of every failed server call. Its message can be shown to the user as it is. */
export class ApiError extends Error {
  override readonly name = 'ApiError';
  readonly kind: ApiErrorKind;
  readonly status?: number;
  readonly serverMessage?: ServerMessage;
  readonly traceId?: string;

  constructor(kind: ApiErrorKind, message: string, details: ApiErrorDetails = {}) {
    super(message);
    this.kind = kind;
    this.status = details.status;
    this.serverMessage = details.serverMessage;
    this.traceId = details.traceId;
  }

  /** Whether the same call may succeed if it is sent again soon. */
  get isRetryable(): boolean {
    return this.kind === 'network' || this.kind === 'timeout' || this.kind === 'unavailable';
  }
}

export function kindFromStatus(status: number): ApiErrorKind {
  if (status === 401) return 'unauthorized';
  if (status === 403) return 'forbidden';
  if (status === 404) return 'notFound';
  if (status === 400 || status === 422) return 'validation';
  if (status === 503) return 'unavailable';
  return status >= 500 ? 'server' : 'business';
}

/** The message for the user; empty if there is no failure. */
export function errorText(failure: unknown, otherwise: string): string {
  if (!failure) return '';
  return failure instanceof ApiError ? failure.message : otherwise;
}

/** The server gave no answer, or failed itself. It may have carried out the change all the same. */
export function isUncertain(failure: unknown): boolean {
  return failure instanceof ApiError && (failure.isRetryable || failure.kind === 'server');
}

export function isNotFound(failure: unknown): boolean {
  return failure instanceof ApiError && failure.kind === 'notFound';
}

export function isForbidden(failure: unknown): boolean {
  return failure instanceof ApiError && failure.kind === 'forbidden';
}
