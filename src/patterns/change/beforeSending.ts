import { ApiError, errorText } from '@/core/server/apiError';

/** The change has failed before anything was sent. */
export class Unsent extends ApiError {
  constructor(cause: unknown) {
    super('business', errorText(cause, ''));
  }
}

/** For a read that a write rests on: when it fails, nothing has been sent, and the user is told so. */
export function beforeSending<Data>(read: Promise<Data>): Promise<Data> {
  return read.catch((error: unknown) => {
    throw new Unsent(error);
  });
}
