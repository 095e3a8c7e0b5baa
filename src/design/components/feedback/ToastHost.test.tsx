/*
 * Tests the toast from the store to the screen: how it is replaced and expires, how a server
 * message becomes one, and which open window shows it. Fake timers drive the clock, and the server
 * API is mocked so that a test can call the registered handler itself.
 */
import { act, render, screen } from '@testing-library/react-native';

import { TestProviders } from '../../testProviders';
import { ModalWindow } from '../frame/ModalWindow';
import { ToastHost } from './ToastHost';
import { showToast } from './toasts';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockHandlers: { onServerMessage?: (message: { description?: string }) => void } = {};
jest.mock('@/core/server/api', () => ({
  setApiHandlers: (handlers: object) => void Object.assign(mockHandlers, handlers),
}));

const showHost = () => render(<ToastHost />, { wrapper: TestProviders });

/**
 * `act` makes React render what the timers changed before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
// The clock can only be advanced while the timers are fake, so the real ones come back last.
afterEach(() => {
  pass(3500);
  jest.useRealTimers();
});

test('a newer toast replaces the old one at once, and stays for its full time', () => {
  // The store keeps a toast that is shown before the host is mounted.
  showToast('ذخیره شد');
  showHost();
  expect(screen.getByText('ذخیره شد')).toBeOnTheScreen();

  pass(1000);
  act(() => showToast('حذف شد', 'warning'));
  expect(screen.queryByText('ذخیره شد')).toBeNull();

  // The second toast came at 1000 ms, so it must last until 4500 ms. At 4499 ms it is still there,
  // although the first one's timer would have fired at 3500 ms.
  pass(3499);
  expect(screen.getByText('حذف شد')).toBeOnTheScreen();
  pass(1);
  expect(screen.queryByTestId('toast-host')).toBeNull();
});

test("shows the server's own message", () => {
  showHost();
  act(() => mockHandlers.onServerMessage?.({ description: 'سفارش ثبت شد' }));
  expect(screen.getByText('سفارش ثبت شد')).toBeOnTheScreen();
});

test('only the uppermost window shows the toast; when it closes, the next one does', () => {
  const windows = (lower: boolean, upper: boolean) => (
    <>
      <ToastHost />
      <ModalWindow visible={lower} testID="lower">
        <ModalWindow visible={upper} testID="upper" />
      </ModalWindow>
    </>
  );
  // Throws if there are two.
  const toast = () => screen.getByTestId('toast-host');

  showToast('ذخیره نشد', 'danger');
  const { rerender } = render(windows(true, true), { wrapper: TestProviders });
  expect(screen.getByTestId('upper')).toContainElement(toast());
  rerender(windows(true, false));
  expect(screen.getByTestId('lower')).toContainElement(toast());
  // Closing the lower window takes its content with it, so the toast falls back to the app's own
  // layer.
  rerender(windows(false, false));
  expect(toast()).toBeOnTheScreen();
});
