/*
 * Runs `useCompleteLogin` inside the real session provider, with secure storage kept in memory and
 * the network call held back. The helper `signIn` completes a login and returns `learn`, which
 * releases the answer to `check`. Each test can thus decide what happens before the business
 * arrives. The session store is shared, so each test ends signed out.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import type { ReactNode } from 'react';

import { secureStorage } from '@/core/device/secureStorage';
import { SessionProvider, useSession } from '@/core/session/SessionProvider';
import { loadSession } from '@/core/session/sessionStorage';
import { sessionStore } from '@/core/session/sessionStore';
import { accessKeys } from '@/core/session/useAccess';

import type { LoginProfile, LoginUser } from './rules';
import { useCompleteLogin } from './useCompleteLogin';

// The map is created inside the factory, because Jest lifts this call above the rest of the
// module.
jest.mock('@/core/device/secureStorage', () => {
  const entries = new Map<string, string>();
  return {
    secureStorage: {
      // A missing key gives null, which the last test relies on.
      get: async (key: string) => entries.get(key) ?? null,
      set: async (key: string, text: string) => void entries.set(key, text),
      remove: async (key: string) => void entries.delete(key),
    },
  };
});

const user: LoginUser = {
  token: 'first',
  refreshToken: 'r',
  userId: 7,
  firstName: 'سارا',
  lastName: 'احمدی',
  mobileNumber: '09123456789',
  roleList: ['Pricing'],
};

/** `learn` sends the answer to `check`, which contains the business. */
async function signIn(chosen?: LoginProfile) {
  // Replaced with the promise's `resolve` as soon as the mock below is set up. Until `learn` calls
  // it, the request stays pending.
  let answerCheck = () => {};
  const data = JSON.stringify({ shopId: 's1', ownerUserInfoId: 'o1' });
  jest
    .spyOn(axios, 'request')
    .mockReturnValue(new Promise(resolve => (answerCheck = () => resolve({ status: 200, data }))));

  const queryClient = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <SessionProvider>{children}</SessionProvider>
    </QueryClientProvider>
  );
  // Both hooks run in one component, so they share the same provider and `result.current` shows
  // the session after each change.
  const { result } = renderHook(() => ({ complete: useCompleteLogin(), session: useSession() }), { wrapper });
  // The provider starts out as 'booting'. The login has to wait until that is over.
  await waitFor(() => expect(result.current.session.status).not.toBe('booting'));

  let rolesAtSignIn: unknown;
  const unsubscribe = sessionStore.subscribe(({ status }) => {
    // Reads the roles at the very moment the store reports the sign-in; `??=` keeps the first
    // value found. Roles that were written to the cache only later would leave it undefined, and
    // the first test would fail.
    if (status === 'signedIn') rolesAtSignIn ??= queryClient.getQueryData(accessKeys.roles);
  });
  // Resolves without waiting for the answer to `check`, so the tests can act while it's still
  // pending.
  await act(() => result.current.complete(user, chosen));
  unsubscribe();
  return { result, rolesAtSignIn, learn: () => act(async () => answerCheck()) };
}

test('access lists and the chosen business are in place when the signed-in screens appear', async () => {
  // With a chosen profile the business is already known, so `check` isn't asked and `learn` isn't
  // needed.
  const chosen = { shopId: 's2', ownerUserInfoId: 'o2', title: 'پخش رضایی' };
  const { result, rolesAtSignIn } = await signIn(chosen);
  expect(rolesAtSignIn).toEqual(['Pricing']);
  expect(result.current.session.profile).toMatchObject(chosen);
  await act(() => result.current.session.signOut());
});

test('the business is stored for the next start, and the running session stays as it is', async () => {
  const { result, learn } = await signIn();
  const { session } = result.current;
  await learn();
  // `toBe` compares identity: even a new session object with equal content would fail here.
  expect(result.current.session).toBe(session);
  // Storage has the ids from `check`, although the running session was started with empty ones.
  expect(await loadSession()).toMatchObject({ profile: { shopId: 's1', ownerUserInfoId: 'o1' } });
  await act(() => result.current.session.signOut());
});

test('a business that arrives after the sign-out is ignored', async () => {
  const { result, learn } = await signIn();
  // The sign-out comes before the answer. The late answer must neither change the session nor
  // leave a profile in storage for the next start.
  await act(() => result.current.session.signOut());
  await learn();
  expect(result.current.session).toMatchObject({ status: 'signedOut', profile: null });
  expect(await secureStorage.get('auth.profile')).toBeNull();
});
