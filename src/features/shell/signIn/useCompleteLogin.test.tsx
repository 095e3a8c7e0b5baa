import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { SessionProvider, useSession } from '@/core/session/SessionProvider';
import { sessionStore } from '@/core/session/sessionStore';
import { toTokenSet } from '@/core/session/tokens';
import { accessKeys } from '@/core/session/useAccess';

import type { CheckAnswer, LoginUser } from './rules';
import { checkSession } from './service';
import { useCompleteLogin } from './useCompleteLogin';

jest.mock('./service', () => ({ checkSession: jest.fn() }));
jest.mock('@/core/device/secureStorage', () => {
  const entries = new Map<string, string>();
  return {
    secureStorage: {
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

async function signInWithoutProfile() {
  let answerCheck: (answer: CheckAnswer) => void = () => {};
  jest.mocked(checkSession).mockReturnValue(new Promise(resolve => (answerCheck = resolve)));

  const queryClient = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <SessionProvider>{children}</SessionProvider>
    </QueryClientProvider>
  );
  const { result } = renderHook(() => ({ complete: useCompleteLogin(), session: useSession() }), { wrapper });
  await waitFor(() => expect(result.current.session.status).not.toBe('booting'));

  let rolesAtSignIn: unknown;
  const unsubscribe = sessionStore.subscribe(({ status }) => {
    if (status === 'signedIn') rolesAtSignIn ??= queryClient.getQueryData(accessKeys.roles);
  });
  await act(() => result.current.complete(user));
  unsubscribe();
  return {
    result,
    rolesAtSignIn,
    learn: () => act(async () => answerCheck({ shopId: 's1', ownerUserInfoId: 'o1' })),
  };
}

test('the access lists are in place when the signed-in screens appear', async () => {
  const { result, rolesAtSignIn } = await signInWithoutProfile();
  expect(rolesAtSignIn).toEqual(['Pricing']);
  await act(() => result.current.session.signOut());
});

test('learning the business keeps tokens that were renewed meanwhile', async () => {
  const { result, learn } = await signInWithoutProfile();
  const renewed = toTokenSet('second', 'r2', 60);
  act(() => sessionStore.set({ tokens: renewed }));
  await learn();
  expect(result.current.session).toMatchObject({ tokens: renewed, profile: { shopId: 's1' } });
  await act(() => result.current.session.signOut());
});

test('signing out before the business is known wins', async () => {
  const { result, learn } = await signInWithoutProfile();
  await act(() => result.current.session.signOut());
  await learn();
  expect(result.current.session).toMatchObject({ status: 'signedOut', profile: null });
});
