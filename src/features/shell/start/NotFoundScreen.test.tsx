/*
 * Mounts a small router with an app frame at `/`, opens an address that has no route, and presses
 * the home button. The last two checks belong together: a second frame would also be at `/`, but
 * would leave a screen to go back to.
 */
import { fireEvent } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';

import { TestProviders } from '@/design/testProviders';

import { NotFoundScreen } from './NotFoundScreen';

// With this status, the button leads to `/` and not to `/login`.
jest.mock('@/core/session/SessionProvider', () => ({ useSession: () => ({ status: 'signedIn' }) }));

test('the home button goes back to the existing frame instead of opening another one', () => {
  const app = renderRouter({
    _layout: () => (
      <TestProviders>
        <Stack />
      </TestProviders>
    ),
    '(app)/_layout': () => <Stack />,
    '(app)/index': () => null,
    '+not-found': NotFoundScreen,
  });
  act(() => router.push('/orders'));
  fireEvent.press(app.getByTestId('btn-not-found-home'));
  expect(app.getPathname()).toBe('/');
  expect(router.canGoBack()).toBe(false);
});
