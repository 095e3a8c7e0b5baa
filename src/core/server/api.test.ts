/*
 * Checks how the service clients behave when a token expires, a renewal fails or another user
 * signs in during a call. Axios is replaced at its request function, so the real clients, refresh
 * coordinator and session store run together. The session and the handlers are module state that
 * lasts from one test to the next, so tests that depend on a session sign in first.
 */
import axios, { AxiosError } from 'axios';

import { sessionGeneration, sessionStore } from '../session/sessionStore';
import { toTokenSet } from '../session/tokens';
import { api, freshAccessToken, setApiHandlers } from './api';
import { ApiError } from './apiError';

jest.mock('../device/secureStorage', () => ({
  secureStorage: { get: async () => null, set: async () => {}, remove: async () => {} },
}));

/**
 * Beginning a new generation is what makes calls and renewals already under way count as
 * overtaken; setting the tokens alone would not. The default of 60 minutes is well beyond the ten
 * at which a token is renewed early.
 */
const signIn = (token: string, minutes = 60) => {
  sessionGeneration.begin();
  sessionStore.set({ status: 'signedIn', tokens: toTokenSet(token, `${token}-refresh`, minutes) });
};

/** Gives 'nothing' for a call whose session has ended: its promise neither resolves nor rejects. */
const outcomeOf = (call: Promise<{ data: unknown }>) =>
  Promise.race([
    call.then(
      ({ data }) => data,
      (failure: ApiError) => failure.kind,
    ),
    new Promise(resolve => setTimeout(() => resolve('nothing'), 20)),
  ]);

/** Makes three calls with the expired token "old". They all wait for one refresh, which `answerRefresh` answers. */
async function callWith(answerRefresh: () => { status: number; data?: string }) {
  const expired = jest.fn();
  setApiHandlers({ onSessionExpired: expired });
  signIn('old');
  let refreshes = 0;
  // The function is async, so an error thrown by answerRefresh becomes a rejected request, as with
  // a real network failure.
  jest.spyOn(axios, 'request').mockImplementation(async ({ url, headers }) => {
    if (url?.endsWith('/refreshToken')) {
      refreshes += 1;
      return answerRefresh();
    }
    // Only the old token is refused, so a call succeeds once it is repeated with the renewed one.
    // The body '1' is parsed as JSON, hence the outcome 1.
    return headers?.Authorization === 'Bearer old' ? { status: 401 } : { status: 200, data: '1' };
  });

  // Three different services are called to show that their clients share one refresher.
  const calls = [api.sal.get('a'), api.inv.get('b'), api.fin.post('c', {})];
  const outcomes = await Promise.all(calls.map(outcomeOf));
  expect(refreshes).toBe(1);
  const { tokens } = sessionStore.get();
  // If the answer has no new refresh token, the old one stays.
  expect(tokens?.refreshToken).toMatch(/-refresh$/);
  return { outcomes, ended: expired.mock.calls.length, token: tokens?.accessToken };
}

/**
 * It has neither a refresh token nor a lifetime, so renewTokens keeps the old refresh token and
 * assumes DEFAULT_TOKEN_MINUTES.
 */
const renewal = { status: 200, data: '{"token":"renewed"}' };

// Only 401 and 422 end the session, and each of the three waiting calls reports it. The token
// stays 'old' even then, since clearing the session is left to the handler, which is a mock here.
// After other failures the session goes on, and the calls fail with the kind of the renewal's
// failure.
test.each([
  ['is answered', () => renewal, { outcomes: [1, 1, 1], ended: 0, token: 'renewed' }],
  [
    'is refused',
    () => ({ status: 401 }),
    { outcomes: Array(3).fill('unauthorized'), ended: 3, token: 'old' },
  ],
  [
    'is refused as invalid',
    () => ({ status: 422 }),
    { outcomes: Array(3).fill('unauthorized'), ended: 3, token: 'old' },
  ],
  [
    'a gateway refuses',
    () => ({ status: 429 }),
    { outcomes: Array(3).fill('business'), ended: 0, token: 'old' },
  ],
  [
    'gets no answer',
    () => {
      throw new AxiosError('', 'ERR_NETWORK');
    },
    { outcomes: Array(3).fill('network'), ended: 0, token: 'old' },
  ],
  [
    'fails at a gateway',
    () => ({ status: 502 }),
    { outcomes: Array(3).fill('server'), ended: 0, token: 'old' },
  ],
  [
    'is answered by a web page',
    () => ({ status: 200, data: '<html>Welcome to the hotel</html>' }),
    { outcomes: Array(3).fill('network'), ended: 0, token: 'old' },
  ],
  [
    'is answered without a token',
    () => ({ status: 200, data: '{}' }),
    { outcomes: Array(3).fill('server'), ended: 0, token: 'old' },
  ],
  [
    'is answered after another sign-in',
    () => {
      // Signing in while the renewal is under way changes the generation, so renewTokens discards
      // even a good answer and the new user's token stays.
      signIn('new');
      return renewal;
    },
    { outcomes: Array(3).fill('nothing'), ended: 0, token: 'new' },
  ],
  [
    'is refused after another sign-in',
    () => {
      // The refusal concerns the earlier session, so it must not sign the new user out.
      signIn('new');
      return { status: 401 };
    },
    { outcomes: Array(3).fill('nothing'), ended: 0, token: 'new' },
  ],
])('calls share one refresh, which %s', async (_title, answerRefresh, expected) => {
  expect(await callWith(answerRefresh)).toEqual(expected);
});

test('a token that can’t be renewed is used while it lasts', async () => {
  // Five minutes are fewer than the ten that freshAccessToken asks for, so it tries to renew, gets
  // the 503 and falls back to the stored token.
  signIn('old', 5);
  jest.spyOn(axios, 'request').mockResolvedValue({ status: 503 });
  expect(await freshAccessToken()).toBe('old');
});

test('a network failure after the timeout of a call counts as a timeout', async () => {
  jest.spyOn(axios, 'request').mockImplementation(async () => {
    // Waits 5 ms against a timeout of 1 ms. The error itself only says network, so the elapsed
    // time has to decide the kind.
    await new Promise(resolve => setTimeout(resolve, 5));
    throw new AxiosError('', 'ERR_NETWORK');
  });
  expect(await outcomeOf(api.sal.get('order', { timeout: 1 }))).toBe('timeout');
});

test.each([200, 401])('a call gets no answer if another user signs in before its status %i', async status => {
  signIn('old');
  const request = jest.spyOn(axios, 'request').mockImplementation(async () => {
    signIn('new');
    return { status };
  });
  // Spying again on the same function can return the existing spy, with the calls of earlier tests
  // still counted. Clearing it keeps the implementation.
  request.mockClear();
  expect(await outcomeOf(api.sal.put('order', {}))).toBe('nothing');
  // A second request would mean that the first user's change was sent again with the new user's
  // token.
  expect(request).toHaveBeenCalledTimes(1);
});

// A web page with status 200 counts as a network failure unless the caller expects text. An empty
// body is accepted as it is.
test.each([
  ['<html></html>', {}, 'network'],
  ['<html></html>', { expectsText: true }, '<html></html>'],
  ['', {}, ''],
  ['"a text"', {}, 'a text'],
])('status 200 with %j, asked with %j, gives %j', async (data, options, expected) => {
  jest.spyOn(axios, 'request').mockResolvedValue({ status: 200, data });
  const outcome = api.sal.put('order', {}, options).then(
    answer => answer.data,
    (failure: ApiError) => failure.kind,
  );
  expect(await outcome).toBe(expected);
});
