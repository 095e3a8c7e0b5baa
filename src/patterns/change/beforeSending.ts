import { ApiError, errorText } from '@/core/server/apiError';

/** The change failed before anything was sent. */
export class Unsent extends ApiError {
  constructor(cause: unknown) {
    super('business', errorText(cause, ''));
  }
}

/** For a read that a change needs first. If it fails, the user is told that nothing was changed. */
export function beforeSending<Data>(read: Promise<Data>): Promise<Data> {
  return read.catch((error: unknown) => {
    throw new Unsent(error);
  });
}
