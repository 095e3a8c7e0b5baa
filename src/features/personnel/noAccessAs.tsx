import { isForbidden } from '@/core/server/apiError';
import { ErrorState } from '@/design';

/** If the server forbids the read, shows the message without a retry button. */
export function noAccessAs(message: string) {
  return function renderFailure(error: Error) {
    return isForbidden(error) ? <ErrorState testID="personnel-no-access" message={message} /> : null;
  };
}
