import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ToastHost } from './ToastHost';
import { showToast } from './toasts';
import { ThemeProvider } from '../../theme/ThemeProvider';

const mockHandlers: { onServerMessage?: (message: { description?: string }) => void } = {};
jest.mock('@/core/api', () => ({
  setApiHandlers: (handlers: object) => void Object.assign(mockHandlers, handlers),
}));

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 30, bottom: 20, left: 0, right: 0 },
};

function showHost() {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeProvider brand="korvanta">
        <ToastHost />
      </ThemeProvider>
    </SafeAreaProvider>,
  );
}

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  pass(3500);
  jest.useRealTimers();
});

test('a newer toast takes over at once and gets its full time', () => {
  showToast('ذخیره شد');
  showHost();
  expect(screen.getByText('ذخیره شد')).toBeOnTheScreen();

  pass(1000);
  act(() => showToast('حذف شد', 'warning'));
  expect(screen.queryByText('ذخیره شد')).toBeNull();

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
