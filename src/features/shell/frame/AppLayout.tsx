/*
 * Builds the stack of the signed-in area and wraps every screen in its own error boundary. The
 * boundary's key comes from the route, so a changed key starts without the earlier failure. The
 * two sheets sit beside the stack and mount only when the intro is over; if they fail, nothing is
 * drawn in their place.
 */
import { Stack } from 'expo-router';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/design';
import { ErrorBoundary, recordKey } from '@/patterns';

import { AppUpdateSheet } from '../appUpdate/AppUpdateSheet';
import { WhatsNewSheet } from '../appUpdate/WhatsNewSheet';
import { IntroOverContext } from '../start/IntroOverContext';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

/** The signed-in area: the tab frame, and the screens that open over it. */
export function AppLayout() {
  // Screens get this as bottom padding. The tab group's contentStyle replaces the shared one as a
  // whole, which is why it repeats the background colour.
  const { bottom } = useSafeAreaInsets();
  const { bgCanvas } = useTheme().color;
  const isIntroOver = use(IntroOverContext);
  return (
    <>
      <Stack
        screenOptions={{
          headerShown: false,
          contentStyle: { paddingBottom: bottom, backgroundColor: bgCanvas },
        }}
        screenLayout={({ route, children }) => (
          <ScreenErrorBoundary key={recordKey(route)}>{children}</ScreenErrorBoundary>
        )}
      >
        {/* The app's bottom bar has its own padding for the system's bar. */}
        <Stack.Screen name="(tabs)" options={{ contentStyle: { backgroundColor: bgCanvas } }} />
      </Stack>
      {isIntroOver && (
        <ErrorBoundary
          subject={null}
          render={() => (
            <>
              <AppUpdateSheet />
              <WhatsNewSheet />
            </>
          )}
          fallback={null}
        />
      )}
    </>
  );
}
