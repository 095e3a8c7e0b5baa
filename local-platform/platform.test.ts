/*
 * Tests the app's real API client and session against a platform server running in the same
 * process. The server starts once, on a free port, and an axios interceptor sends the app's calls
 * there. Each test begins with a reset, directly or through `signInWithExpiredToken`, and then
 * steers the server through `PlatformControl`, for instance by holding back a renewal until the
 * app is in the state to be tested.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { createElement, type ReactNode } from 'react';

import { DEV_API_ROOT } from '@/core/config';
import { api, refreshAccessToken } from '@/core/server/api';
import { registerDevFixture } from '@/core/server/devFixtures';
import { SessionProvider, useSession } from '@/core/session/SessionProvider';
import { toTokenSet } from '@/core/session/tokens';

import { accounts } from './accounts';
import { type RunningPlatform, startPlatform } from './platform';
import { PlatformControl } from './PlatformControl';
import type { TokenAnswer } from './sessions';

const SERVICES = ['sal', 'inv', 'fin', 'buz', 'shop', 'prd', 'cor', 'user', 'support', 'hr'] as const;
const RENEWAL = 'POST /api/sec/refreshToken';
/**
 * The star stands for one path segment, so this counts the pings of all services together and
 * leaves out the renewals.
 */
const PINGS = 'GET /api/*/ping';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with "mock". The map is read inside the methods, after it has been created.
 * It isn't emptied between tests.
 */
const mockDevice = new Map<string, string>();

jest.mock('@/core/device/secureStorage', () => ({
  secureStorage: {
    get: async (key: string) => mockDevice.get(key) ?? null,
    set: async (key: string, text: string) => void mockDevice.set(key, text),
    remove: async (key: string) => void mockDevice.delete(key),
  },
}));

// The test runs in Node.js, where the phone's build of axios can't send requests.
jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'));

let running: RunningPlatform;
let platform: PlatformControl;

beforeAll(async () => {
  const register = () => SERVICES.forEach(key => registerDevFixture(key, 'GET', 'ping', () => key));
  running = await startPlatform({ registrars: [{ name: 'ping', register }] });
  platform = new PlatformControl(running.port);
  // The port is known only once the server listens, so the address is replaced at each request
  // instead of in the configuration.
  axios.interceptors.request.use(config => ({
    ...config,
    url: config.url?.replace(DEV_API_ROOT, `http://127.0.0.1:${running.port}`),
  }));
});

afterAll(() => running.close());

async function signInWithExpiredToken() {
  const queryClient = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(
      QueryClientProvider,
      { client: queryClient },
      createElement(SessionProvider, null, children),
    );
  const { result: session } = renderHook(useSession, { wrapper });
  // Signing in earlier could collide with the provider's own start, which reads the stored
  // session.
  await waitFor(() => expect(session.current.status).not.toBe('booting'));

  await platform.reset();
  const { mobileNumber, password } = accounts.seller;
  const { data } = await api.sec.post<TokenAnswer>('login', { mobileNumber, password }, { skipAuth: true });
  const tokens = toTokenSet(data.token, data.refreshToken, data.expiresInMinutes);
  await act(() => session.current.signIn(tokens, null, null));
  // The app still holds the token it was given and learns from the next 401 that it is no longer
  // accepted.
  await platform.expireTokens();
  return session;
}

test('ten calls that are answered 401 together share one renewal, and each succeeds at its second try', async () => {
  await signInWithExpiredToken();
  const release = await platform.hold(RENEWAL);
  const answers = Promise.all(SERVICES.map(key => api[key].get('ping')));
  // The renewal stays held until all ten calls are refused. Otherwise a late call could go out
  // with the new token and never need a second try.
  await waitFor(async () => {
    const refused = (await platform.requests(PINGS)).filter(({ status }) => status === 401);
    expect(refused).toHaveLength(SERVICES.length);
  });
  await act(release);

  expect((await answers).map(({ data }) => data)).toEqual(SERVICES);
  const renewals = await platform.requests(RENEWAL);
  expect(renewals).toHaveLength(1);
  // The renewal must not carry the expired access token.
  expect(renewals[0].headers).not.toHaveProperty('authorization');
  // Ten refused calls and ten repeated ones make 20.
  expect(await platform.requests(PINGS)).toHaveLength(2 * SERVICES.length);
});

test('signing out during a renewal leaves no session on the device', async () => {
  const session = await signInWithExpiredToken();
  const release = await platform.hold(RENEWAL);
  // The handler is attached at once, so a renewal that fails because of the sign-out doesn't
  // become an unhandled rejection.
  const renewal = refreshAccessToken().catch(() => null);
  await waitFor(async () => expect(await platform.requests(RENEWAL)).toHaveLength(1));
  await act(() => session.current.signOut());
  // Waits for the renewal to end as well, because tokens written late are what this test looks
  // for.
  await act(async () => {
    await release();
    await renewal;
  });

  expect([...mockDevice.keys()]).toEqual([]);
  expect(session.current.status).toBe('signedOut');
});

test('a one-time code needs the answer of a captcha, and each captcha is valid for one try', async () => {
  await platform.reset();
  const requestCode = (captcha: { captchaId?: string; captchaAnswer?: string }) =>
    api.sec.post('sentOtp', { mobileNumber: accounts.seller.mobileNumber, ...captcha }, { skipAuth: true });

  await expect(requestCode({})).rejects.toMatchObject({ status: 400 });
  const { data } = await api.sec.get<{ captchaId: string }>('captcha', { skipAuth: true });
  const captcha = { captchaId: data.captchaId, captchaAnswer: await platform.captchaAnswer() };
  // The same captcha and the same correct answer are sent twice, so the second refusal can only
  // come from their having been used.
  await expect(requestCode(captcha)).resolves.toBeTruthy();
  await expect(requestCode(captcha)).rejects.toMatchObject({ status: 400 });
});
