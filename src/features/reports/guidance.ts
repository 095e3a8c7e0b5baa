import { ApiError } from '@/core/server/apiError';

/** What went wrong with a report, and where that is known, what to do about it. */
export interface Guidance {
  message: string;
  hint?: string;
}

export interface Refusal {
  status?: number;
  /** The server's own words. */
  description?: string;
}

export function refusalOf(error: Error): Refusal {
  return error instanceof ApiError
    ? { status: error.status, description: error.serverMessage?.description }
    : {};
}
