import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ThemeProvider } from './theme/ThemeProvider';

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 30, bottom: 20, left: 0, right: 0 },
};

/** What every component of the kit finds around itself, as the `wrapper` of a test's render. */
export function TestProviders({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={phone}>
      <ThemeProvider brand="korvanta">{children}</ThemeProvider>
    </SafeAreaProvider>
  );
}
