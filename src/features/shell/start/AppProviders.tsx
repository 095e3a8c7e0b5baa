import { QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { appConfig } from '@/core/config';
import { applyDocumentDirection } from '@/core/documentDirection';
import { bindQueryManagers, createQueryClient } from '@/core/queryClient';
import { SessionProvider } from '@/core/SessionProvider';
import { ThemeProvider, ToastHost } from '@/design';

import { AmountDisplayProvider } from './AmountDisplayProvider';

const queryClient = createQueryClient();

export function AppProviders({ children }: { children: ReactNode }) {
  useEffect(() => {
    applyDocumentDirection();
    return bindQueryManagers();
  }, []);

  return (
    <GestureHandlerRootView style={styles.window}>
      <SafeAreaProvider>
        <ThemeProvider brand={appConfig.brand}>
          <QueryClientProvider client={queryClient}>
            <SessionProvider>
              <AmountDisplayProvider>{children}</AmountDisplayProvider>
              <ToastHost />
            </SessionProvider>
          </QueryClientProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
