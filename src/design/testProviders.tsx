import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DOUBLE_TAP_MS } from './components/sheet/useSheetMotion';
import { ThemeProvider } from './theme/ThemeProvider';

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 30, bottom: 20, left: 0, right: 0 },
};

/** For tests with fake timers: waits before it presses, because a new sheet ignores taps for a moment. */
export function press(testID: string) {
  act(() => jest.advanceTimersByTime(DOUBLE_TAP_MS));
  fireEvent.press(screen.getByTestId(testID));
}

/** The providers that every component of the kit needs, as the `wrapper` of a test's render. */
export function TestProviders({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={phone}>
      <ThemeProvider brand="korvanta">{children}</ThemeProvider>
    </SafeAreaProvider>
  );
}
