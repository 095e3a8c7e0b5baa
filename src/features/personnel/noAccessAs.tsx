import { isForbidden } from '@/core/server/apiError';
import { ErrorState } from '@/design';

/** The look of a read that the server forbids: asking again would change nothing. */
export function noAccessAs(message: string) {
  return function renderFailure(error: Error) {
    return isForbidden(error) ? <ErrorState testID="personnel-no-access" message={message} /> : null;
  };
}
