/*
 * Checks how a response body becomes data, a message or an `ApiError`. The bodies go straight into
 * the functions of `./envelope`, without a client or a network. A helper catches what `unwrap`
 * throws, so that the tests can compare its fields.
 */
import { ApiError } from './apiError';
import { errorFromResponse, hasServerMessage, readMessage, unwrap } from './envelope';

function failureOf(body: unknown, status?: number): ApiError {
  try {
    unwrap(body, status);
  } catch (failure) {
    return failure as ApiError;
  }
  // This stands outside the `try`, or else it would be caught and returned as if `unwrap` had
  // failed.
  throw new Error('The body was taken for a success');
}

test('a successful envelope gives its data, whatever the case of its fields; anything else passes through', () => {
  expect(unwrap({ Success: true, Data: [1] })).toEqual([1]);
  expect(unwrap({ success: true })).toBeUndefined();
  expect(unwrap([1, 2])).toEqual([1, 2]);
  expect(unwrap(null)).toBeNull();
});

test('only the boolean true is a success', () => {
  // The text 'true' still makes the body an envelope, so it fails instead of passing through.
  expect(failureOf({ success: 'true' })).toMatchObject({ kind: 'business', message: 'مشکلی پیش آمد!' });
  const failed = { success: false, message: { Description: 'موجودی کافی نیست' }, data: { traceId: 'a1' } };
  expect(failureOf(failed)).toMatchObject({
    kind: 'business',
    message: 'موجودی کافی نیست',
    traceId: 'a1',
    status: 200,
  });
});

test('a field with the exact name counts before one in another letter case, even if it is null', () => {
  // The exact `message` wins with its null, so `Message` isn't read.
  expect(readMessage({ message: null, Message: { description: 'x' } })).toBeUndefined();
  expect(hasServerMessage({ success: true, message: { description: 'x' } })).toBe(true);
});

test('an error page gives the fixed text of its status', () => {
  expect(errorFromResponse(503, '<html>')).toMatchObject({ kind: 'unavailable', isRetryable: true });
  expect(errorFromResponse(429, '')).toMatchObject({ kind: 'business', isRetryable: false });
});
