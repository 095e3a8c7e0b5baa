/*
 * Wraps the screens in the contexts they share, from safe area and theme through the query client
 * to the session and the amount display. The order matters: the session provider is inside the
 * theme and the query client, so it can use both. The toast host sits beside the screens and stays
 * mounted when they change.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { appConfig } from '@/core/config';
import { applyDocumentDirection } from '@/core/device/documentDirection';
import { closesKeyboard, leaveFieldsWithKeyboard } from '@/core/device/keyboard';
import { bindQueryManagers, createQueryClient } from '@/core/server/queryClient';
import { SessionProvider } from '@/core/session/SessionProvider';
import { ThemeProvider, ToastHost } from '@/design';

import { AmountDisplayProvider } from './AmountDisplayProvider';

/**
 * Created once when the module loads, so another render of the providers keeps the same cache.
 */
const queryClient = createQueryClient();

export function AppProviders({ children }: { children: ReactNode }) {
  useEffect(() => {
    applyDocumentDirection();
    // React takes the returned value as the effect's cleanup.
    return bindQueryManagers(queryClient);
  }, []);
  useEffect(leaveFieldsWithKeyboard, []);

  return (
    <SafeAreaProvider {...closesKeyboard}>
      <ThemeProvider brand={appConfig.brand}>
        <QueryClientProvider client={queryClient}>
          <SessionProvider>
            <AmountDisplayProvider>{children}</AmountDisplayProvider>
            <ToastHost />
          </SessionProvider>
        </QueryClientProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
