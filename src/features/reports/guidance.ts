import { ApiError } from '@/core/server/apiError';

/** Why a report can't be shown, and what the user can do about it, if that is known. */
export interface Guidance {
  message: string;
  hint?: string;
}

export interface Refusal {
  status?: number;
  /** The server's own message. */
  description?: string;
}

export function refusalOf(error: Error): Refusal {
  return error instanceof ApiError
    ? { status: error.status, description: error.serverMessage?.description }
    : {};
}
