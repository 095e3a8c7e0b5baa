/*
 * Runs the provider, the session storage and the API client together, with only the device's
 * storage and `axios.request` replaced. Each test starts the fake server, signs in through the
 * hook, and then compares the hook, the query cache, the stored entries and what the server was
 * told. The session store and the stored entries outlive a test, so each test must end signed out,
 * or the next `signIn` here would wait in vain for "signedOut".
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import type { ReactNode } from 'react';

import { api } from '../server/api';
import { SessionProvider, useSession } from './SessionProvider';
import { loadSession } from './sessionStorage';
import { toTokenSet } from './tokens';

// Jest moves this call above the imports, so the map is created inside the factory and not in the
// file's scope.
jest.mock('../device/secureStorage', () => {
  const entries = new Map<string, string>();
  return {
    secureStorage: {
      get: async (key: string) => entries.get(key) ?? null,
      set: async (key: string, text: string) => void entries.set(key, text),
      remove: async (key: string) => void entries.delete(key),
    },
  };
});

/** The server accepts one access token and one refresh token, and replaces both at each renewal. */
function startServer() {
  const server = { access: 'access 0', refresh: 'refresh 0', renewals: 0, toldOfEnd: [] as unknown[] };
  jest.spyOn(axios, 'request').mockImplementation(async ({ url = '', headers, data }) => {
    if (url.endsWith('/refreshToken')) {
      if (JSON.parse(String(data)).refreshToken !== server.refresh) return { status: 401 };
      server.renewals += 1;
      server.access = `access ${server.renewals}`;
      server.refresh = `refresh ${server.renewals}`;
      return { status: 200, data: JSON.stringify({ token: server.access, refreshToken: server.refresh }) };
    }
    // The call is noted before its token is checked, so a sign-out with a token that the server no
    // longer accepts is noted too.
    if (url.endsWith('/logout')) server.toldOfEnd.push(headers?.Authorization);
    return { status: headers?.Authorization === `Bearer ${server.access}` ? 200 : 401, data: '1' };
  });
  return server;
}

type Session = ReturnType<typeof useSession>;

async function signIn() {
  const queryClient = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <SessionProvider>{children}</SessionProvider>
    </QueryClientProvider>
  );
  const { result } = renderHook(useSession, { wrapper });
  // The provider first reads the stored session. Signing in before that has finished would let its
  // result replace the new session.
  await waitFor(() => expect(result.current.status).toBe('signedOut'));
  await act(() => result.current.signIn(toTokenSet('access 0', 'refresh 0', 60), null, null));
  queryClient.setQueryData(['customers'], ['سارا احمدی']);
  return { result, queryClient };
}

test('a session is renewed again and again, and the device keeps its last tokens', async () => {
  const server = startServer();
  const { result } = await signIn();
  for (const renewal of [1, 2]) {
    // The server now refuses the token in use, so the order request needs a renewal. The second
    // round only succeeds with "refresh 1", which the first renewal handed out, so it proves that
    // the new refresh token is kept.
    server.access = 'another';
    await act(() => api.sal.get('order'));
    const tokens = { accessToken: `access ${renewal}`, refreshToken: `refresh ${renewal}` };
    expect(await loadSession()).toMatchObject({ tokens });
  }
  await act(() => result.current.signOut());
});

test.each([
  ['the user signs out', (session: Session) => session.signOut()],
  ['its renewal is refused', () => api.sal.get('order').catch(() => {})],
])('a session ends everywhere when %s', async (_reason, end) => {
  const server = startServer();
  const { result, queryClient } = await signIn();
  // With both tokens refused, the order request can't be rescued by a renewal. A sign-out by the
  // user must succeed even though the server refuses its token.
  Object.assign(server, { access: 'another', refresh: 'another' });
  await act(() => end(result.current));
  await waitFor(() => expect(result.current.status).toBe('signedOut'));
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(await loadSession()).toBeNull();
  // One entry means that the server was told once, with the token that the session had before it
  // was cleared.
  expect(server.toldOfEnd).toEqual(['Bearer access 0']);
});
