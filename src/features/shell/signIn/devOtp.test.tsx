/*
 * Checks where a code from the server's answer may surface, for both cards that request one: the
 * sign-in's `CodeRequest` and the password change's `SendCard`. The service is mocked to return a
 * code in each case, so the configuration alone decides whether it's handed on or dropped.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { appConfig } from '@/core/config';
import { TestProviders } from '@/design/testProviders';

import { getPasswordFlow } from '../password/passwordFlow';
import { SendCard } from '../password/SendCard';
import { CodeRequest } from './CodeRequest';
import { takeDevOtp } from './devOtp';

const MOBILE = '09121110001';

// Copies `appConfig`, so that each case can overwrite it without changing the real module's
// object.
jest.mock('@/core/config', () => {
  const actual = jest.requireActual('@/core/config');
  return { ...actual, appConfig: { ...actual.appConfig } };
});
/**
 * Jest lifts `jest.mock` above the imports and lets a factory use outer variables whose names
 * start with "mock".
 */
const mockPush = jest.fn();
jest.mock('expo-router', () => ({ useRouter: () => ({ push: mockPush }), useIsFocused: () => true }));
jest.mock('./service', () => ({
  fetchCaptcha: async () => ({ captchaId: 'c', imageDataUri: '' }),
  // A number on purpose: the code has to arrive as the string '1234'.
  sendOtp: async () => 1234,
}));

async function askForCode(card: ReactElement, button: string): Promise<void> {
  // With an infinite `gcTime`, no cleanup timer is left running after the test.
  const queryClient = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });
  render(<QueryClientProvider client={queryClient}>{card}</QueryClientProvider>, { wrapper: TestProviders });
  fireEvent.changeText(screen.getByTestId('input-captcha'), '1234');
  // The button can be pressed once the captcha has loaded and its answer is filled in.
  await waitFor(() => expect(screen.getByTestId(button)).toBeEnabled());
  fireEvent.press(screen.getByTestId(button));
}

test.each([
  ['production', 'https://api.example.com', null],
  ['dev', 'http://localhost:8790', '1234'],
])('in %s, a code in the answer of %s is shown as %s', async (appEnv, apiRoot, shown) => {
  Object.assign(appConfig, { appEnv, apiRoot });

  await askForCode(
    <CodeRequest mobileNumber={MOBILE} hasTried={false} onHasTried={() => {}} />,
    'btn-send-otp',
  );
  await waitFor(() => expect(mockPush).toHaveBeenCalled());
  // Taking the code also empties the slot, so nothing is left over for the next case.
  expect(takeDevOtp()).toBe(shown);

  await askForCode(<SendCard mobile={MOBILE} />, 'btn-password-send-code');
  await waitFor(() => expect(getPasswordFlow(MOBILE)).toMatchObject({ devOtp: shown }));
});
