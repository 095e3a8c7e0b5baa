import { ApiError } from '@/core/server/apiError';
import { ErrorState } from '@/design';

/** The look of a read that the server forbids: asking again would change nothing. */
export function noAccessAs(message: string) {
  return function renderFailure(error: Error) {
    const isForbidden = error instanceof ApiError && error.kind === 'forbidden';
    return isForbidden ? <ErrorState testID="personnel-no-access" message={message} /> : null;
  };
}
