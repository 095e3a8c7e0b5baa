import { Stack } from 'expo-router';

import { ScreenBoundary } from './ScreenBoundary';

/** The signed-in area: the tab frame, and the screens that open over it. */
export function AppLayout() {
  return (
    <Stack
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      <Stack.Screen name="(tabs)" />
    </Stack>
  );
}
