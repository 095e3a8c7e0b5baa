import { ApiError, errorText } from '@/core/server/apiError';

import { withoutDiacritics } from './rules';

/** Not every server has the commission service yet. */
export function isNotDeployed(error: unknown): boolean {
  return error instanceof ApiError && error.status === 404;
}

/** Only the text tells this refusal from others. */
export function isNotSalesperson(error: unknown): boolean {
  return error instanceof ApiError && error.message.includes('فروشنده فعال');
}

export function failureText(error: unknown, otherwise: string): string {
  return withoutDiacritics(errorText(error, otherwise));
}
