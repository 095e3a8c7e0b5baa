/*
 * Keeps the splash screen up until session and fonts are settled, then shows either the app's
 * routes or the sign-in routes, with the intro in front at the first start. The two guards are
 * exact opposites, so one group is reachable at a time, and a change of the session's status moves
 * the user to the other group without any navigation call.
 */
import { Stack } from 'expo-router';
import * as SplashScreen from 'expo-splash-screen';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';

import { appConfig } from '@/core/config';
import { useSession } from '@/core/session/SessionProvider';
import { EnvironmentBadge } from '@/design';

import { ScreenErrorBoundary } from '../frame/ScreenErrorBoundary';
import { AppIntro } from './AppIntro';
import { IntroOverContext } from './IntroOverContext';
import { useRecordingMode } from './recordingMode';
import { useAppFonts } from './useAppFonts';

// Runs when the module loads, since an effect could come too late to stop the splash screen from
// hiding by itself.
void SplashScreen.preventAutoHideAsync();

/** The intro plays only once, even if a browser's forward button mounts the navigator again. */
let hasPlayedIntro = false;

/** Renders nothing until session and fonts are loaded. Otherwise, signed-in users would briefly see the sign-in. */
export function RootNavigator() {
  const { status } = useSession();
  const isRecording = useRecordingMode();
  const fontsSettled = useAppFonts();
  // On a second mount this starts as true, so the intro is skipped.
  const [isIntroOver, setIsIntroOver] = useState(hasPlayedIntro);

  const isReady = status !== 'booting' && fontsSettled;
  useEffect(() => {
    if (isReady) void SplashScreen.hideAsync();
  }, [isReady]);

  // The module's flag outlives the component. The state causes the render that removes the intro
  // and updates the context.
  function endIntro() {
    hasPlayedIntro = true;
    setIsIntroOver(true);
  }

  if (!isReady) return null;
  return (
    <>
      <StatusBar style="dark" />
      <IntroOverContext value={isIntroOver}>
        <Stack
          screenOptions={{ headerShown: false }}
          screenLayout={({ children }) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
        >
          <Stack.Protected guard={status === 'signedIn'}>
            <Stack.Screen name="(app)" />
          </Stack.Protected>
          <Stack.Protected guard={status !== 'signedIn'}>
            <Stack.Screen name="(auth)" />
          </Stack.Protected>
        </Stack>
      </IntroOverContext>
      {!isRecording && <EnvironmentBadge env={appConfig.appEnv} />}
      {!isIntroOver && <AppIntro onDone={endIntro} />}
    </>
  );
}
